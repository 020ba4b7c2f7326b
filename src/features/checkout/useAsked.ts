import { useOneAtATime } from '../../shell/useOneAtATime';

/** The press of a row whose value a sheet asks for: opens it once, and hands on what the customer gave. */
export function useAsked<Value>(ask: () => Promise<Value | undefined>, onDataChange: (value: Value) => void) {
  const { run } = useOneAtATime();
  return () =>
    run(async () => {
      const value = await ask();
      if (value !== undefined) onDataChange(value);
    });
}
