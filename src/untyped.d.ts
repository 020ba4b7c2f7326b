declare module '*.css';
declare module '*.svg';
declare module '*.png';
declare module '*.gif';
declare module '*.ttf';

/** Makes a browser element that takes React Native styles. Asked for by its own path, it comes without its whole library. */
declare module 'react-native-web/dist/exports/createElement' {
  import type { ReactElement } from 'react';
  export default function createElement(tag: string, props: object): ReactElement;
}
