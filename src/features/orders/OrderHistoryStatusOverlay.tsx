import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { Mask } from '../../shell/widgets/Mask';
import { ModalWindow } from '../../shell/widgets/ModalWindow';
import { openSheet } from '../../shell/widgets/openSheet';
import { Picture } from '../../shell/widgets/Picture';
import { Pill } from '../../shell/widgets/Pill';
import { Text } from '../../shell/widgets/Text';
import { Touchable } from '../../shell/widgets/Touchable';
import type { ParcelProgress } from './orderRecords';
import { type ParcelStep, parcelState, parcelSteps } from './parcelSteps';
import { orderTexts } from './texts';

/** Of whatever isn't finished. */
export const underWay = '#669DCC';

type OrderHistoryStatusOverlayProps = {
  /** Tells one parcel from the next. */
  name: string;
  deliveryMethod?: string;
  deliveryHighLevelTracking?: ParcelProgress;
};

/** How far a parcel has come. A tap shows all its steps. */
export function OrderHistoryStatusOverlay({
  name,
  deliveryMethod,
  deliveryHighLevelTracking: progress,
}: OrderHistoryStatusOverlayProps) {
  const { Green900 } = usePalette();
  const state = parcelState(progress, deliveryMethod);
  const open = () =>
    openSheet<void>((close) => <ProgressCard steps={parcelSteps(progress, deliveryMethod)} onClose={close} />);
  return (
    <Touchable role="button" aria-label={`${state}, ${name}`} aria-haspopup="dialog" onPress={open} style={touch.area}>
      <Pill color={progress?.isDelivered ? Green900 : underWay}>{state}</Pill>
    </Touchable>
  );
}

function ProgressCard({ steps, onClose }: { steps: ParcelStep[]; onClose: () => void }) {
  const styles = cardStyles(usePalette());
  return (
    <ModalWindow label={orderTexts.EstimatedDelivery} onBack={onClose}>
      <Mask onPress={onClose} />
      <View style={styles.place}>
        <View style={styles.card}>
          <Touchable role="button" aria-label={appConstants.Close} onPress={onClose} style={styles.close}>
            <Picture source={imageConstants.Close} width={widthPx(24)} height={widthPx(24)} />
          </Touchable>
          <Text role="heading" isTitle style={styles.title}>
            {orderTexts.EstimatedDelivery}
          </Text>
          <View role="list" style={styles.steps}>
            {steps.map((step, place) => (
              <Fragment key={step.name}>
                {place > 0 && <View style={styles.bar} />}
                <Step {...step} />
              </Fragment>
            ))}
          </View>
        </View>
      </View>
    </ModalWindow>
  );
}

function Step({ name, picture, date, isReached }: ParcelStep) {
  const palette = usePalette();
  const styles = cardStyles(palette);
  return (
    <View role="listitem" aria-current={isReached ? 'step' : undefined} style={styles.step}>
      <Picture
        source={picture}
        width={widthPx(24)}
        height={widthPx(24)}
        color={isReached ? palette.Green900 : palette.Blue600}
      />
      <Text style={[styles.name, isReached && styles.reached]}>{name}</Text>
      <Text style={styles.date}>{date}</Text>
    </View>
  );
}

const touch = StyleSheet.create({ area: { minHeight: 44, marginVertical: -10, justifyContent: 'center' } });

const cardStyles = themed((palette) =>
  StyleSheet.create({
    place: { flex: 1, alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
    card: {
      width: widthPx(343),
      minHeight: heightPx(204),
      paddingTop: heightPx(8),
      paddingHorizontal: widthPx(8),
      paddingBottom: heightPx(24),
      borderRadius: 16,
      backgroundColor: palette.GrayWhite,
    },
    close: { width: 44, height: 44, alignSelf: 'flex-end', alignItems: 'center', justifyContent: 'center' },
    title: { ...typeScale.heading, textAlign: 'center', color: palette.PrimaryDarkColor },
    steps: { marginTop: heightPx(24), flexDirection: 'row' },
    step: { flex: 1, alignItems: 'center' },
    bar: {
      width: widthPx(10),
      height: 2,
      marginTop: widthPx(11),
      marginHorizontal: widthPx(-5),
      borderRadius: 1,
      backgroundColor: palette.Blue600,
    },
    name: { ...typeScale.small, marginTop: heightPx(8), textAlign: 'center', color: palette.Blue600 },
    reached: { fontFamily: 'Roboto-Bold', color: palette.PrimaryDarkColor },
    date: { ...typeScale.small, fontSize: typeScale.small.fontSize - 1, textAlign: 'center', color: palette.Gray400 },
  }),
);
