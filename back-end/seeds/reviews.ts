/*
 * Gives each product a fixed pick of customer reviews and the rating that goes with it. The code
 * and the review count select a stretch of one shared list, and both exported functions use that
 * same stretch, so average and reviews agree unless the product brings its own rating.
 */
import { daysAgo, shopTime } from '../backEnd';
import type { Product } from './products';

// biome-ignore format: one review a line
const reviews: [rating: number, headline: string, comment: string, alias: string, days: number][] = [
  [5, 'My new favourite', 'I bought one to try and went back for three more. My sister has already taken one.', 'Nomsa', 6],
  [4, 'Does what it says', 'Good quality for the price. The packaging could be easier to open.', 'Gerhard', 13],
  [4, 'Would buy again', 'Arrived within three days, well packed. Just as lovely as in the store.', 'Fatima', 21],
  [5, 'Worth every cent', 'I have used this for years and nothing else comes close.', 'Aunty Val', 34],
  [3, 'Good, not great', 'Nice, but I had hoped that it would last a bit longer.', 'Keabetswe', 48],
  [5, 'Perfect gift', 'My mother called me just to say thank you. That never happens.', 'Ruan', 55],
  [4, 'Happy with it', 'Better than the one that I normally buy, and cheaper too.', 'Priya', 70],
];

/** Always the same for the same product. */
function chosenFor({ code, reviews: count = 0 }: Product) {
  // Code 700003 with 3 reviews starts at 700003 % 7 = 3 and takes entries 3, 4 and 5, rated 5, 3
  // and 5: a mean of 4.3. The code must be numeric, since NaN finds no entry.
  const first = code === '100002' ? 0 : Number(code) % reviews.length;
  // Wraps round at the end of the list, so dates are not in order, and a count above seven repeats
  // reviews.
  return Array.from({ length: count }, (_, i) => reviews[(first + i) % reviews.length]);
}

/** The mean rating; 0 when nobody has rated. */
export function ratingOf(product: Product): number {
  const chosen = chosenFor(product);
  // Dividing by 1 for an empty pick avoids 0 / 0, which is NaN.
  const mean = chosen.reduce((sum, [stars]) => sum + stars, 0) / (chosen.length || 1);
  // A rating of 0 on the product still counts, as ?? passes over only null and undefined.
  return product.rating ?? Math.round(mean * 10) / 10;
}

/** What customers say about a product. */
export function reviewsOf(product: Product) {
  const chosen = chosenFor(product);
  return {
    averageRating: ratingOf(product),
    numberOfReviews: chosen.length,
    reviews: chosen.map(([stars, headline, comment, alias, days]) => ({
      rating: stars,
      headline,
      comment,
      alias,
      date: shopTime(daysAgo(days)),
    })),
  };
}
