import type { ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { themed, usePalette } from '../../shell/colorThemes';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { Text } from '../../shell/widgets/Text';

type FormPageProps = {
  header: ReactNode;
  title: ReactNode;
  /** The line under the title. */
  note?: ReactNode;
  children: ReactNode;
  /** Keeps to the bottom of the screen, or follows the form where that is longer. */
  footer?: ReactNode;
  /** The ground behind the header. */
  color?: string;
  /** Of the column that holds the form. */
  width?: number;
};

/** The frame of the sign-in forms: a header and a white panel that scrolls, with everything in its middle. */
export function FormPage({ header, title, note, children, footer, color, width = widthPx(343) }: FormPageProps) {
  const { bottom } = useSafeAreaInsets();
  const styles = pageStyles(usePalette());
  return (
    <View style={[styles.page, !!color && { backgroundColor: color }]}>
      {header}
      <KeyboardAvoidingView behavior="padding" style={styles.panel}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <View style={[styles.form, { width, paddingBottom: heightPx(24) + (footer ? 0 : bottom) }]}>
            <Text role="heading" textBreakStrategy="balanced" style={styles.title}>
              {title}
            </Text>
            {note && <Text style={styles.note}>{note}</Text>}
            <View style={styles.fields}>{children}</View>
          </View>
          {footer}
        </ScrollView>
      </KeyboardAvoidingView>
    </View>
  );
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.PrimaryBG },
    panel: {
      flex: 1,
      overflow: 'hidden',
      borderTopLeftRadius: heightPx(16),
      borderTopRightRadius: heightPx(16),
      backgroundColor: palette.GrayWhite,
    },
    content: { flexGrow: 1, justifyContent: 'space-between' },
    form: { alignSelf: 'center', paddingTop: heightPx(32) },
    title: {
      ...typeScale.title,
      color: palette.PrimaryDarkColor,
    },
    note: {
      marginTop: heightPx(4),
      ...typeScale.lead,
      color: palette.Gray800,
    },
    fields: { marginTop: heightPx(26), alignItems: 'center' },
  }),
);
