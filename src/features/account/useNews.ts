import { useEffect, useEffectEvent } from 'react';
import type { PageProps } from '../../shell/routes';
import { useAction } from '../../shell/useAction';

type MenuProps = PageProps<'MyAccountPage'> | PageProps<'MyProfileLandingPage'>;

/** Tells what a page that brought the customer back here has done; once, since they come back from others too. */
export function useNews({ route: { params }, navigation }: Pick<MenuProps, 'route' | 'navigation'>) {
  const { say, feedback } = useAction();
  const tell = useEffectEvent((message: string) => {
    say({ message, isGood: true });
    navigation.setParams({ message: undefined, toastVisible: undefined });
  });
  useEffect(() => {
    if (params?.toastVisible) tell(params.message ?? '');
  }, [params]);
  return { ...feedback, hideTime: 3000, actionText: ' ' };
}
