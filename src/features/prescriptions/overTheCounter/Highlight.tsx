import { usePalette } from '../../../shell/colorThemes';
import { typeScale } from '../../../shell/typeScale';
import { Text } from '../../../shell/widgets/Text';

type Marked = { [attribute: string]: { value?: string } | undefined };

type HighlightProps<Hit> = {
  /** The field to show. */
  attribute: keyof Hit & string;
  hit: Hit;
  /** Where the search says which parts of its fields match. */
  highlightProperty: keyof Hit & string;
};

/** A text of a search hit, with the parts that were sought on a grey ground. */
export function Highlight<Hit extends object>({ attribute, hit, highlightProperty }: HighlightProps<Hit>) {
  const { Gray500, PrimaryDarkColor } = usePalette();
  const marked = (hit[highlightProperty] as Marked | undefined)?.[attribute]?.value;
  const parts = (marked ?? `${hit[attribute] ?? ''}`).split(/<\/?em>/);
  return (
    <Text style={{ ...typeScale.body, color: PrimaryDarkColor }}>
      {parts.map((part, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a part is nothing but its place; every second one matches
        <Text key={index} style={index % 2 === 1 && { backgroundColor: Gray500 }}>
          {part}
        </Text>
      ))}
    </Text>
  );
}
