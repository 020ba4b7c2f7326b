import type { ReactNode } from 'react';
import { Modal, View } from 'react-native';

export type TopWindowProps = {
  /** What a screen reader calls the window. */
  label: string;
  /** The back key, on the web page also the Escape key; it does nothing without this. */
  onBack?: () => void;
  /** Closed already: it only has to get out of sight. */
  isLeaving?: boolean;
  children: ReactNode;
};

/** A see-through window over the whole app, for as long as it is drawn. The one drawn last lies on top. */
export function TopWindow({ label, onBack, isLeaving, children }: TopWindowProps) {
  return (
    <Modal transparent statusBarTranslucent navigationBarTranslucent onRequestClose={isLeaving ? undefined : onBack}>
      {/* The modal itself would tell TalkBack neither. */}
      <View role="dialog" aria-label={label} aria-hidden={isLeaving} style={{ flex: 1 }}>
        {children}
      </View>
    </Modal>
  );
}
