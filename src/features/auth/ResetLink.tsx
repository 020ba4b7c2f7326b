import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { pageConstants } from '../../core/pageConstants';
import { usePalette } from '../../shell/colorThemes';
import { useAppNavigation } from '../../shell/routes';
import { typeScale } from '../../shell/typeScale';
import { Text } from '../../shell/widgets/Text';
import { TextLink } from '../../shell/widgets/TextLink';

/** The way out for whoever has forgotten their password; `children` asks whether they have. */
export function ResetLink({ children }: { children: string }) {
  const navigation = useAppNavigation();
  const { Gray800 } = usePalette();
  return (
    <View style={styles.row}>
      <Text style={[styles.question, { color: Gray800 }]}>{`${children}\u00a0`}</Text>
      <TextLink
        onPress={() =>
          navigation.navigate(pageConstants.ResetPasswordNavigator, { screen: pageConstants.ResetPasswordPage })
        }
      >
        {appConstants.ResetItHere}
      </TextLink>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  question: { ...typeScale.body },
});
