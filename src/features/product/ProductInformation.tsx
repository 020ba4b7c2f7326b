import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { heightPx, touchHeight, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { Picture } from '../../shell/widgets/Picture';
import { Text } from '../../shell/widgets/Text';
import { Touchable } from '../../shell/widgets/Touchable';
import type { PdpData } from './product';
import { Section } from './Section';

type Fact = readonly [heading: string, text: string | undefined];

/** What there is to read about a product. Its parts open one at a time. */
export function ProductInformation({ product }: { product: PdpData }) {
  const [open, setOpen] = useState('');
  const styles = partStyles(usePalette());

  const details: Fact[] = [
    [appConstants.Description, product.description],
    [appConstants.DetailedDescription, product.otherDescription],
    [appConstants.PackSize, product.packSize],
    [appConstants.QuantityInPack, product.qtyinPack],
    [appConstants.MarketingDescription, product.marketingDescription],
    [appConstants.Brand, product.brand],
  ];
  const usage: Fact[] = [
    [appConstants.UsageInstructions, product.usageInstructions],
    [appConstants.Warnings, product.warnings],
  ];
  const parts = [
    { title: appConstants.ProductDetail, isShown: details.some(([, text]) => text), facts: details },
    { title: appConstants.HowToUse, isShown: product.isUsageDataAvailable, facts: usage },
    {
      title: appConstants.Ingredients,
      isShown: product.isIngredientsDataAvailable,
      facts: [[appConstants.Ingredients, product.ingredients]] satisfies Fact[],
    },
  ];

  return (
    <Section heading={appConstants.ProductInformation}>
      {!!product.description && <Text style={styles.text}>{product.description}</Text>}
      {parts
        .filter(({ isShown }) => isShown)
        .map(({ title, facts }) => (
          <Part
            key={title}
            title={title}
            facts={facts}
            isOpen={open === title}
            onPress={() => setOpen(open === title ? '' : title)}
          />
        ))}
    </Section>
  );
}

type PartProps = { title: string; facts: readonly Fact[]; isOpen: boolean; onPress: () => void };

function Part({ title, facts, isOpen, onPress }: PartProps) {
  const styles = partStyles(usePalette());
  return (
    <View style={styles.part}>
      <Touchable role="button" aria-expanded={isOpen} onPress={onPress} style={styles.title}>
        <Text style={styles.titleText}>{title}</Text>
        <Picture
          source={isOpen ? imageConstants.ChevronUp : imageConstants.ChevronDown}
          width={widthPx(24)}
          height={widthPx(24)}
        />
      </Touchable>
      {isOpen && (
        <View style={styles.facts}>
          {facts.map(
            ([heading, text]) =>
              !!text && (
                <View key={heading} style={styles.fact}>
                  <Text style={styles.factHeading}>{heading}</Text>
                  <Text selectable style={styles.text}>
                    {text}
                  </Text>
                </View>
              ),
          )}
        </View>
      )}
    </View>
  );
}

const partStyles = themed((palette) =>
  StyleSheet.create({
    text: { ...typeScale.body, color: palette.Gray800 },
    part: { paddingHorizontal: widthPx(16), borderRadius: 8, backgroundColor: palette.Gray300 },
    title: {
      minHeight: touchHeight(heightPx(56)),
      paddingVertical: heightPx(12),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: widthPx(8),
    },
    titleText: { ...typeScale.button, flex: 1, color: palette.PrimaryDarkColor },
    facts: {
      paddingVertical: heightPx(16),
      gap: heightPx(16),
      borderTopWidth: 1,
      borderTopColor: palette.LineOnBG,
    },
    fact: { gap: heightPx(4) },
    factHeading: { ...typeScale.link, color: palette.PrimaryDarkColor },
  }),
);
