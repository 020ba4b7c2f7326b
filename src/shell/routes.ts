import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp, NativeStackScreenProps } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

type Known = ReactNavigation.RootParamList;

/**
 * Every route of the app with its parameters, as `src/app/routes.ts` gathers them from the areas. A screen may name any
 * of them, wherever it is registered: the navigator that holds the asking screen is asked first, then those around it,
 * then those below.
 */
export type Routes = { [Name in keyof Known]: Known[Name] };

/** What a screen receives: `function LoginPage({ route, navigation }: PageProps<'LoginPage'>)`. */
export type PageProps<Name extends keyof Routes> = NativeStackScreenProps<Routes, Name>;

/** Navigation for widgets, which belong to no route of their own. */
export const useAppNavigation = () => useNavigation<NativeStackNavigationProp<Routes>>();

/** How an area's screens are loaded when they are first opened. */
export type PageTable = { [Name in keyof Routes]?: () => Promise<ComponentType<PageProps<Name>>> };
