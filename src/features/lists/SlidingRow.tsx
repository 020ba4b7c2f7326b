import { type ReactNode, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { PictureSource } from '../../core/imageConstants';
import { dragByMouse } from '../../platform/mouseDrag';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { Picture } from '../../shell/widgets/Picture';
import { Text } from '../../shell/widgets/Text';
import { Touchable } from '../../shell/widgets/Touchable';

type RowAction = {
  /** What a screen reader says: the action and its object. */
  name: string;
  picture: PictureSource;
  /** Under the picture, where that alone doesn't tell. */
  text?: string;
  color: string;
  onPress: () => void;
};

type SlidingRowProps = { children: ReactNode; actions: RowAction[] };

/**
 * A row as wide as a card that slides to the left and then shows what can be done with it: by finger, by mouse, or when
 * the keyboard gets to its buttons.
 */
export function SlidingRow({ children, actions }: SlidingRowProps) {
  const strip = useRef<ScrollView>(null);
  const slide = (isOpen: boolean) => strip.current?.scrollTo({ x: isOpen ? wayOf(actions) : 0, animated: true });
  const attach = (view: ScrollView | null) => {
    strip.current = view;
    dragByMouse?.(view);
  };

  return (
    <ScrollView
      ref={attach}
      horizontal
      showsHorizontalScrollIndicator={false}
      bounces={false}
      decelerationRate="fast"
      snapToOffsets={[0, wayOf(actions)]}
      style={styles.strip}
      contentContainerStyle={styles.content}
    >
      <View style={styles.row}>{children}</View>
      <View style={styles.actions}>
        {actions.map(({ name, picture, text, color, onPress }) => (
          <Touchable
            key={color} // a name changes with that of its row
            role="button"
            aria-label={name}
            onFocus={() => slide(true)}
            onBlur={() => slide(false)}
            onPress={() => {
              slide(false);
              onPress();
            }}
            style={[styles.action, { backgroundColor: color }]}
          >
            <Picture source={picture} width={widthPx(24)} height={widthPx(24)} />
            {!!text && <Text style={styles.text}>{text}</Text>}
          </Touchable>
        ))}
      </View>
    </ScrollView>
  );
}

const gap = widthPx(8);
const actionWidth = widthPx(72);
const roomForFocus = 4;

const wayOf = ({ length }: RowAction[]) => length * (actionWidth + gap);

/** Browsers know no offsets; they let a strip rest where its parts begin or end. */
const rests = { scrollSnapType: 'x mandatory', scrollPadding: roomForFocus } as object;
const restAt = (scrollSnapAlign: 'start' | 'end') => ({ scrollSnapAlign }) as object;

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0, margin: -roomForFocus, userSelect: 'none', ...rests },
  content: { padding: roomForFocus, gap },
  row: { width: widthPx(375) - 2 * widthPx(16), ...restAt('start') },
  actions: { flexDirection: 'row', gap, ...restAt('end') },
  action: {
    width: actionWidth,
    paddingHorizontal: widthPx(4),
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    gap: heightPx(4),
  },
  text: { ...typeScale.small, textAlign: 'center' },
});
