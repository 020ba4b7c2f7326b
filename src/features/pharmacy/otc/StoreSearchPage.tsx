import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { pageConstants } from '../../../core/pageConstants';
import { TrackError } from '../../../platform/trackError';
import { themed, usePalette } from '../../../shell/colorThemes';
import type { PageProps } from '../../../shell/routes';
import { readShoppingMode } from '../../location/shoppingMode';
import { collectionStore } from '../otcOrder';
import { PharmacyList } from './PharmacyList';
import { StepHeader } from './StepPage';
import { usePharmacySearch } from './usePharmacySearch';

/** Where somebody who is no patient yet collects medicine from the shelf. */
export function StoreSearchPage({ route, navigation }: PageProps<'StoreSearchPage'>) {
  const { request, productItems } = route.params;
  const styles = pageStyles(usePalette());
  const search = usePharmacySearch();

  const begin = useEffectEvent(async () => {
    const mode = await readShoppingMode();
    if (mode?.code === '1') await search.begin(mode.data, mode.storeResults ?? []);
  });
  useEffect(() => void begin().catch(TrackError), []);

  return (
    <View style={styles.page}>
      <StepHeader step={2} of={4} />
      <PharmacyList
        search={search}
        onContinue={(store) =>
          navigation.navigate(pageConstants.CheckoutNavigator, {
            screen: pageConstants.ClaimFromMedicalAid,
            params: { request: { ...request, ...collectionStore(store) }, productItems },
          })
        }
      />
    </View>
  );
}

const pageStyles = themed((palette) => StyleSheet.create({ page: { flex: 1, backgroundColor: palette.GrayWhite } }));
