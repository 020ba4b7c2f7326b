import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { appConstants } from '../../core/appConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { Avatar } from '../../shell/header/Avatar';
import { Header } from '../../shell/header/Header';
import type { PageProps } from '../../shell/routes';
import { heightPx, widthPx } from '../../shell/sizing';
import { CustomButton } from '../../shell/widgets/CustomButton';
import { Feedback } from '../../shell/widgets/Feedback';
import { accountTexts } from './texts';
import { useProfilePhoto } from './useProfilePhoto';

/** The customer's photo in full, to be changed or taken away. */
export function ProfilePicPage(props: PageProps<'ProfilePicPage'>) {
  const { photo, name, edit, feedback } = useProfilePhoto(props);
  const { bottom } = useSafeAreaInsets();
  const styles = pageStyles(usePalette());
  return (
    <View style={styles.page}>
      <Header back color={styles.page.backgroundColor}>
        {accountTexts.ProfilePhoto}
      </Header>
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: heightPx(24) + bottom }]}>
        <Avatar source={photo} name={name} size={330} />
        <CustomButton onPress={edit}>{photo ? appConstants.EditPhoto : appConstants.AddAPhoto}</CustomButton>
      </ScrollView>
      <Feedback {...feedback} />
    </View>
  );
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.GrayWhite },
    content: {
      flexGrow: 1,
      paddingTop: heightPx(24),
      paddingHorizontal: widthPx(16),
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: heightPx(24),
    },
  }),
);
