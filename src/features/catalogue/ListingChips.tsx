import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { heightPx, widthPx } from '../../shell/sizing';
import { useReading } from '../../shell/useReading';
import { ListPicker } from '../../shell/widgets/ListPicker';
import { Strip } from '../../shell/widgets/Strip';
import { fetchDepartments } from './categoryTree';
import { hasPromotionType, inOrder, isSameChoice, orderOf, switchPromotionType } from './listing';
import { CategoryPicker } from './picker/CategoryPicker';
import { FilterPicker } from './picker/FilterPicker';
import { PromotionTypePicker } from './picker/PromotionTypePicker';
import type { useListing } from './useListing';

type ListingChipsProps = Pick<ReturnType<typeof useListing>, 'shown' | 'asked' | 'load' | 'show'> & {
  breadCrumb?: string[];
};

/** What changes a listing: another category, promotions, filters, another order. Only what there is to choose shows. */
export function ListingChips({ shown, asked, load, show, breadCrumb }: ListingChipsProps) {
  const menu = useReading('shop menu', fetchDepartments);
  if (!shown) return <View style={styles.row} />;

  // A choice shows at once, and is taken back when its products can't be had.
  const { query, start } = asked ?? shown;
  const { filters, sortData } = shown.answer;
  const promotionTypes = filters.find(({ code }) => code === appConstants.PromoStickerPLP)?.values;
  const withoutTypes = (choice: string) =>
    (promotionTypes ?? []).reduce(
      (rest, { code }) => (hasPromotionType(rest, code) ? switchPromotionType(rest, code) : rest),
      choice,
    );
  const order = orderOf(query);
  const departments = menu.value?.fetch_status === 'Fail' ? undefined : menu.value?.children;
  const isDisabled = !!asked;

  return (
    <View style={styles.row}>
      <Strip gap={widthPx(8)}>
        {(departments || menu.isReading) && (
          <CategoryPicker
            title={appConstants.CategoryFilter}
            data={departments ?? []}
            isDisabled={isDisabled || !departments}
            handleSelect={(category, title) => load({ query: category, start: category, title })}
          />
        )}
        {promotionTypes && (
          <PromotionTypePicker
            title={appConstants.PromoFilter}
            heading={appConstants.Promotions}
            data={promotionTypes}
            url={query}
            selected={promotionTypes.some(
              ({ code }) => hasPromotionType(query, code) !== hasPromotionType(start, code),
            )}
            isDisabled={isDisabled}
            handleSelect={(code) => load({ ...shown, query: switchPromotionType(query, code) })}
          />
        )}
        {filters.length > 0 && (
          <FilterPicker
            title={appConstants.FilterText}
            breadCrumb={breadCrumb}
            filterData={filters}
            url={query}
            orgUrl={start}
            selected={!isSameChoice(withoutTypes(query), withoutTypes(start))}
            isDisabled={isDisabled}
            handleSelect={(filtered, answer) => show({ ...shown, query: filtered }, answer)}
          />
        )}
        {sortData.length > 0 && (
          <ListPicker
            isOrder
            title={appConstants.Sort}
            data={sortData}
            selected={order !== orderOf(start) && order}
            isDisabled={isDisabled}
            handleSelect={(code) => load({ ...shown, query: inOrder(query, code) })}
          />
        )}
      </Strip>
    </View>
  );
}

const styles = StyleSheet.create({ row: { height: 44 + heightPx(8), justifyContent: 'center' } });
