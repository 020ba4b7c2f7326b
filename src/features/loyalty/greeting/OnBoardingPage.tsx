import { StyleSheet, View } from 'react-native';
import { usePalette } from '../../../shell/colorThemes';
import type { PageProps } from '../../../shell/routes';
import { OnBoardingStructure } from './OnBoardingStructure';

/** The greeting's frame as a page of its own, which nothing leads to; its cross goes back. */
export const OnBoardingPage = ({ navigation }: PageProps<'OnBoardingStructure'>) => (
  <View style={[styles.page, { backgroundColor: usePalette().PrimaryBG }]}>
    <OnBoardingStructure close={navigation.goBack} />
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1 } });
