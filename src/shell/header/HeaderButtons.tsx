import type { ReactNode } from 'react';
import { StyleSheet, type TextStyle } from 'react-native';
import type { PictureSource } from '../../core/imageConstants';
import { widthPx } from '../sizing';
import { Picture } from '../widgets/Picture';
import { Text } from '../widgets/Text';
import { Touchable } from '../widgets/Touchable';

type HeaderButtonProps = {
  /** What a screen reader says, for a button without text. */
  name?: string;
  onPress?: () => void;
  hitSlop?: number;
  children: ReactNode;
};

/** A button at one end of the bar. */
export function HeaderButton({ name, onPress, hitSlop, children }: HeaderButtonProps) {
  return (
    <Touchable role="button" aria-label={name} onPress={() => onPress?.()} hitSlop={hitSlop} style={styles.button}>
      {children}
    </Touchable>
  );
}

type IconButtonProps = Omit<HeaderButtonProps, 'children'> & { name: string; picture: PictureSource };

export function IconButton({ picture, ...props }: IconButtonProps) {
  return (
    <HeaderButton {...props}>
      <Picture source={picture} width={widthPx(24)} height={widthPx(24)} />
    </HeaderButton>
  );
}

type TextButtonProps = { children: string; style: TextStyle; onPress?: () => void };

export function TextButton({ children, style, onPress }: TextButtonProps) {
  return (
    <HeaderButton onPress={onPress}>
      <Text numberOfLines={1} style={style}>
        {children}
      </Text>
    </HeaderButton>
  );
}

const styles = StyleSheet.create({
  // The padding widens what can be hit; the margin takes it back from the layout.
  button: { minHeight: 44, paddingHorizontal: 10, marginHorizontal: -10, flexShrink: 0, justifyContent: 'center' },
});
