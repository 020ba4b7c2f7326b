import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { pageConstants } from '../../../core/pageConstants';
import type { PatientProfile } from '../../../core/patientRecords';
import { themed, usePalette } from '../../../shell/colorThemes';
import { useAppNavigation } from '../../../shell/routes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { Picture } from '../../../shell/widgets/Picture';
import { Strip } from '../../../shell/widgets/Strip';
import { Text } from '../../../shell/widgets/Text';
import { Touchable } from '../../../shell/widgets/Touchable';
import { Waiting } from '../../content/PageBlocks';
import { cardSize, RefillCard } from './RefillCard';
import type { Landing } from './usePharmacyLanding';

/** The family's medicines, or the way to the first prescription. Where neither can be had, there is nothing. */
export function MyPrescriptions({ landing }: { landing?: Landing }) {
  const navigation = useAppNavigation();
  const styles = sectionStyles(usePalette());
  if (landing && !landing.rows && !landing.isInvited) return null;

  const viewAll = () =>
    navigation.navigate(pageConstants.PharmacyNavigator, {
      screen: pageConstants.YourScriptsPage,
      params: { scriptData: landing?.scripts, isRepeatScript: true },
    });
  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <Text role="heading" style={styles.title}>
          {appConstants.MyPrescription}
        </Text>
        {landing?.rows && (
          <Touchable
            role="link"
            aria-label={`${appConstants.ViewAll.trim()}, ${appConstants.MyPrescription}`}
            onPress={viewAll}
            style={styles.viewAll}
          >
            <Text style={styles.link}>{appConstants.ViewAll.trim()}</Text>
            <Picture source={imageConstants.ChevronRight} width={widthPx(24)} height={widthPx(24)} />
          </Touchable>
        )}
      </View>
      <Content landing={landing} />
    </View>
  );
}

function Content({ landing }: { landing?: Landing }) {
  const styles = sectionStyles(usePalette());
  if (!landing) {
    return (
      <Waiting style={styles.waiting}>
        <Picture source={imageConstants.LoaderGif} {...cardSize} resizeMode="stretch" />
      </Waiting>
    );
  }
  if (!landing.rows) return <Invitation profile={landing.profile} />;
  return (
    <Strip gap={widthPx(8)}>
      {landing.rows.map((row) => (
        <RefillCard key={`${row._dependantIndex} ${row._scriptNumber} ${row._itemId} ${row._scriptLineNo}`} row={row} />
      ))}
    </Strip>
  );
}

function Invitation({ profile }: { profile?: PatientProfile }) {
  const navigation = useAppNavigation();
  const styles = sectionStyles(usePalette());
  const addScript = () =>
    navigation.navigate(pageConstants.PharmacyNavigator, {
      screen: pageConstants.OrderNewPrescription,
      params: { patientDetails: profile },
    });
  return (
    <View style={styles.invitation}>
      <View style={styles.words}>
        <Text style={styles.text}>{appConstants.PrescriptionsDescription}</Text>
        <CustomButton width={widthPx(168)} height={heightPx(44)} onPress={addScript}>
          {appConstants.AddANewScript}
        </CustomButton>
      </View>
      <Picture source={imageConstants.PrescriptionsImage} width={widthPx(104)} height={widthPx(104)} />
    </View>
  );
}

const sectionStyles = themed((palette) =>
  StyleSheet.create({
    section: { paddingVertical: heightPx(24), backgroundColor: palette.GrayWhite },
    heading: {
      marginBottom: heightPx(16),
      paddingHorizontal: widthPx(16),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
    },
    title: { ...typeScale.heading, letterSpacing: 0.1, color: palette.PrimaryDarkColor },
    viewAll: {
      minHeight: 44,
      marginVertical: -10,
      marginRight: widthPx(-6),
      paddingLeft: 12,
      flexDirection: 'row',
      alignItems: 'center',
    },
    link: { ...typeScale.link, color: palette.PrimaryColor },
    waiting: { alignItems: 'center', borderRadius: 8, overflow: 'hidden' },
    invitation: {
      minHeight: cardSize.height,
      marginHorizontal: widthPx(16),
      padding: widthPx(16),
      borderWidth: 1,
      borderStyle: 'dashed',
      borderColor: palette.Blue600,
      borderRadius: 8,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: widthPx(16),
    },
    words: { flex: 1, gap: heightPx(16) },
    text: { ...typeScale.body, color: palette.Gray800 },
  }),
);
