import type { ReactNode } from 'react';
import { Animated, Dimensions } from 'react-native';
import { ModalWindow } from './ModalWindow';
import { SlidesOut } from './SlidesOut';
import { useEntrance } from './useEntrance';

type SlidingWindowProps = {
  isOpen?: boolean;
  label: string;
  /** The back key; it does nothing without this. */
  onBack?: () => void;
  children: ReactNode;
};

/** A window over the whole app that comes up from below and goes there again. */
export const SlidingWindow = ({ isOpen = true, ...props }: SlidingWindowProps) => (
  <SlidesOut>{isOpen && <OpenWindow {...props} />}</SlidesOut>
);

function OpenWindow({ label, onBack = stay, children }: SlidingWindowProps) {
  const translateY = useEntrance().interpolate({
    inputRange: [0, 1],
    outputRange: [Dimensions.get('window').height, 0],
  });
  return (
    <ModalWindow label={label} onBack={onBack}>
      <Animated.View {...keepEscapeKey} style={{ flex: 1, transform: [{ translateY }] }}>
        {children}
      </Animated.View>
    </ModalWindow>
  );
}

const stay = () => {};

/** The key's press reaches the drawer from a window that the menu has opened, and would close both. */
const keepEscapeKey: object = {
  onKeyDown: (event: { key?: string; stopPropagation: () => void }) => {
    if (event.key === 'Escape') event.stopPropagation();
  },
};
