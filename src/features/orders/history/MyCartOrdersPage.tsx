import { useState } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { pageConstants } from '../../../core/pageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { Header } from '../../../shell/header/Header';
import { openHome } from '../../../shell/openHome';
import type { PageProps } from '../../../shell/routes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { ListPicker } from '../../../shell/widgets/ListPicker';
import { PageNotice } from '../../../shell/widgets/PageNotice';
import { scrollPage } from '../../../shell/widgets/PageScroll';
import { Strip } from '../../../shell/widgets/Strip';
import { Text } from '../../../shell/widgets/Text';
import type { OrderHistoryEntry } from '../orderHistory';
import { orderTexts } from '../texts';
import { ordersOf, sortedBy, sortings } from './historyLists';
import { OrderCard } from './OrderCard';

/** What the filter offers, and the category that it then keeps. */
const filters: Record<string, string | undefined> = {
  [appConstants.AllOrders]: undefined,
  [appConstants.ShoppingOrders]: appConstants.ShoppingOrders,
  [appConstants.OTCOrders]: appConstants.OTCOrders,
  [orderTexts.DigitalVoucherOrders]: appConstants.GiftVoucherOrders,
};

/** The customer's orders of one kind; the filter leads to the others. */
export function MyCartOrdersPage({ route, navigation }: PageProps<'MyCartOrdersPage'>) {
  const { response, processingOrders, completedOrders, orderType } = route.params;
  const [shown, setShown] = useState({ processingOrders, completedOrders });
  const [filter, setFilter] = useState<string>();
  const [sorting, setSorting] = useState('');
  const { bottom } = useSafeAreaInsets();
  const styles = pageStyles(usePalette());

  const handleFilter = (choice: string) => {
    setFilter(choice);
    setShown(ordersOf(response, filters[choice]));
  };
  const handleSort = (choice: string) => {
    setSorting(choice);
    setShown(sortedBy(choice, shown));
  };

  const header = (
    <Header back cart>
      {appConstants.MyOrders}
    </Header>
  );
  if (!processingOrders.length && !completedOrders.length) {
    return (
      <View style={styles.page}>
        {header}
        <PageNotice
          picture={imageConstants.CartImage}
          title={appConstants.DontHaveAny}
          note={appConstants.AllOfYourOrders}
          action={appConstants.StartShopping}
          onPress={openHome}
        />
      </View>
    );
  }

  const isMedicine = orderType === appConstants.OTCOrders;
  const sections = [
    { title: appConstants.ProcessingOrders, data: shown.processingOrders },
    { title: isMedicine ? appConstants.OTCOrders : appConstants.CompletedOrders, data: shown.completedOrders },
  ].filter(({ data }) => data.length > 0);
  const openOrder = ({ orderNumber, category }: OrderHistoryEntry) =>
    navigation.navigate(pageConstants.OrderDetailsPage, { orderNumber, category });
  return (
    <View style={styles.page}>
      {header}
      <View style={styles.chips}>
        <Strip gap={widthPx(8)}>
          <ListPicker
            title={appConstants.FilterText}
            heading={filter || appConstants.AllOrders}
            data={Object.keys(filters)}
            selected={!!filter}
            handleSelect={handleFilter}
          />
          <ListPicker
            title={appConstants.Sort}
            heading={sorting}
            data={sortings}
            selected={sorting}
            handleSelect={handleSort}
          />
        </Strip>
      </View>
      <SectionList
        renderScrollComponent={scrollPage}
        sections={sections}
        keyExtractor={({ orderNumber }, place) => orderNumber ?? `${place}`}
        stickySectionHeadersEnabled={false}
        renderSectionHeader={({ section: { title } }) => (
          <Text role="heading" style={styles.heading}>
            {title}
          </Text>
        )}
        renderItem={({ item }) => <OrderCard order={item} hasStatus={!isMedicine} onPress={() => openOrder(item)} />}
        ItemSeparatorComponent={Gap}
        contentContainerStyle={[styles.list, { paddingBottom: heightPx(24) + bottom }]}
      />
    </View>
  );
}

const Gap = () => <View style={{ height: heightPx(8) }} />;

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
  }),
);
