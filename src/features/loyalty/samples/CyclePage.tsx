import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { Header } from '../../../shell/header/Header';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { PageScroll } from '../../../shell/widgets/PageScroll';
import { Picture } from '../../../shell/widgets/Picture';
import { Text } from '../../../shell/widgets/Text';
import { SectionFailure } from '../SectionFailure';
import { bucketsOf, dateOf, dayAndMonth, textIn } from '../statement';
import { loyaltyTexts } from '../texts';
import { useStatement } from '../useStatement';

/** A sketch of a points cycle: its ring is the same for every member, only the dates and buckets are their own. */
export function CyclePage() {
  const { statement, absence, retry } = useStatement();
  const palette = usePalette();
  const styles = pageStyles(palette);
  const { PrimaryColor, Green900, PrimaryDarkColor, Red800 } = palette;
  const colours = [PrimaryColor, Green900, PrimaryDarkColor, Red800, '#00AEEF'];
  const start = dateOf(statement?.pointsStatement?.startDate);
  const end = dateOf(statement?.pointsStatement?.endDate);
  const period =
    start && end
      ? ` ${dayAndMonth(start)}' ${start.getFullYear() % 100}- ${dayAndMonth(end)}'${end.getFullYear() % 100}`
      : undefined;

  return (
    <View style={styles.page}>
      <Header back subChildren={period}>
        {loyaltyTexts.Cycle}
      </Header>
      <PageScroll contentContainerStyle={styles.content}>
        <View style={styles.ring}>
          <Picture source={imageConstants.PerklineCycle} width={widthPx(160)} height={widthPx(160)} />
          <Text style={styles.sum}>801€</Text>
        </View>
        {absence === 'failed' && <SectionFailure about={appConstants.PerklinePoint} retry={retry} />}
        {bucketsOf(statement).map(({ name, value }, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two buckets may share a name
          <View key={place} style={styles.row}>
            <View style={[styles.strip, { backgroundColor: colours[place % colours.length] }]} />
            <Text style={[styles.text, styles.name]}>{textIn(name)}</Text>
            <Text style={styles.text}>{`${value || 0} ${appConstants.Points}`}</Text>
          </View>
        ))}
      </PageScroll>
    </View>
  );
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.GrayWhite },
    content: { paddingTop: heightPx(24), paddingBottom: heightPx(70), alignItems: 'center', gap: heightPx(8) },
    ring: { marginBottom: heightPx(16), alignItems: 'center', justifyContent: 'center' },
    sum: { ...typeScale.total, position: 'absolute', color: palette.PrimaryDarkColor },
    row: {
      width: widthPx(343),
      height: heightPx(60),
      paddingRight: widthPx(16),
      borderRadius: 8,
      overflow: 'hidden',
      flexDirection: 'row',
      alignItems: 'center',
      gap: widthPx(12),
      backgroundColor: palette.Gray300,
    },
    strip: { width: widthPx(8), height: '100%' },
    text: { ...typeScale.button, color: palette.PrimaryDarkColor },
    name: { flex: 1 },
  }),
);
