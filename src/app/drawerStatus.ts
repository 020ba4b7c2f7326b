import { createContext } from 'react';

/** Tells the menu whether it is in sight. */
export const DrawerStatusContext = createContext<'open' | 'closed'>('closed');
