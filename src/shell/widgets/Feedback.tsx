import { usePalette } from '../colorThemes';
import type { Outcome } from '../useAction';
import { Loader } from './Loader';
import { ToastMessage, type ToastMessageProps } from './ToastMessage';

type FeedbackProps = Outcome & Omit<ToastMessageProps, 'visible'> & { isLoading: boolean };

/** The loader while a screen's action runs, and afterwards what became of it: green where it was done, else red. */
export function Feedback({ isLoading, isGood, bgColor, ...toast }: FeedbackProps) {
  const { Green900 } = usePalette();
  return (
    <>
      <ToastMessage {...toast} bgColor={isGood ? Green900 : bgColor} visible={toast.message !== ''} />
      <Loader showLoader={isLoading} />
    </>
  );
}
