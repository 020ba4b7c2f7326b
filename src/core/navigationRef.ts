import { createNavigationContainerRef } from '@react-navigation/native';

/** Moves between screens from outside of them. */
export const navigationRef = createNavigationContainerRef();
