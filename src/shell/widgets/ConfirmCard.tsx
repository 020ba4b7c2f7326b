import type { ReactNode } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { imageConstants, type PictureSource } from '../../core/imageConstants';
import { themed, usePalette } from '../colorThemes';
import { heightPx, touchHeight, widthPx } from '../sizing';
import { typeScale } from '../typeScale';
import { CustomButton } from './CustomButton';
import { openSheet } from './openSheet';
import { Picture } from './Picture';
import { SlidingWindow } from './SlidingWindow';
import { Text } from './Text';
import { Touchable } from './Touchable';

type ConfirmCardProps = {
  /** What the window is about, for screen readers; the title unless said. */
  label?: string;
  picture?: PictureSource;
  title: string;
  /** It can't be undone: the title is red. */
  isGrave?: boolean;
  text?: string;
  /** Stands between the text and the answers. */
  children?: ReactNode;
  yes: string;
  onYes: () => void;
  /** The second answer. Without it the card only tells: it has one button and no cross. */
  no?: string;
  /** What the second answer does; it closes the card unless said. */
  onNo?: () => void;
  /** The cross and the back key. */
  onClose: () => void;
  /** Stands below the answers, such as a link to what they mean. */
  more?: ReactNode;
  /** What is being done, for screen readers: shown in place of the answers, and the card stays until it is over. */
  busy?: string;
};

/** Asks before something is done. Draw it only while it is open. */
export function ConfirmCard({
  label,
  picture,
  title,
  isGrave,
  text,
  children,
  yes,
  onYes,
  no,
  onNo,
  onClose,
  more,
  busy,
}: ConfirmCardProps) {
  const palette = usePalette();
  const styles = cardStyles(palette);
  const close = () => {
    if (!busy) onClose();
  };

  return (
    <SlidingWindow label={label ?? title} onBack={close}>
      <ScrollView style={styles.backdrop} contentContainerStyle={styles.place}>
        <View style={[styles.card, !no && styles.telling]}>
          {no && (
            <Touchable role="button" aria-label={appConstants.Close} onPress={close} style={styles.close}>
              <Picture source={imageConstants.CloseBlack} width={widthPx(25)} height={widthPx(25)} />
            </Touchable>
          )}
          {picture && <Picture source={picture} width={widthPx(45)} height={widthPx(45)} style={styles.picture} />}
          <Text role="heading" isTitle style={[styles.title, isGrave && styles.grave]}>
            {title}
          </Text>
          {!!text && <Text style={styles.text}>{text}</Text>}
          {children}
          <View style={styles.answers}>
            {busy ? (
              <View accessible role="progressbar" aria-label={busy} style={no ? styles.busyWithTwo : styles.busy}>
                <ActivityIndicator size="large" color={palette.PrimaryColor} />
              </View>
            ) : (
              <>
                <CustomButton width={widthPx(230)} onPress={onYes}>
                  {yes}
                </CustomButton>
                {no && (
                  <Touchable role="button" onPress={onNo ?? onClose} style={styles.no}>
                    <Text style={styles.noText}>{no}</Text>
                  </Touchable>
                )}
                {more && <View style={styles.more}>{more}</View>}
              </>
            )}
          </View>
        </View>
      </ScrollView>
    </SlidingWindow>
  );
}

/** Asks a question that one press answers; undefined when it was closed without an answer. */
export const askYesNo = (question: Omit<ConfirmCardProps, 'onYes' | 'onNo' | 'onClose'>) =>
  openSheet<boolean>((answer) => (
    <ConfirmCard {...question} onYes={() => answer(true)} onNo={() => answer(false)} onClose={() => answer()} />
  ));

const buttonHeight = touchHeight(heightPx(52));

const cardStyles = themed((palette) =>
  StyleSheet.create({
    backdrop: { flex: 1, backgroundColor: 'rgba(0,0,0,0.5)' },
    place: { flexGrow: 1, paddingVertical: heightPx(24), alignItems: 'center', justifyContent: 'center' },
    card: {
      width: widthPx(327),
      padding: widthPx(16),
      borderRadius: heightPx(16),
      alignItems: 'center',
      backgroundColor: palette.GrayWhite,
    },
    telling: { paddingVertical: heightPx(28) },
    close: { minWidth: 44, minHeight: 44, alignSelf: 'flex-end', alignItems: 'flex-end' },
    picture: { marginBottom: heightPx(16) },
    title: { ...typeScale.name, textAlign: 'center', color: palette.PrimaryDarkColor },
    grave: { color: palette.Red900 },
    text: { marginTop: heightPx(8), ...typeScale.lead, textAlign: 'center', color: palette.Gray800 },
    answers: { marginTop: heightPx(24) },
    // As high as the answers that it stands for, so that the card keeps its size.
    busy: { height: buttonHeight, justifyContent: 'center' },
    busyWithTwo: { height: buttonHeight + heightPx(8) + 44, justifyContent: 'center' },
    no: { marginTop: heightPx(8), minHeight: 44, alignItems: 'center', justifyContent: 'center' },
    more: { alignItems: 'center' },
    noText: { ...typeScale.link, textAlign: 'center', color: palette.PrimaryColor },
  }),
);
