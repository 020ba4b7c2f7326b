import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { inRands } from '../../../core/money';
import { pageConstants } from '../../../core/pageConstants';
import { useAppNavigation } from '../../../shell/routes';
import { heightPx, touchHeight, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { Picture } from '../../../shell/widgets/Picture';
import { showHelp } from '../../../shell/widgets/showHelp';
import { Text } from '../../../shell/widgets/Text';
import { Touchable } from '../../../shell/widgets/Touchable';
import { cardBlue, cardDark } from '../cardColours';
import type { Figures } from '../statement';
import { loyaltyTexts } from '../texts';
import { FigurePlace } from './FigurePlace';

type CashBackBalanceCardProps = {
  /** Their places stay empty while they are on their way. */
  figures?: Figures;
  /** They could not be had. */
  isUnknown: boolean;
  viewPerkline: () => void;
};

/** What the member can spend today, and the card itself. */
export function CashBackBalanceCard({ figures, isUnknown, viewPerkline }: CashBackBalanceCardProps) {
  const navigation = useAppNavigation();
  return (
    <View style={styles.card}>
      <Text role="heading" style={styles.title}>
        {loyaltyTexts.CashbackBalance}
      </Text>
      <View style={styles.row}>
        {/* A debt reads "R-5.00". */}
        {figures || isUnknown ? (
          <Text style={styles.figure}>{`R${figures ? inRands(figures.cashback) : ' –'}`}</Text>
        ) : (
          <FigurePlace />
        )}
        <Touchable
          role="button"
          aria-label={appConstants.HowToEarnPoints}
          onPress={() => showHelp(appConstants.EarnPointsPerkline, appConstants.HowToEarnPoints)}
          style={styles.help}
        >
          <Picture source={imageConstants.HelpWhite} width={widthPx(24)} height={widthPx(24)} />
        </Touchable>
      </View>
      <Text style={styles.hint}>{figures?.cashback === 0 ? appConstants.QualifyForCashback : ' '}</Text>
      <View style={styles.rise}>
        <Picture source={imageConstants.PerklineRise} width={widthPx(343)} height={widthPx(92)} resizeMode="stretch" />
      </View>
      <View style={styles.buttons}>
        <PillButton onPress={() => navigation.push(pageConstants.CashbackWalletPage)}>
          {loyaltyTexts.ViewDetails}
        </PillButton>
        <PillButton onPress={viewPerkline}>{loyaltyTexts.VirtualPerkline}</PillButton>
      </View>
    </View>
  );
}

const PillButton = ({ children, onPress }: { children: string; onPress: () => void }) => (
  <Touchable role="button" onPress={onPress} style={styles.button}>
    <Text style={styles.label}>{children}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  // It clips nothing itself: Chromium would leave traces of the page before beside its shadow.
  card: {
    marginTop: heightPx(8),
    marginHorizontal: widthPx(16),
    borderRadius: 16,
    backgroundColor: cardBlue,
    boxShadow: '0px 8px 20px rgba(0,50,104,0.18)',
  },
  title: { ...typeScale.lead, marginTop: heightPx(16), marginHorizontal: widthPx(16), color: '#FFFFFF' },
  row: { zIndex: 1, paddingHorizontal: widthPx(16), flexDirection: 'row', alignItems: 'center' },
  figure: { ...typeScale.figure, color: '#FFFFFF' },
  help: { width: 44, height: 44, marginVertical: -4, alignItems: 'center', justifyContent: 'center' },
  hint: { ...typeScale.small, zIndex: 1, marginHorizontal: widthPx(16), color: '#FFFFFF' },
  // The line rises beside the figure and ends below the hint.
  rise: { marginTop: widthPx(-62), overflow: 'hidden', pointerEvents: 'none' },
  buttons: {
    marginTop: -1, // no seam shows where sizes are rounded
    paddingHorizontal: widthPx(16),
    paddingBottom: heightPx(16),
    flexDirection: 'row',
    gap: widthPx(8),
    borderBottomLeftRadius: 16,
    borderBottomRightRadius: 16,
    backgroundColor: cardDark,
  },
  button: {
    flex: 1,
    height: touchHeight(heightPx(44)),
    borderWidth: 1,
    borderColor: '#FFFFFF',
    borderRadius: 100,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { ...typeScale.smallButton, color: '#FFFFFF' },
});
