import { type ReactNode, useEffect, useSyncExternalStore } from 'react';
import { navigationRef } from '../../core/navigationRef';
import { sameSignIn } from '../../core/signIn';
import { heightPx } from '../sizing';
import { PlainToast, ToastBar, type ToastBarProps } from './ToastMessage';

export type ToastRequest = {
  message: string;
  /** Drawn in place of the close picture. */
  actionText?: string;
  onPress?: () => void;
  bgColor?: string;
  /** Milliseconds that it shows. */
  hideTime?: number;
  /** Speaks of the page that shows now, and goes with it. */
  isOfPage?: boolean;
};

type GlobalToast = {
  id: number;
  /** The page that it goes with. */
  page?: string;
  /** Asks whether whom it was meant for is still there: it may name a list of theirs. */
  isSame: ReturnType<typeof sameSignIn>;
  text1: string;
  text2?: string;
  hideTime?: number;
  onPress: () => void;
  props?: Partial<ToastBarProps>;
};
type ToastConfig = { CustomToast: (toast: GlobalToast) => ReactNode };

let shown: GlobalToast | undefined;
let count = 0;
const hosts = new Set<() => void>();

function change(toast?: GlobalToast) {
  shown = toast;
  for (const drawAgain of hosts) drawAgain();
}

function subscribe(host: () => void) {
  hosts.add(host);
  return () => hosts.delete(host);
}

const currentPage = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined);

const closeLeft = async () => {
  const toast = shown;
  if (!toast) return;
  if (toast.page && toast.page !== currentPage()) return change();
  const isSame = await toast.isSame;
  if (!(await isSame()) && toast === shown) change();
};

/** Shows a message above whatever screen is open; a new one takes the place of the last. */
export function showToast({ message, actionText, onPress, hideTime, isOfPage, ...props }: ToastRequest) {
  const press = () => {
    onPress?.();
    change();
  };
  const page = isOfPage ? currentPage() : undefined;
  const isSame = sameSignIn();
  change({ id: ++count, page, isSame, text1: message, text2: actionText, hideTime, onPress: press, props });
}

/** Takes the message away before its time, when something new begins. */
export const hideToast = () => change();

/** Stands once in the app, above every stack, and shows what `showToast` asks for. */
export function ToastHost({ config }: { config: ToastConfig }) {
  const toast = useSyncExternalStore(subscribe, () => shown);
  useEffect(() => navigationRef.addListener('state', closeLeft), []);
  if (!toast) return null;
  return (
    <PlainToast key={toast.id} message={toast.text1} hideTime={toast.hideTime ?? 5000} onTimeOver={() => change()}>
      {config.CustomToast(toast)}
    </PlainToast>
  );
}

/** The bar of the global toast. Its host decides when it shows. */
export function ToastDesign(props: ToastBarProps) {
  return <ToastBar {...props} minHeight={heightPx(60)} />;
}

/** How the host draws each type of toast. */
export const toastConfig: ToastConfig = {
  CustomToast: ({ text1, text2, onPress, props }) => (
    <ToastDesign {...props} message={text1} actionText={text2} onDismiss={onPress} onExtraFunction={onPress} />
  ),
};
