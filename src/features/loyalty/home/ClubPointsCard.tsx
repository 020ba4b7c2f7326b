import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { moneyText } from '../../../core/money';
import { pageConstants } from '../../../core/pageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { useAppNavigation } from '../../../shell/routes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { Text } from '../../../shell/widgets/Text';
import { Touchable } from '../../../shell/widgets/Touchable';
import { dayAndMonth, type Figures } from '../statement';
import { loyaltyTexts } from '../texts';
import { FigurePlace } from './FigurePlace';
import { Section } from '../Section';

/** The points of this period, what they are worth or what is still missing, and the days left. */
export function ClubPointsCard({ figures }: { figures?: Figures }) {
  const navigation = useAppNavigation();
  const styles = tileStyles(usePalette());
  const open = () => navigation.navigate(pageConstants.PerklinePointsDetailPage);
  return (
    <Section isFirst title={appConstants.PerklinePoint} linkName={appConstants.ViewDetails} onLink={open}>
      <View style={styles.row}>
        <Touchable role="link" onPress={open} style={styles.tile}>
          <Tile title={appConstants.PointsEarned} figure={figures?.points}>
            {figures && <Outlook {...figures} />}
          </Tile>
        </Touchable>
        <View style={styles.tile}>
          <Tile title={appConstants.DayLeft} figure={figures?.daysLeft}>
            {figures?.periodEnd && (
              <>
                {`${appConstants.PeriodEnds} `}
                <Text style={styles.strong}>
                  {`${dayAndMonth(figures.periodEnd)} ${figures.periodEnd.getFullYear() % 100}`}
                </Text>
              </>
            )}
          </Tile>
        </View>
      </View>
    </Section>
  );
}

/** What the points still need, or will bring. */
function Outlook({ missing, worth, daysLeft }: Figures) {
  const styles = tileStyles(usePalette());
  return (
    <>
      <Text style={styles.strong}>{missing ?? moneyText(worth)}</Text>
      {missing === undefined ? ` cashback in ${daysLeft} days` : loyaltyTexts.PointsToQualify}
    </>
  );
}

function Tile({ title, figure, children }: { title: string; figure?: number; children: ReactNode }) {
  const styles = tileStyles(usePalette());
  return (
    <>
      <Text style={styles.title}>{title}</Text>
      {figure === undefined ? <FigurePlace /> : <Text style={styles.figure}>{figure}</Text>}
      <Text style={styles.note}>{children || ' '}</Text>
    </>
  );
}

const tileStyles = themed((palette) =>
  StyleSheet.create({
    row: { marginHorizontal: widthPx(16), flexDirection: 'row', gap: widthPx(8) },
    tile: { flex: 1, padding: widthPx(12), borderRadius: 8, backgroundColor: palette.GrayWhite },
    title: { ...typeScale.body, color: palette.Gray800 },
    figure: { ...typeScale.figure, color: palette.PrimaryDarkColor },
    note: { ...typeScale.small, marginTop: heightPx(4), color: palette.Gray800 },
    strong: { fontFamily: 'Roboto-Bold', color: palette.PrimaryDarkColor },
  }),
);
