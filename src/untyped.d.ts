declare module '*.css';
declare module '*.svg';
declare module '*.png';
declare module '*.gif';
declare module '*.ttf';

declare module 'react-native-web' {
  import type { ReactElement } from 'react';
  /** Makes a browser element that takes React Native styles. */
  export function unstable_createElement(tag: string, props: object): ReactElement;
}
