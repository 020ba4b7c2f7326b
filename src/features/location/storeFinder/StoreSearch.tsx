import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { useBackToClose } from '../../../platform/backKey';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { InputFieldLabelIcon } from '../../../shell/widgets/InputFieldLabelIcon';
import { LiveRegion } from '../../../shell/widgets/LiveRegion';
import { Picture } from '../../../shell/widgets/Picture';
import { Text } from '../../../shell/widgets/Text';
import { TextLink } from '../../../shell/widgets/TextLink';
import { Touchable } from '../../../shell/widgets/Touchable';
import type { useStoreLocator } from './useStoreLocator';

type StoreSearchProps = Pick<
  ReturnType<typeof useStoreLocator>,
  'search' | 'near' | 'type' | 'submit' | 'closeSearch'
> & { tabs: ReactNode /** The stores that were found. */; children: ReactNode };

/** Covers the map while the customer seeks a store by name. */
export function StoreSearch({ search, near, type, submit, closeSearch, tabs, children }: StoreSearchProps) {
  const styles = searchStyles(usePalette());
  const { top } = useSafeAreaInsets();
  useBackToClose(true, closeSearch);
  return (
    <View style={[styles.page, { paddingTop: top + heightPx(8) }]}>
      <View style={styles.row}>
        <InputFieldLabelIcon
          label={appConstants.SearchPlaceholderText}
          width={widthPx(268)}
          maxLength={13}
          autoFocus
          returnKeyType="search"
          defaultValue={search.text}
          emitText={type}
          onSubmitEditing={submit}
        >
          <Touchable role="button" aria-label={appConstants.Search} hitSlop={10} onPress={submit}>
            <Picture source={imageConstants.SearchInput} width={widthPx(24)} height={widthPx(24)} />
          </Touchable>
        </InputFieldLabelIcon>
        <TextLink role="button" isUnderlined={false} onPress={closeSearch}>
          {appConstants.CancelText}
        </TextLink>
      </View>
      {tabs}
      <ScrollView
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        contentContainerStyle={styles.found}
      >
        <Text role="heading" style={styles.heading}>
          {`${appConstants.StoresNear} ${near}`}
        </Text>
        <LiveRegion text={search.note}>{!!search.note && <Text style={styles.note}>{search.note}</Text>}</LiveRegion>
        {!search.note && children}
      </ScrollView>
    </View>
  );
}

const searchStyles = themed((palette) =>
  StyleSheet.create({
    page: { ...StyleSheet.absoluteFill, gap: heightPx(16), backgroundColor: palette.GrayWhite },
    row: {
      width: widthPx(343),
      alignSelf: 'center',
      flexDirection: 'row',
      alignItems: 'flex-end', // the field has its label above it
      justifyContent: 'space-between',
    },
    found: { paddingTop: heightPx(8), paddingBottom: heightPx(210), alignItems: 'center' },
    heading: { width: widthPx(327), ...typeScale.heading, color: palette.PrimaryDarkColor },
    note: { width: widthPx(327), marginTop: heightPx(16), ...typeScale.lead, color: palette.Gray800 },
  }),
);
