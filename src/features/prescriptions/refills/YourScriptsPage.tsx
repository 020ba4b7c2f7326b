import { FlatList, StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { Header } from '../../../shell/header/Header';
import type { PageProps } from '../../../shell/routes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { PageNotice } from '../../../shell/widgets/PageNotice';
import { scrollPage } from '../../../shell/widgets/PageScroll';
import { PriceBar } from '../../../shell/widgets/PriceBar';
import { TilePlaces } from '../../../shell/widgets/TilePlaces';
import { ToastMessage } from '../../../shell/widgets/ToastMessage';
import { RefillCard } from './RefillCard';
import { useRefills } from './useRefills';

/** The family's current prescriptions, from which the customer chooses what to have again. */
export function YourScriptsPage(props: PageProps<'YourScriptsPage'>) {
  const { refills, selected, isReading, notice, toggle, viewOrder, message, hideMessage } = useRefills(props);
  const palette = usePalette();
  const styles = pageStyles(palette);
  return (
    <View style={styles.page}>
      <Header back color={palette.GrayWhite}>
        {appConstants.YourScripts}
      </Header>
      {notice ? (
        <PageNotice picture={imageConstants.PrescriptionsImage} note="" {...notice} />
      ) : (
        <FlatList
          renderScrollComponent={scrollPage}
          data={refills}
          extraData={selected}
          keyExtractor={({ key }, index) => `${index} ${key}`}
          contentContainerStyle={styles.list}
          renderItem={({ item }) => (
            <RefillCard
              refill={item}
              isChosen={selected.some(({ key }) => key === item.key)}
              onPress={() => toggle(item)}
            />
          )}
          ListEmptyComponent={
            isReading ? (
              <View aria-busy style={styles.places}>
                <TilePlaces count={3} width={widthPx(343)} height={heightPx(222)} />
              </View>
            ) : null
          }
        />
      )}
      {selected.length > 0 && (
        <PriceBar>
          <CustomButton width={widthPx(327)} styles={styles.button} onPress={viewOrder}>
            {appConstants.ViewOrderButton + selected.length + appConstants.ViewOrderButtonCurly}
          </CustomButton>
        </PriceBar>
      )}
      <ToastMessage
        visible={message !== '' && !notice}
        message={message}
        bgColor={palette.PrimaryDarkColor}
        onDismiss={hideMessage}
      />
    </View>
  );
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.GrayWhite },
    list: { paddingTop: heightPx(8), paddingBottom: heightPx(24), paddingHorizontal: widthPx(16), gap: heightPx(8) },
    places: { gap: heightPx(8) },
    button: { alignSelf: 'center' },
  }),
);
