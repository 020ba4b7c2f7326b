/*
 * Shows the shop's departments as tiles in a Panel and opens the one that is pressed. The
 * useDepartments hook supplies the cards, the retry and the opening; the callback given to it does
 * the actual navigation, so the hook picks screen and parameters while this component picks the
 * navigator. The hook's feedback is rendered next to the panel.
 */
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { pageConstants } from '../../../core/pageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { useAppNavigation } from '../../../shell/routes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { Feedback } from '../../../shell/widgets/Feedback';
import { HalwenImageUri } from '../../../shell/widgets/HalwenImageUri';
import { Strip } from '../../../shell/widgets/Strip';
import { Text } from '../../../shell/widgets/Text';
import { Touchable } from '../../../shell/widgets/Touchable';
import { useDepartments } from '../../catalogue/browse/useDepartments';
import { pictureAddress } from '../../content/contentLinks';
import { SectionFailure } from '../SectionFailure';
import { Panel } from './Panel';

/** The shop's departments, to spend cashback in. */
export function DepartmentStrip({ isFirst }: { isFirst: boolean }) {
  const navigation = useAppNavigation();
  // push puts a new shopping navigator on top, so going back returns to the wallet. The cast is
  // needed because screen and params arrive as separate values; TypeScript therefore won't notice
  // here if they don't belong together.
  const { cards, retry, open, feedback } = useDepartments((screen, params) =>
    navigation.push(pageConstants.ShoppingNavigator, { screen, params } as { screen: typeof screen }),
  );
  const styles = tileStyles(usePalette());
  // With initial set to false the Shop keeps its own first screen beneath the departments page, so
  // there is something to go back to inside that tab.
  const viewAll = () => navigation.navigate('Shop', { screen: pageConstants.DepartmentsPage, initial: false });
  // Only an empty list brings the failure message; while cards is undefined neither message nor
  // tiles appear. Titles serve as keys and so must differ.
  return (
    <>
      <Panel isFirst={isFirst} title={appConstants.SpendYourCashback} linkName={appConstants.ViewAll} onLink={viewAll}>
        {cards?.length === 0 && <SectionFailure about={appConstants.SpendYourCashback} retry={retry} />}
        <Strip gap={widthPx(8)}>
          {cards?.map((card) => (
            <Touchable key={card.title} role="link" onPress={() => open(card)} style={styles.tile}>
              <View style={styles.picture}>
                <HalwenImageUri source={pictureAddress(card.media)} width={widthPx(80)} height={widthPx(80)} />
              </View>
              <Text style={styles.name}>{card.title}</Text>
            </Touchable>
          ))}
        </Strip>
      </Panel>
      <Feedback {...feedback} />
    </>
  );
}

const tileStyles = themed((palette) =>
  StyleSheet.create({
    tile: { width: widthPx(96) },
    picture: {
      height: widthPx(96),
      borderWidth: 1,
      borderColor: palette.Line,
      borderRadius: 8,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: palette.GrayWhite,
    },
    name: { ...typeScale.pill, marginTop: heightPx(8), textAlign: 'center', color: palette.PrimaryDarkColor },
  }),
);
