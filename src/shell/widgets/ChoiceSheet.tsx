import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../colorThemes';
import { heightPx } from '../sizing';
import { typeScale } from '../typeScale';
import { LeadingRow } from './LeadingRow';
import { PickerSheet } from './PickerSheet';
import { RadioRow } from './RadioRow';
import { Text } from './Text';

/** An option of a picker: a text, a record with a name or title, or a number under its label. */
export type PickerOption =
  string | { name?: string; title?: string; code?: string; linkUrl?: string } | { [label: string]: number };

export function labelOf(option: PickerOption): string {
  if (typeof option === 'string') return option;
  const { name, title } = option;
  return String(name ?? title ?? Object.keys(option)[0]);
}

const countOf = (option: PickerOption) => Object.values(option).find((value) => typeof value === 'number');

type ChoiceSheetProps = {
  heading?: string;
  options: PickerOption[];
  isChosen: (option: PickerOption) => boolean;
  /** Each row has a ring, filled on the chosen one. Otherwise only that one is marked. */
  hasRings?: boolean;
  onAnswer: (option?: PickerOption) => void;
  footer?: ReactNode;
};

/** One of several options, chosen with a tap. */
export function ChoiceSheet({ heading, options, isChosen, hasRings, onAnswer, footer }: ChoiceSheetProps) {
  const { Gray700 } = usePalette();
  return (
    <PickerSheet heading={heading} onClose={() => onAnswer()} footer={footer}>
      <View role="radiogroup" aria-label={heading} style={hasRings && styles.apart}>
        {options.map((option, place) => {
          const row = { name: labelOf(option), isChosen: isChosen(option), onPress: () => onAnswer(option) };
          if (hasRings) return <RadioRow key={row.name} {...row} />;
          const count = countOf(option);
          return (
            <LeadingRow key={row.name} {...row} isLast={place === options.length - 1}>
              {count !== undefined && <Text style={[typeScale.markedAmount, { color: Gray700 }]}>{count}</Text>}
            </LeadingRow>
          );
        })}
      </View>
    </PickerSheet>
  );
}

const styles = StyleSheet.create({ apart: { paddingTop: heightPx(8), gap: heightPx(8) } });
