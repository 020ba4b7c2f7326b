import { combineReducers, legacy_createStore } from 'redux';

type Action = { type: string; payload?: boolean };

const themeReducer = (isDark = false, action: Action) => (action.type === 'change_theme' ? !!action.payload : isDark);

const authReducer = (isLoggedIn = false, action: Action) =>
  action.type === 'sign_out' ? !!action.payload : isLoggedIn;

/** A signal carries no data: a fresh record each time tells subscribers to read storage again. */
const signalReducer =
  (type: string) =>
  (signal: false | object = false, action: Action) =>
    action.type === type ? {} : signal;

/** Switches, and signals that stored data has changed, for any screen to subscribe to. */
export const store = legacy_createStore(
  combineReducers({
    appDarkMode: themeReducer,
    isUserLogin: authReducer,
    cartItem: signalReducer('change_cart'),
    upfrontData: signalReducer('change_upfront'),
  }),
);

export type AppState = ReturnType<typeof store.getState>;
