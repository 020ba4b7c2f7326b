import { ScrollView, StyleSheet } from 'react-native';
import type { PictureSource } from '../../core/imageConstants';
import { themed, usePalette } from '../colorThemes';
import { heightPx, widthPx } from '../sizing';
import { typeScale } from '../typeScale';
import { CustomButton } from './CustomButton';
import { useSpoken } from './LiveRegion';
import { Picture } from './Picture';
import { Text } from './Text';

type PageNoticeProps = {
  /** "alert" for a failure. */
  role?: 'alert' | 'status';
  picture: PictureSource;
  title: string;
  note: string;
  /** The one way on; a page that has other ways does without. */
  action?: string;
  onPress?: () => void;
};

/** What a page says that has nothing else to show. */
export function PageNotice({ role = 'status', picture, title, note, action, onPress }: PageNoticeProps) {
  const styles = noticeStyles(usePalette());
  useSpoken(title);
  return (
    <ScrollView role={role} contentContainerStyle={styles.page}>
      <Picture source={picture} width={widthPx(212)} height={heightPx(172)} />
      <Text role="heading" isTitle textBreakStrategy="balanced" style={styles.title}>
        {title}
      </Text>
      <Text textBreakStrategy="balanced" style={styles.note}>
        {note}
      </Text>
      {action && (
        <CustomButton width={widthPx(200)} marginTop={heightPx(24)} onPress={onPress}>
          {action}
        </CustomButton>
      )}
    </ScrollView>
  );
}

const noticeStyles = themed((palette) =>
  StyleSheet.create({
    page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: widthPx(32) },
    title: {
      maxWidth: '100%',
      marginTop: heightPx(24),
      ...typeScale.name,
      textAlign: 'center',
      color: palette.PrimaryDarkColor,
    },
    note: {
      marginTop: heightPx(8),
      ...typeScale.lead,
      textAlign: 'center',
      color: palette.Gray800,
    },
  }),
);
