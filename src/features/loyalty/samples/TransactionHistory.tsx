import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { Header } from '../../../shell/header/Header';
import type { PageProps } from '../../../shell/routes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { HistoryEntry } from '../../../shell/widgets/HistoryEntry';
import { ListPicker } from '../../../shell/widgets/ListPicker';
import { PageScroll } from '../../../shell/widgets/PageScroll';
import { Strip } from '../../../shell/widgets/Strip';
import { Text } from '../../../shell/widgets/Text';
import { loyaltyTexts } from '../texts';

const samples = [
  { name: 'Halwen Pharmacy', place: 'Claremont', amount: 'R150.53' },
  { name: 'Fynbos Fuel', place: 'Sea Point', amount: 'R45.23' },
  { name: 'Halwen Shopping', place: 'V&A Waterfront', amount: 'R59.50' },
  { name: 'Halwen Pharmacy', place: 'Rondebosch', amount: 'R59.50' },
  { name: 'Umoya Gym', place: 'Gardens', amount: 'R12.17' },
];

/** A sketch of the card's transactions, with samples in place of the member's own. */
export function TransactionHistory({ route }: PageProps<'TransactionLandingPage'>) {
  const palette = usePalette();
  const styles = pageStyles(palette);
  const nothing = () => {};
  return (
    <View style={styles.page}>
      <Header back>{loyaltyTexts.TransactionHistory}</Header>
      <PageScroll contentContainerStyle={styles.content}>
        <Strip gap={widthPx(8)}>
          <ListPicker
            title={loyaltyTexts.Transactions}
            heading={loyaltyTexts.AllTransactions}
            data={route.params?.categories ?? []}
            handleSelect={nothing}
          />
          <ListPicker title={appConstants.Filter} data={[]} handleSelect={nothing} />
          <ListPicker title={appConstants.Sort} data={[]} handleSelect={nothing} />
        </Strip>
        <View style={styles.card}>
          <Text role="heading" style={styles.heading}>
            {appConstants.Yesterday}
          </Text>
          {samples.map(({ name, place, amount }, index) => (
            <HistoryEntry
              key={place}
              picture={imageConstants.EngenIcon}
              name={name}
              note={place}
              amount={amount}
              color={palette.PrimaryColor}
              isLast={index === samples.length - 1}
            />
          ))}
        </View>
      </PageScroll>
    </View>
  );
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.PrimaryBG },
    content: { paddingTop: heightPx(8), paddingBottom: heightPx(70), gap: heightPx(16) },
    card: {
      marginHorizontal: widthPx(16),
      paddingHorizontal: widthPx(16),
      borderRadius: 8,
      backgroundColor: palette.GrayWhite,
    },
    heading: { ...typeScale.heading, marginTop: heightPx(16), color: palette.PrimaryDarkColor },
  }),
);
