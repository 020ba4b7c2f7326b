import type { StackNavigationProp } from '@react-navigation/stack';
import { useEffect, useRef } from 'react';
import type { Routes } from '../../shell/routes';
import type { FieldHandle } from '../../shell/widgets/OutlinedField';

/**
 * Gives the focus to the field that it is set on, once the page has slid in. `autoFocus` alone comes too early: in a
 * browser the loader of the page before, while it closes, takes the focus back.
 */
export function useFirstField(navigation: Pick<StackNavigationProp<Routes>, 'addListener'>) {
  const field = useRef<FieldHandle>(null);
  useEffect(
    () =>
      navigation.addListener('transitionEnd', ({ data }) => {
        if (!data.closing) field.current?.focus();
      }),
    [navigation],
  );
  return field;
}
