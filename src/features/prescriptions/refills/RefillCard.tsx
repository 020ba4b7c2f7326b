import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { readDate } from '../../../platform/calendarDate';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { Indicator } from '../../../shell/widgets/Indicator';
import { Picture } from '../../../shell/widgets/Picture';
import { Text } from '../../../shell/widgets/Text';
import type { RefillRow } from '../../pharmacy/refillRows';

/** "5-3-2027"; nothing for what is no date. */
function FormatDate(text?: string): string {
  const date = readDate(text);
  return date ? [date.getDate(), date.getMonth() + 1, date.getFullYear()].join('-') : '';
}

type RefillCardProps = { refill: RefillRow; isChosen: boolean; onPress: () => void };

/** One medicine of a prescription: whose it is, and how often it can still be had. */
export function RefillCard({ refill, isChosen, onPress }: RefillCardProps) {
  const palette = usePalette();
  const styles = cardStyles(palette);
  const total = refill._repeatTotal;
  const date = FormatDate(refill._nextRepeatDate);

  return (
    <View style={styles.card}>
      <View style={styles.head}>
        {refill._hasRPSFlag !== 'N' && (
          <Picture source={imageConstants.MedicineRepeat} width={widthPx(24)} height={widthPx(24)} />
        )}
        <Text role="heading" style={styles.name}>
          {refill._medicationName}
        </Text>
      </View>
      <Text style={styles.patient}>{refill._patientName}</Text>
      <View style={styles.line} />
      {!!refill._doctorName && <Text style={styles.doctor}>{refill._doctorName}</Text>}
      <View style={styles.repeats}>
        <Text style={styles.date}>{date && appConstants.NextRefillText + date}</Text>
        <Text style={styles.left}>{refill._repeatsRemaining + appConstants.RefillsLeftText}</Text>
      </View>
      {total > 0 && (
        <Indicator
          stepperRefill
          stepperRefillCount={total}
          activeIndex={total - refill._repeatsRemaining}
          activeColor={palette.Gray50}
          inActiveColor={palette.Green900}
          backgroundColor={palette.Gray300}
          width={Math.max((cardWidth - gap * (total - 1)) / total, 1)}
        />
      )}
      <CustomButton
        width="100%"
        height={heightPx(44)}
        marginTop={heightPx(8)}
        aria-label={[appConstants.OrderRefillText, refill._medicationName, refill._patientName].join(', ')}
        aria-checked={isChosen}
        type={isChosen ? undefined : 'pharmacyWhite'}
        color={isChosen ? palette.PrimaryLighterColor : undefined}
        textStyles={isChosen && styles.chosen}
        isGrey={refill._hasBlockRepeatScriptLag}
        picture={isChosen ? imageConstants.Check : undefined}
        onPress={onPress}
      >
        {appConstants.OrderRefillText}
      </CustomButton>
    </View>
  );
}

const cardWidth = widthPx(311);
const gap = widthPx(4);

const cardStyles = themed((palette) =>
  StyleSheet.create({
    card: { padding: widthPx(16), borderRadius: 8, backgroundColor: palette.Gray300 },
    head: { flexDirection: 'row', alignItems: 'center', gap: widthPx(8) },
    name: { ...typeScale.heading, flexShrink: 1, color: palette.PrimaryDarkColor },
    patient: { marginTop: heightPx(4), ...typeScale.body, color: palette.Gray800 },
    line: { marginVertical: heightPx(12), height: 1, backgroundColor: palette.LineOnBG },
    doctor: { marginBottom: heightPx(4), ...typeScale.body, color: palette.Gray700 },
    repeats: { marginBottom: heightPx(8), flexDirection: 'row', gap: widthPx(8) },
    date: { flex: 1, ...typeScale.body, color: palette.Gray800 },
    left: { ...typeScale.link, color: palette.PrimaryDarkColor },
    chosen: { color: palette.PrimaryDarkColor },
  }),
);
