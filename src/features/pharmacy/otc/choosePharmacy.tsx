import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { TrackError } from '../../../platform/trackError';
import { themed, usePalette } from '../../../shell/colorThemes';
import { openSheet } from '../../../shell/widgets/openSheet';
import { SlidingWindow } from '../../../shell/widgets/SlidingWindow';
import type { Store } from '../../location/stores';
import { PharmacyList } from './PharmacyList';
import { usePharmacySearch } from './usePharmacySearch';
import { WindowHeader } from './WindowHeader';

/** Lets the customer choose another pharmacy to collect from; undefined when they left. `isMissed` says at once that there is none yet. */
export const choosePharmacy = (current?: Store, isMissed = false) =>
  openSheet<Store>((answer) => <PharmacyWindow current={current} isMissed={isMissed} closeModal={answer} />);

type PharmacyWindowProps = { current?: Store; isMissed: boolean; closeModal: (store?: Store) => void };

function PharmacyWindow({ current, isMissed, closeModal }: PharmacyWindowProps) {
  const styles = windowStyles(usePalette());
  const search = usePharmacySearch(current);
  const begin = useEffectEvent(async () => current && search.begin(current));
  useEffect(() => void begin().catch(TrackError), []);
  return (
    <SlidingWindow label={appConstants.WhereWouldYouCollect} onBack={() => closeModal()}>
      <View style={styles.page}>
        <WindowHeader onBack={() => closeModal()} />
        <PharmacyList search={search} isMissed={isMissed} onContinue={closeModal} />
      </View>
    </SlidingWindow>
  );
}

const windowStyles = themed((palette) => StyleSheet.create({ page: { flex: 1, backgroundColor: palette.GrayWhite } }));
