import { type TurboModule, TurboModuleRegistry } from 'react-native';

interface SourceCode extends TurboModule {
  getConstants: () => { scriptURL: string | null };
}

const codeAddress = TurboModuleRegistry.get<SourceCode>('SourceCode')?.getConstants().scriptURL ?? '';

/**
 * Where a phone finds the local back end: while developing it gets the app's code from the computer, which hands
 * requests on (metro.config.js). Every phone and emulator has found that address already.
 */
export const serverOrigin = /^https?:\/\/[^/]+/.exec(codeAddress)?.[0] ?? 'http://127.0.0.1:8080';
