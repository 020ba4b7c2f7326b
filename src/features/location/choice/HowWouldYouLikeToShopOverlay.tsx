import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { dBConstants } from '../../../core/dBConstants';
import { imageConstants } from '../../../core/imageConstants';
import { Utility } from '../../../core/Utility';
import { TrackError } from '../../../platform/trackError';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { useOneAtATime } from '../../../shell/useOneAtATime';
import { Picture } from '../../../shell/widgets/Picture';
import { Text } from '../../../shell/widgets/Text';
import { TextLink } from '../../../shell/widgets/TextLink';
import { TilePlaces } from '../../../shell/widgets/TilePlaces';
import type { CmsSubComponent } from '../../content/contentPage';
import { pickStore } from './CollectYourOrder';
import { pickDeliveryPlace } from './DeliveryLocation';
import { ShopOptionCard } from './ShopOptionCard';
import { isDelivery, useShopOptions } from './shopOptions';
import { TallSheet } from './TallSheet';

type OverlayProps = {
  /** Whoever shops may go on with an address that can't be saved. */
  main?: boolean;
  closeModal: () => void;
};

/** Asks a customer without an address book how the order shall reach them. */
export function HowWouldYouLikeToShopOverlay({ main = false, closeModal }: OverlayProps) {
  const styles = overlayStyles(usePalette());
  const { run } = useOneAtATime();
  const { options, retry } = useShopOptions();
  const firstName = useFirstName();

  const choose = async (option: CmsSubComponent) => {
    if (await (isDelivery(option) ? pickDeliveryPlace(main) : pickStore())) closeModal();
  };

  return (
    <TallSheet
      label={appConstants.HowWouldYouLikeToShop}
      onClose={closeModal}
      sign={
        <Picture source={imageConstants.HalwenLogoSVG2} width={widthPx(166)} height={widthPx(19)} style={styles.logo} />
      }
    >
      <ScrollView contentContainerStyle={styles.content}>
        {!options || firstName === undefined ? (
          <>
            <TilePlaces count={1} width={widthPx(343)} height={heightPx(56)} />
            <TilePlaces count={2} width={widthPx(343)} height={heightPx(104)} />
          </>
        ) : (
          <>
            <Text
              role="heading"
              isTitle
              textBreakStrategy="balanced"
              style={styles.question}
            >{`${firstName}${appConstants.HowWouldYouShop}`}</Text>
            {options.map((option, index) => (
              <ShopOptionCard key={option.title ?? index} option={option} onPress={() => run(() => choose(option))} />
            ))}
            {options.length === 0 && (
              <TextLink role="button" onPress={retry}>
                {appConstants.Retry}
              </TextLink>
            )}
          </>
        )}
        <View style={styles.leave}>
          <TextLink role="button" onPress={closeModal}>
            {appConstants.JustBrowsing}
          </TextLink>
        </View>
      </ScrollView>
    </TallSheet>
  );
}

/** Undefined while it is read. */
function useFirstName() {
  const [name, setName] = useState<string>();
  useEffect(() => {
    Utility.getSecureValue(dBConstants.FirstName)
      .catch(TrackError)
      .then((stored) => setName((typeof stored === 'string' && stored.trim()) || 'User'));
  }, []);
  return name;
}

const overlayStyles = themed((palette) =>
  StyleSheet.create({
    content: { flexGrow: 1, paddingTop: heightPx(16), paddingHorizontal: widthPx(16), gap: heightPx(16) },
    question: { marginBottom: heightPx(8), ...typeScale.title, color: palette.PrimaryDarkColor },
    logo: { marginLeft: widthPx(-10) }, // the picture has air around it
    leave: { alignItems: 'center', paddingVertical: heightPx(8) },
  }),
);
