import { useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { errorConstants } from '../../../core/errorConstants';
import { imageConstants } from '../../../core/imageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx, touchHeight, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { LeadingRow } from '../../../shell/widgets/LeadingRow';
import { LiveRegion } from '../../../shell/widgets/LiveRegion';
import { scrollPage } from '../../../shell/widgets/PageScroll';
import { Picture } from '../../../shell/widgets/Picture';
import { Text } from '../../../shell/widgets/Text';
import { Touchable } from '../../../shell/widgets/Touchable';
import { RowPlaces } from '../../location/choice/CurrentPlaceRow';
import { NearYou } from '../../location/choice/PickUpStores';
import { StoreRow } from '../../location/choice/StoreRow';
import { choiceTexts } from '../../location/choice/texts';
import { askPlace } from './askPlace';
import { StepFooter, StepTitle } from './StepPage';
import type { usePharmacySearch } from './usePharmacySearch';

type PharmacyListProps = {
  search: ReturnType<typeof usePharmacySearch>;
  /** Says from the start that a pharmacy is missing. */
  isMissed?: boolean;
  /** Called with the chosen pharmacy. */
  onContinue: (pharmacy: NonNullable<ReturnType<typeof usePharmacySearch>['chosen']>) => void;
};

const fewStores = 5;

/** Lets the customer choose where an order of medicine is collected. */
export function PharmacyList({ search, isMissed = false, onContinue }: PharmacyListProps) {
  const { found, chosen, choose, searchNear } = search;
  const { place, stores, message } = found;
  const nothing = message ?? (stores?.length === 0 ? choiceTexts.NoStoresThere : '');
  const [showsAll, setShowsAll] = useState(false);
  const [hasError, setHasError] = useState(isMissed);
  const styles = listStyles(usePalette());

  const change = async () => {
    const description = await askPlace();
    if (description) await searchNear(description);
  };
  const isChosen = (index: number) => !!chosen?.name && stores?.[index]?.name === chosen.name;
  const shown = showsAll ? stores : stores?.slice(0, fewStores);
  const isCut = !!stores && !!shown && shown.length < stores.length;

  const missing = hasError && !chosen ? errorConstants.PleaseSelectAStore : '';
  return (
    <>
      <FlatList
        renderScrollComponent={scrollPage}
        data={shown}
        extraData={chosen}
        keyExtractor={({ name }, index) => name ?? `${index}`}
        role="radiogroup"
        aria-label={appConstants.StoreCollect}
        style={styles.list}
        contentContainerStyle={styles.content}
        ListHeaderComponent={
          <>
            <StepTitle>{appConstants.WhereWouldYouCollect}</StepTitle>
            {place ? (
              <NearYou
                count={`${message ? '' : (stores?.length ?? '')}${choiceTexts.StoresNearYou}`.trim()}
                place={place.length < 30 ? place : `${place.slice(0, 30)}...`}
                onChange={change}
              />
            ) : (
              <Touchable role="button" onPress={change} style={styles.search}>
                <Picture source={imageConstants.SearchMagnifyingGlass} width={widthPx(24)} height={widthPx(24)} />
                <Text style={styles.hint}>{appConstants.StoreName.trim()}</Text>
              </Touchable>
            )}
            {place !== '' && !stores && <RowPlaces count={4} />}
            {!!stores?.length && (
              <Text role="heading" style={styles.heading}>
                {appConstants.StoreCollect}
              </Text>
            )}
          </>
        }
        renderItem={({ item, index }) => (
          <StoreRow
            store={item}
            isChosen={isChosen(index)}
            isLast={isChosen(index + 1)}
            onPress={() => {
              choose(item);
              setHasError(false);
            }}
          />
        )}
        ListFooterComponent={
          <>
            {isCut && (
              <LeadingRow
                isBlue
                isLast
                role="button"
                name={appConstants.AnotherStore}
                onPress={() => setShowsAll(true)}
              />
            )}
            <LiveRegion text={nothing}>
              <Text style={styles.none}>{nothing}</Text>
            </LiveRegion>
          </>
        }
      />
      <StepFooter>
        <LiveRegion text={missing}>{!!missing && <Text style={styles.error}>{missing}</Text>}</LiveRegion>
        <CustomButton onPress={() => (chosen?.name?.trim() ? onContinue(chosen) : setHasError(true))}>
          {appConstants.Continue}
        </CustomButton>
      </StepFooter>
    </>
  );
}

const listStyles = themed((palette) =>
  StyleSheet.create({
    list: { flex: 1 },
    content: { paddingTop: heightPx(8), paddingBottom: heightPx(16), paddingHorizontal: widthPx(16) },
    search: {
      height: touchHeight(heightPx(52)),
      paddingHorizontal: widthPx(12),
      borderWidth: 1,
      borderColor: palette.PrimaryLighterColor,
      borderRadius: 8,
      flexDirection: 'row',
      alignItems: 'center',
      gap: widthPx(8),
    },
    hint: { ...typeScale.lead, flexShrink: 1, color: palette.Gray700 },
    heading: {
      marginTop: heightPx(24),
      marginBottom: heightPx(8),
      ...typeScale.heading,
      color: palette.PrimaryDarkColor,
    },
    none: { marginTop: heightPx(16), ...typeScale.lead, color: palette.Gray800 },
    error: { ...typeScale.small, color: palette.Red900 },
  }),
);
