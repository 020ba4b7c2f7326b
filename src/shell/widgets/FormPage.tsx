import type { ReactNode } from 'react';
import {
  KeyboardAvoidingView,
  Platform,
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { themed, usePalette } from '../colorThemes';
import { useFieldScroller } from '../forms/bringIntoView';
import { Header } from '../header/Header';
import { heightPx, widthPx } from '../sizing';
import { typeScale } from '../typeScale';
import { useMessageRoom } from './keptClear';
import { Text } from './Text';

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
  /** One step of a payment: all white, with few fields, so that there is room for the footer above the keyboard. */
  isStep?: boolean;
};

/** The frame of a short form: a header and a white panel that scrolls, with everything in its middle. */
export function FormPage({
  header,
  title,
  note,
  children,
  footer,
  color,
  width = widthPx(343),
  isStep,
}: FormPageProps) {
  const { bottom } = useSafeAreaInsets();
  const palette = usePalette();
  const styles = pageStyles(palette);
  const ground = isStep ? palette.GrayWhite : (color ?? palette.PrimaryBG);
  const hasEdge = ground !== palette.GrayWhite;
  const room = { width, paddingBottom: heightPx(24) + (footer ? 0 : bottom) };
  return (
    <View style={[styles.page, { backgroundColor: ground }]}>
      {header}
      <FormScroll style={styles.panel} raisesAll={isStep}>
        <View style={[styles.form, hasEdge && styles.underEdge, room]}>
          <Title note={note} noteStyle={isStep && styles.stepNote}>
            {title}
          </Title>
          <View style={styles.fields}>{children}</View>
        </View>
        {footer}
      </FormScroll>
    </View>
  );
}

type LongFormPageProps = Pick<FormPageProps, 'note' | 'children'> & {
  /** Without it, only the way back. */
  header?: ReactNode;
  title?: ReactNode;
  /** Of a form that is divided by tabs, the one that shows: each begins at its top. */
  tab?: string;
};

/**
 * The frame of a form that goes on for several screens, all white. Its first fields stand under the title, those of
 * every other subject in a `FormPanel`.
 */
export function LongFormPage({ header, title, note, tab, children }: LongFormPageProps) {
  const { bottom } = useSafeAreaInsets();
  const room = useMessageRoom();
  const palette = usePalette();
  const styles = pageStyles(palette);
  return (
    <View style={[styles.page, styles.white]}>
      {header ?? (
        <Header back color={palette.GrayWhite}>
          {' '}
        </Header>
      )}
      <FormScroll key={tab}>
        <View
          style={[
            styles.subject,
            tab ? styles.underTabs : styles.firstSubject,
            { paddingBottom: heightPx(24) + bottom + room },
          ]}
        >
          {title && (
            <View style={styles.longTitle}>
              <Title note={note}>{title}</Title>
            </View>
          )}
          {children}
        </View>
      </FormScroll>
    </View>
  );
}

/** The fields of one subject in a long form. */
export function FormPanel({ children }: { children: ReactNode }) {
  const styles = pageStyles(usePalette());
  return <View style={[styles.subject, styles.nextSubject]}>{children}</View>;
}

type FormScrollProps = {
  style?: StyleProp<ViewStyle>;
  /** What stands at the bottom of the screen moves above the keyboard, too. */
  raisesAll?: boolean;
  children: ReactNode;
};

/** Scrolls a form, and keeps the field that is typed in above the keyboard. */
function FormScroll({ style, raisesAll = Platform.OS === 'android', children }: FormScrollProps) {
  const scrollView = useFieldScroller();
  return (
    // iPhones leave room for the keyboard in the scroll view itself, which also brings the field up.
    <KeyboardAvoidingView enabled={raisesAll} behavior="padding" style={[layout.fill, style]}>
      <ScrollView
        ref={scrollView}
        automaticallyAdjustKeyboardInsets={!raisesAll}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={layout.content}
      >
        {children}
      </ScrollView>
    </KeyboardAvoidingView>
  );
}

type TitleProps = { note?: ReactNode; noteStyle?: StyleProp<TextStyle>; children: ReactNode };

function Title({ note, noteStyle, children }: TitleProps) {
  const styles = pageStyles(usePalette());
  return (
    <>
      <Text role="heading" isTitle textBreakStrategy="balanced" style={styles.title}>
        {children}
      </Text>
      {note && <Text style={[styles.note, noteStyle]}>{note}</Text>}
    </>
  );
}

const layout = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1, justifyContent: 'space-between' },
});

const edge = widthPx(16);
const betweenFields = heightPx(14); // 20 with the room that each field keeps for its label

const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.PrimaryBG },
    white: { backgroundColor: palette.GrayWhite },
    panel: {
      overflow: 'hidden',
      borderTopLeftRadius: heightPx(16),
      borderTopRightRadius: heightPx(16),
      backgroundColor: palette.GrayWhite,
    },
    form: { alignSelf: 'center', paddingTop: heightPx(8) },
    underEdge: { paddingTop: heightPx(32) }, // of the panel, which shows on another ground
    stepNote: typeScale.body,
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
    subject: { paddingHorizontal: edge, gap: betweenFields },
    firstSubject: { paddingTop: heightPx(8) },
    underTabs: { paddingTop: heightPx(22) },
    nextSubject: {
      marginTop: heightPx(24) - betweenFields,
      marginHorizontal: -edge,
      paddingTop: heightPx(24),
      borderTopWidth: heightPx(8),
      borderTopColor: palette.PrimaryBG,
    },
    longTitle: { marginBottom: heightPx(6) },
  }),
);
