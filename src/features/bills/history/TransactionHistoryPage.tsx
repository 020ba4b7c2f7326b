/*
 * Shows the payments handed over by the route as one card of rows, below three pickers for kind,
 * time and sorting. The pickers write into a single `choice`, and each render derives the shown
 * rows from the full data and that choice, so no filtered copy is kept in state. The counts
 * offered by the first two pickers come from the full data as well.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { themed, usePalette } from '../../../shell/colorThemes';
import { Header } from '../../../shell/header/Header';
import type { PageProps } from '../../../shell/routes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { BillsPicker } from '../../../shell/widgets/BillsPicker';
import { scrollPage } from '../../../shell/widgets/PageScroll';
import { Strip } from '../../../shell/widgets/Strip';
import { Text } from '../../../shell/widgets/Text';
import { TransactionRow } from '../TransactionRow';
import { billTexts } from '../texts';
import {
  countTransactions,
  filterTransactions,
  isKind,
  isTime,
  sortings,
  type TransactionChoice,
} from './filterTransactions';

/**
 * These labels double as the values for "nothing chosen": a picker looks selected once its value
 * differs from its label.
 */
const { AllTransactions, Time, SortBy } = billTexts;

/** All of the customer's payments, narrowed down by kind and time, and sorted. */
export function TransactionHistoryPage({ route }: PageProps<'TransactionHistoryPage'>) {
  const { data } = route.params;
  // The initializer runs on the first render alone, so a change of choice does not count again,
  // and the numbers in the pickers do not shrink with the list.
  const [counts] = useState(() => countTransactions(data));
  // Each picker replaces its own field and spreads the rest, so the choices combine. A picked
  // value that `isKind` or `isTime` does not accept returns that field to its label, which lifts
  // the narrowing.
  const [choice, setChoice] = useState<TransactionChoice>({ kind: AllTransactions, time: Time, sorting: SortBy });
  const { bottom } = useSafeAreaInsets();
  const styles = pageStyles(usePalette());
  const { kind, time, sorting } = choice;
  // Row positions refer to this list, not to `data`. The first and last rows round the corners of
  // the card, so a single remaining row must get both styles. A payment without an order code
  // takes its position here as its key.
  const shown = filterTransactions(data, choice);

  return (
    <View style={styles.page}>
      <Header back>{billTexts.TransactionHistory}</Header>
      <View style={styles.chips}>
        <Strip gap={widthPx(8)}>
          <BillsPicker
            title={kind}
            data={counts.kinds}
            everything={AllTransactions}
            selected={kind !== AllTransactions}
            handleSelect={(chosen) => setChoice({ ...choice, kind: isKind(chosen) ? chosen : AllTransactions })}
          />
          <BillsPicker
            title={time}
            data={counts.times}
            everything={Time}
            selected={time !== Time}
            handleSelect={(chosen) => setChoice({ ...choice, time: isTime(chosen) ? chosen : Time })}
          />
          <BillsPicker
            title={sorting}
            data={sortings}
            selected={sorting !== SortBy}
            handleSelect={(chosen) => setChoice({ ...choice, sorting: chosen })}
          />
        </Strip>
      </View>
      <FlatList
        renderScrollComponent={scrollPage}
        data={shown}
        keyExtractor={({ halwenOrderCode }, place) => halwenOrderCode ?? `${place}`}
        ListHeaderComponent={
          <Text role="heading" style={styles.heading}>
            {time === Time ? billTexts.Latest : time}
          </Text>
        }
        ListEmptyComponent={<Text style={styles.nothing}>{billTexts.NoneHere}</Text>}
        renderItem={({ item, index }) => (
          <View style={[styles.row, index === 0 && styles.first, index === shown.length - 1 && styles.last]}>
            <TransactionRow order={item} longestName={18} isLast={index === shown.length - 1} />
          </View>
        )}
        contentContainerStyle={[styles.list, { paddingBottom: heightPx(24) + bottom }]}
      />
    </View>
  );
}

/**
 * The side padding belongs to the list and the white ground to the rows, so neighbouring rows join
 * without a gap. The safe area's inset is added to the bottom padding in the page, since it is
 * known only at render.
 */
const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.PrimaryBG },
    chips: { paddingVertical: heightPx(4) },
    list: { paddingHorizontal: widthPx(16) },
    heading: {
      ...typeScale.heading,
      marginTop: heightPx(16),
      marginBottom: heightPx(12),
      color: palette.PrimaryDarkColor,
    },
    nothing: { ...typeScale.lead, color: palette.Gray800 },
    // The rows make up one card.
    row: { paddingHorizontal: widthPx(16), backgroundColor: palette.GrayWhite },
    first: { borderTopLeftRadius: 8, borderTopRightRadius: 8 },
    last: { borderBottomLeftRadius: 8, borderBottomRightRadius: 8 },
  }),
);
