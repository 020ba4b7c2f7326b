import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { appConstants } from '../../../core/appConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { Header } from '../../../shell/header/Header';
import { heightPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { useKeyboardShown } from '../../../shell/useKeyboardShown';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { Feedback } from '../../../shell/widgets/Feedback';
import { FormPage } from '../../../shell/widgets/FormPage';
import { Indicator } from '../../../shell/widgets/Indicator';
import { Text } from '../../../shell/widgets/Text';
import { SupportedBy } from '../SupportedBy';
import type { Capture } from './useCapture';

type CapturePageProps = {
  capture: Capture;
  /** The back end's unless said, as the note below it. */
  title?: string;
  note?: string;
  children: ReactNode;
  /** Checks the fields. Without it the page has no button: a tap on one of its rows goes on. */
  onContinue?: () => void;
  /** The button stands under the sign of the provider. */
  isSupported?: boolean;
};

/** The frame of the first step of a payment: its number. */
export function CapturePage({
  capture,
  title = capture.texts?.title,
  note = capture.texts?.newDescriptionTxt,
  children,
  onContinue,
  isSupported,
}: CapturePageProps) {
  const { GrayWhite, Red900 } = usePalette();
  const { bottom } = useSafeAreaInsets();
  const isKeyboardShown = useKeyboardShown();
  const styles = pageStyles(usePalette());
  const header = (
    <Header back color={GrayWhite}>
      <Indicator activeIndex={1} backgroundColor={GrayWhite} />
    </Header>
  );
  return (
    <>
      {capture.isOpening ? (
        <View style={styles.page}>{header}</View>
      ) : (
        <FormPage
          header={header}
          isStep
          title={title}
          note={note}
          footer={
            onContinue && (
              <View style={[styles.footer, { paddingBottom: heightPx(16) + (isKeyboardShown ? 0 : bottom) }]}>
                {isSupported && <SupportedBy />}
                <CustomButton onPress={onContinue}>{appConstants.Continue}</CustomButton>
              </View>
            )
          }
        >
          {children}
        </FormPage>
      )}
      <Feedback {...capture.feedback} bgColor={Red900} />
    </>
  );
}

/** The small line under the fields. */
export function FieldNote({ children }: { children?: string }) {
  const styles = pageStyles(usePalette());
  return !!children && <Text style={[styles.small, styles.fieldNote]}>{children}</Text>;
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.GrayWhite },
    footer: { alignItems: 'center', gap: heightPx(16) },
    small: { ...typeScale.small, color: palette.Gray700 },
    fieldNote: { alignSelf: 'stretch', marginTop: heightPx(8) },
  }),
);
