import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { logEvent } from '../../../platform/analytics';
import { useAppNavigation } from '../../../shell/routes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { TextLink } from '../../../shell/widgets/TextLink';
import { SearchBox } from '../../location/SearchBox';
import { searchTexts } from './texts';

/** Receives the text with each letter. */
type AlgoliaSearchBoxProps = { setText: (text: string) => void };

/** The field in which products are sought. It keeps its text to itself, so that no result holds up a letter. */
export function AlgoliaSearchBox({ setText }: AlgoliaSearchBoxProps) {
  const navigation = useAppNavigation();
  const [text, setOwnText] = useState('');

  const change = (next: string) => {
    setOwnText(next);
    setText(next);
  };
  const type = (typed: string) => {
    change(typed);
    logSearch(typed);
  };

  return (
    <View style={styles.row}>
      <SearchBox
        isRound
        autoFocus
        autoCapitalize="none"
        placeholder={appConstants.ProductsBrandsCategories}
        width={widthPx(284)}
        value={text}
        onChange={type}
        onClear={() => change('')}
      />
      <TextLink role="button" isUnderlined={false} onPress={navigation.goBack}>
        {appConstants.CancelText}
      </TextLink>
    </View>
  );
}

function logSearch(text: string) {
  const term = { search_term: text || searchTexts.NoTerm };
  logEvent('search', term);
  logEvent('view_search_results', term);
}

const styles = StyleSheet.create({
  row: {
    paddingTop: heightPx(8),
    paddingHorizontal: widthPx(16),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
});
