import type { Ref } from 'react';
import { type GestureResponderEvent, Pressable, StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { themed, usePalette } from '../colorThemes';
import { fontPx, heightPx, touchHeight, widthPx } from '../sizing';
import { typeScale } from '../typeScale';
import { FieldError } from './LiveRegion';
import { Picture } from './Picture';
import { pressedBySpace } from './press';
import { Text } from './Text';
import { Touchable } from './Touchable';

type YesNoProps = {
  question: string;
  /** Missing until the customer has answered. */
  value?: boolean;
  onChange: (isYes: boolean) => void;
  /** "login": 327 wide under a small question, else 343 under a heading. */
  type?: 'login';
  hasError?: boolean;
  errorMessage?: string;
  /** Explains what is asked: draws a question mark behind the question. */
  onHelp?: (event: GestureResponderEvent) => void;
  ref?: Ref<View>;
};

/** A question with two answers side by side. */
export function YesNo({ question, value, onChange, type, hasError, errorMessage, onHelp, ref }: YesNoProps) {
  const styles = answerStyles(usePalette());
  const isLogin = type === 'login';

  const answer = (label: string, isYes: boolean) => {
    const isChosen = value === isYes;
    const choose = () => onChange(isYes);
    return (
      <Pressable
        role="radio"
        aria-checked={isChosen}
        onPress={choose}
        {...pressedBySpace(choose)}
        style={({ pressed }) => [
          styles.answer,
          isLogin && styles.loginAnswer,
          hasError && styles.wrong,
          isChosen && styles.chosen,
          pressed && styles.pressed,
        ]}
      >
        <Text style={[styles.label, isLogin && styles.loginLabel, isChosen && styles.chosenLabel]}>{label}</Text>
      </Pressable>
    );
  };

  return (
    <View ref={ref} role="radiogroup" aria-label={question} style={{ width: widthPx(isLogin ? 327 : 343) }}>
      <View style={styles.asked}>
        <Text style={isLogin ? styles.loginQuestion : styles.question}>{question}</Text>
        {onHelp && (
          <Touchable role="button" aria-label={appConstants.Help} hitSlop={10} onPress={onHelp}>
            <Picture source={imageConstants.QuestionMarkCircleDark} width={widthPx(24)} height={widthPx(24)} />
          </Touchable>
        )}
      </View>
      <View style={[styles.answers, isLogin && styles.loginAnswers]}>
        {answer(appConstants.Yes, true)}
        {answer(appConstants.No, false)}
      </View>
      <FieldError>{hasError && errorMessage}</FieldError>
    </View>
  );
}

const answerStyles = themed((palette) =>
  StyleSheet.create({
    asked: { flexDirection: 'row', gap: widthPx(12) },
    question: { ...typeScale.heading, flexShrink: 1, color: palette.PrimaryDarkColor },
    loginQuestion: { ...typeScale.link, flexShrink: 1, color: palette.Gray800 },
    answers: { marginTop: heightPx(16), flexDirection: 'row', gap: widthPx(12) },
    loginAnswers: { marginTop: heightPx(8), gap: widthPx(16) },
    answer: {
      flex: 1,
      height: touchHeight(heightPx(52)),
      borderWidth: 1,
      borderRadius: heightPx(8),
      borderColor: palette.PrimaryLighterColor,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: palette.GrayShadowBackgroundColor,
    },
    loginAnswer: { borderRadius: 4 },
    wrong: { borderColor: palette.Red900 },
    chosen: { borderColor: palette.PrimaryColor, backgroundColor: palette.PrimaryColor },
    pressed: { opacity: 0.6 },
    label: { ...typeScale.button, color: palette.PrimaryDarkColor },
    loginLabel: { fontFamily: 'Roboto-Regular', fontSize: fontPx(16), color: palette.Gray900 },
    chosenLabel: { fontFamily: 'Roboto-Bold', color: palette.GrayShadowBackgroundColor },
  }),
);
