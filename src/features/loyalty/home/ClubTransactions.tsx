import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import type { LoyaltyDetails, PointsTransaction } from '../../../core/customerProfile';
import { imageConstants } from '../../../core/imageConstants';
import { pageConstants } from '../../../core/pageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { useAppNavigation } from '../../../shell/routes';
import { widthPx } from '../../../shell/sizing';
import { HistoryEntry } from '../../../shell/widgets/HistoryEntry';
import { capitalised, pointsEntries, spentText, textIn } from '../statement';
import { loyaltyTexts } from '../texts';
import { Section } from '../Section';

/** The member's latest purchases; nothing for whoever has made none. */
export function ClubTransactions({ statement }: { statement?: LoyaltyDetails }) {
  const navigation = useAppNavigation();
  const styles = listStyles(usePalette());
  const latest = pointsEntries(statement).slice(0, 3);
  if (latest.length === 0) return null;

  const viewAll = () =>
    navigation.navigate(pageConstants.PerklineNavigator, { screen: pageConstants.PerklinePointsDetailPage });
  return (
    <Section title={appConstants.RecentTransactions} linkName={appConstants.ViewAll} onLink={viewAll}>
      <View style={styles.card}>
        {latest.map((entry, place) => (
          <Transactions key={entry.id ?? place} transactions={entry} isLast={place === latest.length - 1} />
        ))}
      </View>
    </Section>
  );
}

/** Longer names of places are cut, which the dots say. */
const longestName = 14;

function Transactions({ transactions, isLast }: { transactions: PointsTransaction; isLast: boolean }) {
  const palette = usePalette();
  const place = textIn(transactions.location);
  const cut = (length: number) => (place.length > longestName ? `${place.slice(0, length)}...` : place);
  const row = {
    picture: place.includes('ONLINE') ? imageConstants.HalwenIcon : imageConstants.HalwenPharmacy,
    isLast,
  };
  if (transactions.redeemFlag) {
    const amount = `- R${transactions.redeemAmount ?? 0}`;
    return (
      <HistoryEntry
        {...row}
        name={capitalised(appConstants.CashbackSpend)}
        note={cut(20)}
        amount={amount}
        color={palette.PrimaryColor}
      />
    );
  }
  const name =
    place.length > longestName ? cut(18).replace(loyaltyTexts.OnlineStore, loyaltyTexts.HalwenOnline) : place;
  const spent = Number(transactions.spent) ? `Spent ${spentText(transactions.spent)}` : 'Spent R0.00';
  return (
    <HistoryEntry
      {...row}
      name={capitalised(name)}
      note={spent}
      amount={`+ ${transactions.earned ?? 0}`}
      color={palette.Blue700}
    />
  );
}

const listStyles = themed((palette) =>
  StyleSheet.create({
    card: {
      marginHorizontal: widthPx(16),
      paddingHorizontal: widthPx(16),
      borderRadius: 8,
      backgroundColor: palette.GrayWhite,
    },
  }),
);
