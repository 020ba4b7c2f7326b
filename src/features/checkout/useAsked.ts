import { useOneAtATime } from '../../shell/useOneAtATime';

/** The press of a control whose value a sheet asks for: opens it once, and hands on what the customer gave. */
export function useAsked<Value, Subject extends unknown[]>(
  ask: (...subject: Subject) => Promise<Value | undefined>,
  onDataChange: (value: Value) => unknown,
) {
  const { run } = useOneAtATime();
  return (...subject: Subject) =>
    run(async () => {
      const value = await ask(...subject);
      if (value !== undefined) await onDataChange(value);
    });
}
