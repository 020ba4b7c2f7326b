import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { themed, usePalette } from '../colorThemes';
import { heightPx, widthPx } from '../sizing';
import { typeScale } from '../typeScale';
import { FieldError } from './LiveRegion';
import { Picture } from './Picture';
import { Text } from './Text';
import { Touchable } from './Touchable';

type GreyRowProps = {
  /** Small and quiet above the value. */
  heading?: string;
  value?: string;
  /** Goes on behind the value, in plain letters. */
  detail?: string;
  /** Each on a line of its own below the value. */
  lines?: string[];
  /** What can be added: all that the row shows, beside a plus, while it has neither value nor lines. */
  add?: string;
  /** Opens what fills the row in. Without it the row only tells. */
  onPress?: () => void;
  hasError?: boolean;
  errorMessage?: string;
  ref?: Ref<View>;
};

/** What the customer has filled in elsewhere, to check and change. */
export function GreyRow({
  heading,
  value,
  detail,
  lines = [],
  add,
  onPress,
  hasError,
  errorMessage,
  ref,
}: GreyRowProps) {
  const styles = rowStyles(usePalette());
  const isEmpty = !value && !lines.some(Boolean);
  const content =
    isEmpty && add ? (
      <>
        <Text style={[styles.texts, styles.value]}>{add}</Text>
        <Picture source={imageConstants.Plus} width={widthPx(24)} height={widthPx(24)} />
      </>
    ) : (
      <>
        <View style={styles.texts}>
          {!!heading && <Text style={styles.heading}>{heading}</Text>}
          {!!value && (
            <Text style={styles.value}>
              {value}
              {!!detail && <Text style={styles.detail}> {detail}</Text>}
            </Text>
          )}
          {lines.some(Boolean) && <Text style={styles.lines}>{lines.filter(Boolean).join('\n')}</Text>}
        </View>
        {onPress && (
          <Picture
            source={imageConstants.EditLarge}
            label={appConstants.Edit}
            width={widthPx(24)}
            height={widthPx(24)}
          />
        )}
      </>
    );

  if (!onPress) return <View style={styles.row}>{content}</View>;
  return (
    <View>
      <Touchable ref={ref} role="button" onPress={onPress} style={[styles.row, hasError && styles.wrong]}>
        {content}
      </Touchable>
      <FieldError>{hasError && errorMessage}</FieldError>
    </View>
  );
}

const rowStyles = themed((palette) =>
  StyleSheet.create({
    row: {
      minHeight: 44,
      padding: widthPx(16),
      borderRadius: 8,
      flexDirection: 'row',
      alignItems: 'center',
      gap: widthPx(16),
      backgroundColor: palette.Gray300,
    },
    wrong: { padding: widthPx(16) - 1, borderWidth: 1, borderColor: palette.Red900 },
    texts: { flex: 1, minWidth: 0, gap: heightPx(4) },
    heading: { ...typeScale.small, color: palette.Gray700 },
    value: { ...typeScale.button, color: palette.PrimaryDarkColor },
    detail: { fontFamily: 'Roboto-Regular', color: palette.Gray800 },
    lines: { ...typeScale.body, color: palette.Gray800 },
  }),
);
