import type { ReactNode } from 'react';
import { Modal } from 'react-native';

export type TopWindowProps = {
  /** What a screen reader calls the window. */
  label: string;
  /** The back key, on the web page also the Escape key; it does nothing without this. */
  onBack?: () => void;
  children: ReactNode;
};

/** A see-through window over the whole app, for as long as it is drawn. The one drawn last lies on top. */
export function TopWindow({ label, onBack, children }: TopWindowProps) {
  return (
    <Modal transparent statusBarTranslucent navigationBarTranslucent onRequestClose={onBack} aria-label={label}>
      {children}
    </Modal>
  );
}
