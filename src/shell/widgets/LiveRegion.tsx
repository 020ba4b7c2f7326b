import { useEffect, useRef } from 'react';
import { AccessibilityInfo, Platform, View, type ViewProps } from 'react-native';
import { themed, usePalette } from '../colorThemes';
import { heightPx, widthPx } from '../sizing';
import { typeScale } from '../typeScale';
import { Text } from './Text';

/** Speaks what has appeared, such as a message. Browsers do that by themselves for an alert or a status. */
export function useSpoken(text: string) {
  useEffect(() => {
    if (text) AccessibilityInfo.announceForAccessibility(text);
  }, [text]);
}

type LiveRegionProps = ViewProps & {
  /** What its content says, for iPhones: they know no such regions. */ text?: string;
};

/** Whoever can't see that something in it has changed hears it. A bare `Text` would do so in browsers only. */
export function LiveRegion({ text = '', ...view }: LiveRegionProps) {
  const heard = useRef(text); // what stands there from the start is no change
  useEffect(() => {
    if (heard.current === text) return;
    heard.current = text;
    if (text && Platform.OS === 'ios') AccessibilityInfo.announceForAccessibility(text);
  }, [text]);
  return <View {...view} aria-live="polite" />;
}

type FieldErrorProps = { children?: string | false; id?: string; maxWidth?: number };

/** What is wrong with the control above it. Draw it always: it keeps no place while there is nothing to say. */
export function FieldError({ children, id, maxWidth }: FieldErrorProps) {
  const { error } = errorStyles(usePalette());
  return (
    <LiveRegion id={id} text={children || ''}>
      {!!children && <Text style={[error, { maxWidth }]}>{children}</Text>}
    </LiveRegion>
  );
}

const errorStyles = themed((palette) => ({
  error: { marginTop: heightPx(4), paddingHorizontal: widthPx(2), ...typeScale.small, color: palette.Red900 },
}));
