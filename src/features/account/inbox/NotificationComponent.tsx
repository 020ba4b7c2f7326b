import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { Picture } from '../../../shell/widgets/Picture';
import { Text } from '../../../shell/widgets/Text';
import { Touchable } from '../../../shell/widgets/Touchable';
import type { DatedMessage } from './inboxSections';
import { inboxTexts } from './texts';
import { useMessageLink } from './useMessageLink';

const looks = new Map([
  ['Pharmacy', { color: 'Green900', picture: imageConstants.Medication }],
  ['Perkline', { color: 'PrimaryDarkColor', picture: imageConstants.CreditCard }],
  ['Promotions', { color: 'Red200', picture: imageConstants.SellSVG }],
] as const);
const usualLook = { color: 'Gray450', picture: imageConstants.NotificationsSVG } as const;

/** A message of the inbox, with its link. */
export function NotificationComponent({ item }: { item: DatedMessage }) {
  const clickHere = useMessageLink();
  const palette = usePalette();
  const styles = rowStyles(palette);
  const { category, read, alert, msgDateTime, urlType } = item;
  const { color, picture } = looks.get(category as 'Pharmacy') ?? usualLook;

  return (
    <View style={[styles.row, !read && styles.unreadRow]}>
      <View style={styles.marker}>
        {!read && (
          <View
            accessible
            role="img"
            aria-label={inboxTexts.Unread}
            style={[styles.dot, { backgroundColor: palette[color] }]}
          />
        )}
      </View>
      <Picture source={picture} width={widthPx(25)} height={heightPx(20)} />
      <View style={styles.texts}>
        <Text style={styles.title}>{category}</Text>
        <Text style={[styles.alert, !read && styles.unreadAlert]}>{alert}</Text>
        <Text style={styles.time}>{msgDateTime.timeAgo}</Text>
        {!!urlType && urlType !== '0' && (
          <Touchable
            role="link"
            aria-label={`${appConstants.ClickHere}, ${alert}`}
            hitSlop={{ top: 10, bottom: 12, right: 24 }}
            onPress={() => clickHere(item)}
            style={styles.link}
          >
            <Text style={styles.linkText}>{appConstants.ClickHere}</Text>
          </Touchable>
        )}
      </View>
    </View>
  );
}

const rowStyles = themed((palette) =>
  StyleSheet.create({
    row: {
      paddingVertical: heightPx(16),
      paddingRight: widthPx(16),
      flexDirection: 'row',
      borderBottomWidth: 1,
      borderBottomColor: palette.Line,
      backgroundColor: palette.GrayWhite,
    },
    unreadRow: { backgroundColor: palette.PrimaryBG },
    marker: { width: widthPx(32), height: heightPx(20), paddingLeft: widthPx(12), justifyContent: 'center' },
    dot: { width: widthPx(8), height: widthPx(8), borderRadius: widthPx(4) },
    texts: { flex: 1, marginLeft: widthPx(12) },
    title: { ...typeScale.link, color: palette.PrimaryDarkColor },
    alert: { ...typeScale.body, marginTop: heightPx(2), color: palette.Gray800 },
    unreadAlert: { ...typeScale.link, color: palette.Gray900 },
    time: { ...typeScale.small, marginTop: heightPx(4), color: palette.Gray700 },
    link: { minHeight: heightPx(32), marginBottom: heightPx(-12), justifyContent: 'center' },
    linkText: { ...typeScale.link, textDecorationLine: 'underline', color: palette.PrimaryDarkColor },
  }),
);
