import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { errorConstants } from '../../../core/errorConstants';
import { imageConstants } from '../../../core/imageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { useAction } from '../../../shell/useAction';
import { Feedback } from '../../../shell/widgets/Feedback';
import { Picture } from '../../../shell/widgets/Picture';
import { Switch } from '../../../shell/widgets/Switch';
import { Text } from '../../../shell/widgets/Text';
import { Touchable } from '../../../shell/widgets/Touchable';
import { LinkGenerate } from '../../content/contentLinks';
import { type Facet, type FacetValue, loadListing, type PlpData } from '../listing';
import { headingOf, inTitleCase, listedFacets, quickFiltersOf, starsOf } from './facets';
import { FacetPanel, MoreLink } from './FacetPanel';
import { FilterBar } from './FilterBar';
import { PickerSheet } from '../../../shell/widgets/PickerSheet';
import { TickRow } from './TickRow';

/** A listing query with its own answer: neither is ever shown or handed on without the other. */
export type FilteredListing = { query: string; answer: PlpData };

type FilterSheetProps = {
  heading: string;
  /** Of the listing that shows. */
  facets: Facet[];
  query: string;
  clearQuery: string;
  /** Names in lower case that are no collections. */
  titles: string[];
  /** A choice that was left here without being applied. */
  start?: FilteredListing;
  onChoice: (choice: FilteredListing) => void;
  onAnswer: (choice?: FilteredListing) => void;
};

export function FilterSheet(props: FilterSheetProps) {
  const { heading, clearQuery, titles, start, onChoice, onAnswer } = props;
  const [choice, setChoice] = useState(start);
  const [tapped, setTapped] = useState<FacetValue>();
  const [expanded, setExpanded] = useState('');
  const { start: run, feedback } = useAction();
  const styles = sheetStyles(usePalette());
  const facets = choice?.answer.filters ?? props.facets;
  const query = choice?.query ?? props.query;

  const ask = (next: string, onListing: (listing: FilteredListing) => void, value?: FacetValue) =>
    run(async () => {
      setTapped(value);
      const answer = await loadListing(next);
      if (!answer) return errorConstants.PleaseTryAgain;
      // Where nothing is left, the back end may leave the filters out, which are needed to go back.
      onListing({ query: next, answer: answer.filters.length ? answer : { ...answer, filters: facets } });
    });
  const choose = (listing: FilteredListing) => {
    setChoice(listing);
    onChoice(listing);
  };
  const press = (value: FacetValue) => ask(LinkGenerate(value.url), choose, value);
  /** A tap shows at once, and is taken back when its listing can't be had. */
  const showsOn = (value: FacetValue | undefined, isOn = false) =>
    feedback.isLoading && value && value === tapped ? !isOn : isOn;

  return (
    <PickerSheet
      heading={heading}
      maxHeight={443}
      onClose={() => onAnswer()}
      footer={
        <FilterBar onClear={() => ask(clearQuery, onAnswer)} onShow={() => onAnswer(choice)}>
          <Feedback {...feedback} />
        </FilterBar>
      }
    >
      <View>
        <Text role="heading" style={styles.heading}>
          {appConstants.QuickFilters}
        </Text>
        {quickFiltersOf(facets, query).map(({ name, isOn, value }) => (
          <QuickFilter key={name} name={name} isOn={showsOn(value, isOn)} onPress={value && (() => press(value))} />
        ))}
      </View>
      {listedFacets(facets, titles).map((facet) => (
        <FacetPanel key={facet.code} title={headingOf(facet)}>
          {facet.values.slice(0, expanded === facet.code ? undefined : shortList).map((value) => (
            <FacetRow
              key={value.code}
              value={value}
              stars={starsOf(facet, value)}
              isTicked={showsOn(value, value.selected)}
              onPress={() => press(value)}
            />
          ))}
          {facet.values.length > shortList && expanded !== facet.code && (
            <MoreLink about={headingOf(facet)} onPress={() => setExpanded(facet.code)}>
              {appConstants.SeeMore}
            </MoreLink>
          )}
        </FacetPanel>
      ))}
    </PickerSheet>
  );
}

const shortList = 6;

/** It cannot be switched without `onPress`. */
function QuickFilter({ name, isOn, onPress }: { name: string; isOn: boolean; onPress?: () => void }) {
  const styles = sheetStyles(usePalette());
  return (
    <Touchable accessible={false} tabIndex={-1} onPress={onPress} style={[styles.quick, isOn && styles.on]}>
      <Text style={[styles.name, !onPress && styles.disabled]}>{name}</Text>
      <Switch aria-label={name} check={isOn} isDisabled={!onPress} handleSwitch={onPress} />
    </Touchable>
  );
}

type FacetRowProps = { value: FacetValue; stars?: number; isTicked: boolean; onPress: () => void };

function FacetRow({ value, stars, ...row }: FacetRowProps) {
  const styles = sheetStyles(usePalette());
  if (!stars) return <TickRow {...row} name={inTitleCase(value.name)} />;
  return (
    <TickRow {...row} name={`${stars}${appConstants.AndUp}`}>
      <View style={styles.rating}>
        <Text style={styles.ratingText}>{stars}</Text>
        <Picture source={imageConstants.Star} width={widthPx(16)} height={widthPx(16)} />
        <Text style={styles.ratingText}>{appConstants.AndUp}</Text>
      </View>
    </TickRow>
  );
}

const sheetStyles = themed((palette) =>
  StyleSheet.create({
    heading: { paddingVertical: heightPx(12), ...typeScale.heading, color: palette.PrimaryDarkColor },
    quick: {
      minHeight: 48,
      marginHorizontal: widthPx(-16),
      paddingHorizontal: widthPx(16),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
    },
    on: { backgroundColor: palette.PrimaryBG },
    name: { ...typeScale.lead, color: palette.PrimaryDarkColor },
    disabled: { color: palette.Gray700 },
    rating: { flexDirection: 'row', alignItems: 'center', gap: widthPx(4) },
    ratingText: { ...typeScale.lead, color: palette.PrimaryDarkColor },
  }),
);
