import { appConstants } from '../../core/appConstants';
import { sameSignIn } from '../../core/signIn';
import { usePalette } from '../../shell/colorThemes';
import { useOneAtATime } from '../../shell/useOneAtATime';
import { withLoader } from '../../shell/widgets/openSheet';
import { requireSignIn } from '../../shell/widgets/requireSignIn';
import { hideToast, showToast } from '../../shell/widgets/toast';
import { type ListOutcome, notDone } from './moveProducts';

/**
 * Runs a change of the lists under the loader, one at a time, and tells how it ended. After a product went
 * into a list, "Change" offers to put it elsewhere where `onMove` can.
 */
export function useListChange() {
  const { Green900, Red900 } = usePalette();
  const { run } = useOneAtATime();

  const tell = ({ message, isDone, canMove }: ListOutcome, onMove?: () => void) =>
    showToast({
      message,
      bgColor: isDone ? Green900 : Red900,
      hideTime: 10_000,
      ...(canMove && onMove && { actionText: appConstants.Change, onPress: onMove }),
    });

  return (change: () => Promise<ListOutcome>, onMove?: () => void) =>
    run(
      async () => {
        if (!(await requireSignIn())) return;
        hideToast(); // its "Change" would reach into this one
        const isSame = await sameSignIn();
        const outcome = await withLoader(change);
        if (await isSame()) tell(outcome, onMove); // a list's name is nothing for the next customer
      },
      () => tell(notDone),
    );
}
