import { useNavigation, usePreventRemove } from '@react-navigation/native';

/**
 * While `isStaying`, the back key and the browser's Back leave the page where it is. Wherever the app itself goes on to
 * opens as usual.
 */
export function useStaying(isStaying: boolean) {
  const navigation = useNavigation();
  usePreventRemove(isStaying, ({ data: { action } }) => {
    if (action.type !== 'GO_BACK' && action.type !== 'POP') navigation.dispatch(action);
  });
}
