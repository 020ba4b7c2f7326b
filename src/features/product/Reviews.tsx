import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { pageConstants } from '../../core/pageConstants';
import { recordsIn } from '../../core/records';
import { ratingText } from '../../core/tileProduct';
import { MonthData } from '../../platform/MonthData';
import { themed, usePalette } from '../../shell/colorThemes';
import { useAppNavigation } from '../../shell/routes';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { useOneAtATime } from '../../shell/useOneAtATime';
import { CustomButton } from '../../shell/widgets/CustomButton';
import { requireSignIn } from '../../shell/widgets/requireSignIn';
import { Stars } from '../../shell/widgets/Stars';
import { Text } from '../../shell/widgets/Text';
import type { PdpData, Review } from './product';
import { Section } from './Section';

const firstReviews = 2;

/** What customers say about a product, and the way to say something too. */
export function Reviews({ product }: { product: PdpData }) {
  const { code, averageRating, numberOfReviews = 0 } = product;
  const navigation = useAppNavigation();
  const [showsAll, setShowsAll] = useState(false);
  const palette = usePalette();
  const styles = reviewStyles(palette);
  // The one filled button of the page is the way into the cart.
  const look = { type: 'pharmacyWhite', color: palette.GrayWhite, styles: styles.half } as const;
  const reviews = recordsIn(product.reviews);

  const { run } = useOneAtATime();
  const write = () =>
    run(async () => {
      if (!(await requireSignIn())) return;
      navigation.navigate(pageConstants.ShoppingNavigator, { screen: pageConstants.ReviewPage, params: { sku: code } });
    });

  return (
    <Section heading={appConstants.Reviews}>
      <View style={styles.row}>
        {!!averageRating && (
          <Figure value={ratingText(averageRating)}>
            <Stars rating={averageRating} />
          </Figure>
        )}
        <Figure value={numberOfReviews}>
          <Text style={styles.figureName}>{appConstants.Reviews}</Text>
        </Figure>
      </View>
      {reviews.slice(0, showsAll ? undefined : firstReviews).map((review, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a review has no name of its own
        <ReviewText key={place} {...review} />
      ))}
      <View style={styles.row}>
        {!showsAll && reviews.length > firstReviews && (
          <CustomButton {...look} onPress={() => setShowsAll(true)}>
            {appConstants.ViewAllReviews}
          </CustomButton>
        )}
        <CustomButton {...look} onPress={write}>
          {appConstants.WriteAReview}
        </CustomButton>
      </View>
    </Section>
  );
}

function Figure({ value, children }: { value: number | string; children: ReactNode }) {
  const styles = reviewStyles(usePalette());
  return (
    <View style={styles.figure}>
      <Text style={styles.figureValue}>{value}</Text>
      {children}
    </View>
  );
}

function ReviewText({ rating = 0, headline, comment, alias, date }: Review) {
  const styles = reviewStyles(usePalette());
  return (
    <View style={styles.review}>
      <Stars rating={rating} />
      {!!headline && <Text style={styles.headline}>{headline}</Text>}
      {!!comment && <Text style={styles.comment}>{comment}</Text>}
      <Text style={styles.author}>{[alias, dayOf(date)].filter(Boolean).join('. ')}</Text>
    </View>
  );
}

/** "05 March 2023" */
function dayOf(date = '') {
  const [, year, month, day] = /^(\d{4})-(\d\d)-(\d\d)/.exec(date) ?? [];
  return day && `${day} ${MonthData[Number(month) - 1]} ${year}`;
}

const reviewStyles = themed((palette) =>
  StyleSheet.create({
    row: { flexDirection: 'row', gap: widthPx(8) },
    figure: {
      flex: 1,
      minHeight: heightPx(88),
      padding: widthPx(12),
      borderRadius: 8,
      alignItems: 'center',
      justifyContent: 'center',
      gap: heightPx(4),
      backgroundColor: palette.Gray300,
    },
    figureValue: { ...typeScale.total, color: palette.PrimaryDarkColor },
    figureName: { ...typeScale.small, color: palette.Gray800 },
    review: { paddingVertical: heightPx(12), gap: heightPx(4), borderBottomWidth: 1, borderBottomColor: palette.Line },
    headline: { ...typeScale.button, marginTop: heightPx(4), color: palette.PrimaryDarkColor },
    comment: { ...typeScale.body, color: palette.Gray800 },
    author: { ...typeScale.small, color: palette.Gray700 },
    half: { flex: 1, width: undefined, marginTop: heightPx(4) },
  }),
);
