import { useEffect, useEffectEvent } from 'react';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { pageConstants } from '../../../core/pageConstants';
import { useBackKey } from '../../../platform/backKey';
import { usePalette } from '../../../shell/colorThemes';
import type { PageProps } from '../../../shell/routes';
import { widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { Picture } from '../../../shell/widgets/Picture';
import { Text } from '../../../shell/widgets/Text';
import { ScrollView, StyleSheet } from 'react-native';
import { heightPx } from '../../../shell/sizing';
import { themed } from '../../../shell/colorThemes';

const time = 1000;
const stay = () => true;

/** Says for a moment that the pharmacy has the order. */
export function MedicationOrderSubmittedPage({ route, navigation }: PageProps<'MedicationOrderSubmittedPage'>) {
  const styles = pageStyles(usePalette());
  useBackKey(stay);

  const goOn = useEffectEvent(() => navigation.replace(pageConstants.Processingmedication, route.params));
  useEffect(() => {
    const timer = setTimeout(() => goOn(), time);
    return () => clearTimeout(timer);
  }, []);

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Picture source={imageConstants.SuccessGreen} width={widthPx(128)} height={widthPx(128)} />
      <Text role="heading" isTitle textBreakStrategy="balanced" style={styles.title}>
        {appConstants.MedicationOrderSubmitted}
      </Text>
      <Text textBreakStrategy="balanced" style={styles.note}>
        {appConstants.PleaseNoteAnAgentMightCallYou}
      </Text>
    </ScrollView>
  );
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.GrayWhite },
    content: { flexGrow: 1, padding: widthPx(32), alignItems: 'center', justifyContent: 'center' },
    title: {
      maxWidth: widthPx(280),
      marginTop: heightPx(24),
      ...typeScale.title,
      textAlign: 'center',
      color: palette.PrimaryDarkColor,
    },
    note: { marginTop: heightPx(8), ...typeScale.lead, textAlign: 'center', color: palette.Gray800 },
  }),
);
