import { Pressable, StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { pageConstants } from '../../core/pageConstants';
import { themed, usePalette } from '../colorThemes';
import { useAppNavigation } from '../routes';
import { heightPx, widthPx } from '../sizing';
import { typeScale } from '../typeScale';
import { CheckBox } from './CheckBox';
import { Text } from './Text';

type TermsRowProps = {
  isAccepted: boolean;
  onToggle: () => void;
  /** Where the terms stand. */
  url: string;
};

/** Has the customer accept the terms, which open in the app. */
export function TermsRow({ isAccepted, onToggle, url }: TermsRowProps) {
  const navigation = useAppNavigation();
  const styles = termsStyles(usePalette());
  const openTerms = () =>
    navigation.navigate(pageConstants.WebviewNavigator, { screen: pageConstants.WebviewPage, params: { url } });
  return (
    <View style={styles.row}>
      <CheckBox
        aria-label={appConstants.IAccept + appConstants.TermsAndConditions}
        checked={isAccepted}
        handleCheckList={onToggle}
        style={styles.box}
      />
      <Pressable aria-hidden tabIndex={-1} onPress={onToggle} style={styles.touchArea}>
        <Text style={styles.text}>{appConstants.IAccept.trimEnd()}</Text>
      </Pressable>
      <Pressable role="link" onPress={openTerms} style={styles.touchArea}>
        <Text style={[styles.text, styles.link]}>{appConstants.TermsAndConditions}</Text>
      </Pressable>
    </View>
  );
}

const termsStyles = themed((palette) =>
  StyleSheet.create({
    row: { width: widthPx(327), marginTop: heightPx(8), flexDirection: 'row', alignItems: 'center' },
    box: { marginLeft: 0 },
    touchArea: { minHeight: 44, justifyContent: 'center', paddingRight: widthPx(4) },
    text: { ...typeScale.body, color: palette.Gray900 },
    link: { fontFamily: 'Roboto-Medium', textDecorationLine: 'underline', color: palette.PrimaryColor },
  }),
);
