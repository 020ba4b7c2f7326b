/*
 * Lists the courier's events for one parcel, grouped by date, under a header with the order and
 * tracking numbers. The data arrives in the route's params. The page first works out the distinct
 * dates, then filters the events again for each date and hands them one by one to Event. Event
 * reads the status text for known words, and these decide its picture and whether it is filled
 * with colour. Both components take their styles from the same themed sheet at the foot.
 */
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { imageConstants, type PictureSource } from '../../core/imageConstants';
import { recordsIn } from '../../core/records';
import { themed, usePalette } from '../../shell/colorThemes';
import { Header } from '../../shell/header/Header';
import type { PageProps } from '../../shell/routes';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { PageScroll } from '../../shell/widgets/PageScroll';
import { Picture } from '../../shell/widgets/Picture';
import { readableOn } from '../../shell/widgets/readable';
import { Text } from '../../shell/widgets/Text';
import type { CourierEvent } from './orderRecords';
import { orderTexts } from './texts';

/** What the courier has said of a parcel, day by day. */
export function OrderTrackingPage({ route }: PageProps<'OrderTrackingPage'>) {
  // The params may be missing altogether, so an empty object stands in and the header then shows
  // its labels without numbers. The colour has no default here, because Event falls back to the
  // palette's green by itself.
  const { data, tracking = '', orderNumber = '', color } = route.params ?? {};
  const events = recordsIn(data);
  // A Set keeps the order of first appearance, so the dates follow the order of the records and
  // are not sorted. Events dated 2 May, 3 May, 2 May give two groups, with the third event under
  // the first heading. Events without a date share one group, whose key is the empty string.
  const days = [...new Set(events.map(({ statusDate }) => statusDate))];
  const styles = pageStyles(usePalette());
  return (
    <View style={styles.page}>
      <Header
        back
        color={styles.page.backgroundColor}
        headerCenterView={() => (
          <>
            <Text role="heading" isTitle style={styles.title}>
              {orderTexts.Order + orderNumber}
            </Text>
            <Text style={styles.tracking}>{`${appConstants.TrackingNum} ${tracking}`}</Text>
          </>
        )}
      />
      <PageScroll contentContainerStyle={styles.content}>
        {days.map((day) => (
          <View key={day ?? ''} style={styles.day}>
            <Text role="heading" style={styles.date}>
              {day}
            </Text>
            {events
              .filter(({ statusDate }) => statusDate === day)
              .map((event, place) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: a courier may say the same twice in a minute
                <Event key={place} event={event} color={color} />
              ))}
          </View>
        ))}
      </PageScroll>
    </View>
  );
}

/**
 * The order of the rows counts, because Event takes the first row with a matching word:
 * "Collected, received by client" gets the picture of the first row, not the second. The first row
 * is also compared by identity to decide on the fill, so another row put above it would take over
 * the colour. Words must be in lower case, as the status text is lowered before the search. The
 * pictures are functions, so that imageConstants is read when an event is drawn and not when the
 * module loads.
 */
const signs: [words: string[], picture: () => PictureSource][] = [
  [['collected', 'delivered'], () => imageConstants.TrackCollectedDelivered],
  [['received', 'out'], () => imageConstants.TrackReceivedOut],
  [['confirmed'], () => imageConstants.TrackConfirmed],
  [['ready for collection', 'ready for customer collection'], () => imageConstants.TrackReadyCollection],
  [['arrived'], () => imageConstants.TrackArrived],
];

/**
 * The empty defaults let the lowering and slicing below work on an event that lacks its text or
 * time; such an event simply shows blanks.
 */
function Event({ event: { statusText = '', statusTime = '' }, color }: { event: CourierEvent; color?: string }) {
  const palette = usePalette();
  const styles = pageStyles(palette);
  const text = statusText.toLowerCase();
  // The words are looked for anywhere in the text, so "Parcel delivered to reception" matches
  // "delivered". Without a match the sign is undefined and the dispatch picture is shown.
  const sign = signs.find(([words]) => words.some((word) => text.includes(word)));
  // Collected or delivered parcels alone get a filled ground, in the colour from the route or else
  // green. For other events ground, ink and filled are falsy, so the style arrays below skip them
  // and the grey of the sheet stays.
  const ground = sign === signs[0] ? (color ?? palette.Green900) : undefined;
  // The ink is chosen to be legible on the ground and colours the picture and the status text. The
  // time follows it too, except that an ink of exactly '#FFFFFF' turns into the palette's
  // PrimaryLight there.
  const ink = ground && readableOn(ground, palette);
  const filled = ground && { backgroundColor: ground };
  return (
    <View style={styles.event}>
      <View style={[styles.badge, filled]}>
        <Picture
          source={sign ? sign[1]() : imageConstants.TrackReadyDispatch}
          width={widthPx(16)}
          height={widthPx(16)}
          color={ink ?? palette.PrimaryDarkColor}
        />
      </View>
      <View style={[styles.box, filled]}>
        <Text style={[styles.time, ink && { color: ink === '#FFFFFF' ? palette.PrimaryLight : ink }]}>
          {shortTime(statusTime)}
        </Text>
        <Text style={[styles.text, ink && { color: ink }]}>{statusText}</Text>
      </View>
    </View>
  );
}

/** "10:35:00 AM" as "10:35am" */
const shortTime = (time: string) => time.slice(0, 5) + time.slice(9).toLowerCase();

/**
 * The content needs flexGrow to fill the height of the scroll; without it there would be no spare
 * room for flex-end to push a short list down. The badge is a circle because its radius of 16 is
 * half its side of 32, and all three go through widthPx so that they scale together.
 */
const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.GrayWhite },
    title: { ...typeScale.heading, textAlign: 'center', color: palette.PrimaryDarkColor },
    tracking: { ...typeScale.small, textAlign: 'center', color: palette.Gray700 },
    // A short story stands at the lower end, where the newest is.
    content: {
      flexGrow: 1,
      justifyContent: 'flex-end',
      paddingVertical: heightPx(24),
      paddingHorizontal: widthPx(16),
      gap: heightPx(24),
    },
    day: { gap: heightPx(12) },
    date: { ...typeScale.body, textAlign: 'center', color: palette.Blue600 },
    event: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: widthPx(12) },
    badge: {
      width: widthPx(32),
      height: widthPx(32),
      borderRadius: widthPx(16),
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: palette.Gray300,
    },
    box: {
      flex: 1,
      paddingVertical: heightPx(12),
      paddingHorizontal: widthPx(16),
      borderRadius: 8,
      backgroundColor: palette.Gray300,
    },
    time: { ...typeScale.small, color: palette.Blue600 },
    text: { ...typeScale.button, color: palette.PrimaryDarkColor },
  }),
);
