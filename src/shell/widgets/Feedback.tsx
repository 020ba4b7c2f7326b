import type { useAction } from '../useAction';
import { Loader } from './Loader';
import { ToastMessage, type ToastMessageProps } from './ToastMessage';

type FeedbackProps = ReturnType<typeof useAction>['feedback'] & Omit<ToastMessageProps, 'visible'>;

/** The loader while a screen's action runs, and afterwards what there is to say about it. */
export const Feedback = ({ isLoading, ...toast }: FeedbackProps) => (
  <>
    <ToastMessage {...toast} visible={toast.message !== ''} />
    <Loader showLoader={isLoading} />
  </>
);
