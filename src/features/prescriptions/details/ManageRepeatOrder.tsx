import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { Header } from '../../../shell/header/Header';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { Indicator } from '../../../shell/widgets/Indicator';
import { pressedBySpace } from '../../../shell/widgets/press';
import { Text } from '../../../shell/widgets/Text';
import { Touchable } from '../../../shell/widgets/Touchable';
import { QuestionPage } from '../../pharmacy/otc/StepPage';

const options = [
  {
    name: appConstants.Manageitforme,
    lines: [appConstants.Freemedicationdelivery, appConstants.FastTrackcollection, appConstants.MonthlySMSreminders],
  },
  {
    name: appConstants.Manageitmyself,
    note: appConstants.OrderyourownRefills,
    lines: [appConstants.Setupnotificationreminders, appConstants.R20DeliveryFee],
  },
];

/** Shows the two ways in which repeats can be looked after. */
export function ManageRepeatOrder() {
  const { GrayWhite, Gray450, Gray900 } = usePalette();
  const styles = cardStyles(usePalette());
  const [chosen, setChosen] = useState('');
  const title = appConstants.Howwouldyouliketomanageyourrepeatprescriptionorder;
  return (
    <QuestionPage
      header={
        <Header back color={GrayWhite}>
          <Indicator activeIndex={2} activeColor={Gray900} inActiveColor={Gray450} backgroundColor={GrayWhite} />
        </Header>
      }
      title={title}
    >
      <View role="radiogroup" aria-label={title} style={styles.cards}>
        {options.map(({ name, note, lines }) => {
          const choose = () => setChosen(name);
          return (
            <Touchable
              key={name}
              role="radio"
              aria-checked={chosen === name}
              onPress={choose}
              {...pressedBySpace(choose)}
              style={[styles.card, chosen === name && styles.chosen]}
            >
              <Text style={styles.name}>{name}</Text>
              {note && <Text style={[styles.line, styles.note]}>{note}</Text>}
              {lines.map((line) => (
                <Text key={line} style={styles.line}>
                  {line}
                </Text>
              ))}
            </Touchable>
          );
        })}
      </View>
    </QuestionPage>
  );
}

const cardStyles = themed((palette) =>
  StyleSheet.create({
    cards: { gap: heightPx(8) },
    card: {
      padding: widthPx(16),
      borderWidth: 1,
      borderRadius: 8,
      gap: heightPx(4),
      borderColor: palette.Gray60,
      backgroundColor: palette.Gray60,
    },
    chosen: { borderColor: palette.Gray600, backgroundColor: palette.Gray450 },
    name: { ...typeScale.answer, color: palette.PrimaryDarkColor },
    line: { ...typeScale.lead, color: palette.Gray800 },
    note: { fontStyle: 'italic' },
  }),
);
