/*
 * Shows the shop's advice on returning products, plus a separate button that calls the contact
 * centre. The advice comes from a content page, from which two components are picked by their
 * codes: one becomes a link to the policy, the other a message with an optional logo. Each part is
 * drawn only when its component was found, so the heading stands alone until the content is there.
 */
import { StyleSheet, View } from 'react-native';
import { apiConstants } from '../../core/apiConstants';
import { appConstants } from '../../core/appConstants';
import { dBConstants } from '../../core/dBConstants';
import { pageConstants } from '../../core/pageConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { useAppNavigation } from '../../shell/routes';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { CustomButton } from '../../shell/widgets/CustomButton';
import { HalwenImageUri } from '../../shell/widgets/HalwenImageUri';
import { Text } from '../../shell/widgets/Text';
import { Touchable } from '../../shell/widgets/Touchable';
import { pictureAddress } from '../content/contentLinks';
import { useContentPage } from '../content/useContentPage';
import { call } from '../location/storeFacts';
import { Heading } from './OrderParts';

/** How products are brought back. */
export function ReturnOptions() {
  // The page can be undefined, which is why partOf reads it with optional chaining and both parts
  // below may be undefined as well.
  const { page } = useContentPage(apiConstants.ShopReturnOptions, dBConstants.ShopReturnOptions);
  const navigation = useAppNavigation();
  const styles = optionStyles(usePalette());
  const partOf = (code: string) => page?.components?.find((component) => component.code === code);
  // The policy's description has the first occurrence of the ReturnsPolicy text taken out, and
  // linkName is put after it underlined. That way the name of the policy is not read twice when
  // the description already holds it. If the text does not occur, the description stays whole.
  const policy = partOf('order-return-options-header');
  const message = partOf('order-return-options-message');

  // Opens the policy in the web view, which sits in a navigator of its own, hence the nested
  // screen and params. The handler is attached only where policy exists; the fallback address
  // covers a component that came without a link.
  const openPolicy = () =>
    navigation.navigate(pageConstants.WebviewNavigator, {
      screen: pageConstants.WebviewPage,
      params: { url: policy?.linkUrl ?? '' },
    });
  return (
    <View style={styles.section}>
      <Heading>{appConstants.ReturnOptions}</Heading>
      {policy && (
        <Touchable role="link" onPress={openPolicy} style={styles.link}>
          <Text style={styles.text}>
            {policy.description?.replace(appConstants.ReturnsPolicy, '')}
            <Text style={styles.linkName}>{policy.linkName}</Text>
          </Text>
        </Touchable>
      )}
      {message && (
        <View style={styles.message}>
          {!!message.logo && (
            <HalwenImageUri source={pictureAddress(message.logo)} width={widthPx(24)} height={widthPx(24)} />
          )}
          <Text style={[styles.text, styles.rest]}>{message.description}</Text>
        </View>
      )}
    </View>
  );
}

/**
 * Stands apart from ReturnOptions so that a page can place it by itself. The number is read when
 * the button is pressed, not when it is drawn.
 */
export const CallCentreButton = () => (
  <CustomButton marginTop={heightPx(12)} onPress={() => call(appConstants.CallCenterContact)}>
    {appConstants.ContactCenter}
  </CustomButton>
);

/**
 * The message is a row in which rest gives the text the width left beside the logo, so that long
 * text wraps instead of running out of the section. The link has a minimum height, so it stays
 * easy to press even with one short line.
 */
const optionStyles = themed((palette) =>
  StyleSheet.create({
    section: { marginTop: heightPx(8), paddingTop: heightPx(20), borderTopWidth: 1, borderTopColor: palette.Line },
    link: { minHeight: 44, paddingVertical: heightPx(8), justifyContent: 'center' },
    text: { ...typeScale.body, color: palette.Gray800 },
    linkName: { textDecorationLine: 'underline', color: palette.Gray700 },
    message: { flexDirection: 'row', alignItems: 'center', gap: widthPx(12) },
    rest: { flex: 1 },
  }),
);
