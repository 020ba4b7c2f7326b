/*
 * Lays out a content record as a block: its description, a dotted list of services from its
 * subcomponents, and two buttons, one to the store finder and one to the clinics' booking page.
 * Title, description and services come from the record, while the button labels and the closing
 * line are constants of the app and stay the same whatever the editors write.
 */
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { useAppNavigation } from '../../../shell/routes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { Text } from '../../../shell/widgets/Text';
import { ContentBlock } from '../../content/ContentBlock';
import { type CmsComponentRecord, cmsSubComponents } from '../../content/contentPage';
import { openStoreFinder, openWebPage } from '../../pharmacy/help/webPages';

/** What the stores' clinics do for a baby, and the ways there. */
export function BabyClinicService({ data }: { data: CmsComponentRecord }) {
  // Both buttons need it, in different ways: openStoreFinder takes it directly, while openWebPage
  // returns a function that is then called with it.
  const navigation = useAppNavigation();
  const palette = usePalette();
  const styles = clinicStyles(palette);
  // The place in each key keeps equal codes apart: two services coded "x" become "x 0" and "x 1".
  return (
    <ContentBlock title={data.title}>
      <View style={styles.content}>
        {!!data.description && <Text style={styles.text}>{data.description}</Text>}
        <View style={styles.services}>
          {cmsSubComponents(data.subComponents).map(({ code, title }, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: editors may give two services one code
            <View key={`${code} ${place}`} style={styles.service}>
              <View style={styles.dot} />
              <Text style={[styles.text, styles.name]}>{title}</Text>
            </View>
          ))}
        </View>
        <CustomButton width="100%" picture={imageConstants.PinDropWhite} onPress={() => openStoreFinder(navigation)}>
          {appConstants.FindAClinic}
        </CustomButton>
        <CustomButton
          width="100%"
          picture={imageConstants.CallOutline}
          color={palette.GrayWhite}
          type="pharmacyWhite"
          onPress={() => openWebPage('clinicBooking')(navigation)}
        >
          {appConstants.Appointment}
        </CustomButton>
        <Text style={styles.numbers}>{appConstants.CustomerService}</Text>
      </View>
    </ContentBlock>
  );
}

/**
 * A square of 6 with a radius of 3 makes a round dot, and its top margin lowers it towards the
 * middle of the title's first line. flex: 1 on the name gives it the rest of the row, so a long
 * title wraps beside the dot and doesn't run past the edge.
 */
const clinicStyles = themed((palette) =>
  StyleSheet.create({
    content: { paddingHorizontal: widthPx(16), gap: heightPx(12) },
    text: { ...typeScale.body, color: palette.Gray800 },
    services: { marginBottom: heightPx(8), gap: heightPx(8) },
    service: { flexDirection: 'row', gap: widthPx(12) },
    dot: {
      width: 6,
      height: 6,
      marginTop: heightPx(7),
      borderRadius: 3,
      backgroundColor: palette.PrimaryColor,
    },
    name: { flex: 1 },
    numbers: { ...typeScale.small, textAlign: 'center', color: palette.Gray700 },
  }),
);
