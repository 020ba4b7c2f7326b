/*
 * Loads the categories on offer, lets the member tick them in a sheet and hands the ticked ones to
 * the caller. Round placeholders stand in while the reading runs, and a failed one gives a message
 * with a retry. Ticks are kept twice: in state, which draws them, and in the caller's ref, which
 * outlasts the sheet. Saving an offer with nothing ticked leaves the sheet open and shows a toast.
 */
import { type RefObject, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { useReading } from '../../../shell/useReading';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { HalwenImageUri } from '../../../shell/widgets/HalwenImageUri';
import { Picture } from '../../../shell/widgets/Picture';
import { pressedBySpace } from '../../../shell/widgets/press';
import { SlidingWindow } from '../../../shell/widgets/SlidingWindow';
import { Text } from '../../../shell/widgets/Text';
import { TilePlaces } from '../../../shell/widgets/TilePlaces';
import { ToastMessage } from '../../../shell/widgets/ToastMessage';
import { Touchable } from '../../../shell/widgets/Touchable';
import { Waiting } from '../../content/PageBlocks';
import { SectionFailure } from '../SectionFailure';
import { loyaltyTexts } from '../texts';
import { OnBoardingStructure } from './OnBoardingStructure';
import { loadPreferences, type PreferenceCategory } from './preferences';

/** What the member has ticked, for when they come back to the sheet without having saved it. */
export type Ticked = RefObject<PreferenceCategory['id'][]>;

type PersonalOptionOverLayProps = {
  /**
   * Belongs to the caller and is written at each toggle. It holds ids and not whole categories, so
   * that ticks can be matched with an offer that was loaded anew.
   */
  ticked: Ticked;
  /** Gets what was chosen, in the order in which it was offered. */
  onProceed: (chosen: PreferenceCategory[]) => void;
  onGoBack: () => void;
};

/** Asks what the member likes to shop for. */
export function PersonalOptionOverLay({ ticked, onProceed, onGoBack }: PersonalOptionOverLayProps) {
  const { value: offer, retry } = useReading('preferences', loadPreferences);
  // The ref is read for the first render alone, which brings earlier ticks back. Later changes
  // have to go through `toggle`, which keeps the ref and the state alike.
  const [chosen, setChosen] = useState(ticked.current);
  const [message, setMessage] = useState('');
  const palette = usePalette();
  const styles = sheetStyles(palette);
  // Empty while loading as well as after a failure, so `save` needs one test for both.
  const categories = offer && offer.fetch_status !== 'Fail' ? offer.categories : [];

  const toggle = (id: PreferenceCategory['id']) => {
    // A toast that still asks for a choice is out of date once a tile is pressed.
    setMessage('');
    // Makes a new array each time, because React would skip the redraw if the old one were changed
    // in place. With a and b ticked, pressing b leaves a, and pressing c gives a, b, c.
    ticked.current = chosen.includes(id) ? chosen.filter((other) => other !== id) : [...chosen, id];
    setChosen(ticked.current);
  };
  const save = () => {
    // The footer stands there in each state of the sheet, so the button can be pressed before
    // there is anything to choose. Asking for a choice would then make no sense.
    if (categories.length === 0) return;
    // Filters the offer and not the ticks. That gives the order of the offer, so with A, B, C on
    // offer and C ticked before A the result is A, C. It also drops remembered ids that are no
    // longer on offer; if none remain, the member is asked to choose.
    const wanted = categories.filter(({ id }) => chosen.includes(id));
    if (wanted.length > 0) onProceed(wanted);
    else setMessage(loyaltyTexts.ChooseFirst);
  };

  const footer = (
    <View style={styles.footer}>
      <CustomButton onPress={save}>{appConstants.SavePreferences}</CustomButton>
    </View>
  );
  return (
    <SlidingWindow label={appConstants.SavePreferences} onBack={onGoBack}>
      <View style={styles.backdrop}>
        <OnBoardingStructure backicon close={onGoBack} footer={footer}>
          {!offer && (
            <Waiting style={styles.tiles}>
              <TilePlaces count={6} width={widthPx(96)} height={widthPx(96)} style={styles.circle} />
            </Waiting>
          )}
          {offer?.fetch_status === 'Fail' && (
            <SectionFailure about={appConstants.SavePreferences} message={offer.fetch_message} retry={retry} />
          )}
          {offer && offer.fetch_status !== 'Fail' && (
            <>
              <Text role="heading" isTitle style={styles.title}>
                {offer.title}
              </Text>
              <Text style={styles.text}>{offer.description}</Text>
              <View style={styles.tiles}>
                {categories.map((category) => (
                  <Category
                    key={category.id}
                    {...category}
                    isChosen={chosen.includes(category.id)}
                    onPress={() => toggle(category.id)}
                  />
                ))}
              </View>
            </>
          )}
        </OnBoardingStructure>
      </View>
      <ToastMessage visible={message !== ''} message={message} onDismiss={() => setMessage('')} />
    </SlidingWindow>
  );
}

type CategoryProps = PreferenceCategory & { isChosen: boolean; onPress: () => void };

/**
 * Holds no tick of its own: `isChosen` comes from the sheet, which draws the tile again after a
 * toggle. The tick's veil lies over the picture, and the circle cuts it round.
 */
function Category({ title, imageUrl, isChosen, onPress }: CategoryProps) {
  const styles = sheetStyles(usePalette());
  return (
    <Touchable role="checkbox" aria-checked={isChosen} onPress={onPress} {...pressedBySpace(onPress)}>
      <View style={styles.circle}>
        <HalwenImageUri source={imageUrl} width={widthPx(50)} height={widthPx(50)} />
        {isChosen && (
          <View style={styles.chosen}>
            <Picture source={imageConstants.TickWhite} width={widthPx(32)} height={widthPx(32)} />
          </View>
        )}
      </View>
      <Text style={styles.name}>{title}</Text>
    </Touchable>
  );
}

/**
 * The `CC` after the colour is its opacity, 204 of 255 or 80%, so the picture still shows through
 * the veil. This needs `PrimaryColor` to be a hex colour of six digits. `circle` also shapes the
 * placeholders, so a change to it alters both.
 */
const sheetStyles = themed((palette) =>
  StyleSheet.create({
    backdrop: { flex: 1, backgroundColor: 'rgba(0,0,0,0.5)' },
    title: { ...typeScale.title, marginHorizontal: widthPx(16), color: palette.PrimaryDarkColor },
    text: { ...typeScale.lead, marginTop: heightPx(8), marginHorizontal: widthPx(16), color: palette.Gray800 },
    tiles: {
      marginTop: heightPx(24),
      paddingBottom: heightPx(24),
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'center',
      gap: widthPx(16),
    },
    circle: {
      width: widthPx(96),
      height: widthPx(96),
      borderRadius: widthPx(48),
      overflow: 'hidden',
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: palette.Gray300,
    },
    chosen: {
      position: 'absolute',
      inset: 0,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: `${palette.PrimaryColor}CC`,
    },
    name: {
      ...typeScale.pill,
      width: widthPx(96),
      marginTop: heightPx(8),
      textAlign: 'center',
      color: palette.PrimaryDarkColor,
    },
    footer: {
      paddingVertical: heightPx(16),
      borderTopLeftRadius: 16,
      borderTopRightRadius: 16,
      alignItems: 'center',
      backgroundColor: palette.GrayWhite,
      boxShadow: '0px -4px 16px rgba(0,50,104,0.1)',
    },
  }),
);
