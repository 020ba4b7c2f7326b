import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { apiConstants } from '../../core/apiConstants';
import { appConstants } from '../../core/appConstants';
import { dBConstants } from '../../core/dBConstants';
import { imageConstants } from '../../core/imageConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { fontPx, heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { HalwenImageUri } from '../../shell/widgets/HalwenImageUri';
import { Picture } from '../../shell/widgets/Picture';
import { Text } from '../../shell/widgets/Text';
import { Touchable } from '../../shell/widgets/Touchable';
import { pictureAddress } from '../content/contentLinks';
import type { CmsPage } from '../content/contentPage';
import { DeliveryTimesModal } from './DeliveryTimesModal';
import { Waiting } from '../content/PageBlocks';
import { useContentPage } from '../content/useContentPage';

export type DeliveryCardProps = {
  /** Over-the-counter medicine: only handed out at a pharmacy. */
  otcFlag?: boolean;
  stockLevelStatus?: string;
  /** When the product would arrive. */
  eTAText?: string;
  /** Asks for a notice when the product is back in stock. */
  handleNotifyMe?: () => void;
  /** How long each way of delivery takes. */
  deliveryTimesData?: Partial<CmsPage>;
};

/** Whether a product is in stock, when it would arrive and the ways in which customers can get it. */
export function DeliveryCard({ deliveryTimesData, ...stock }: DeliveryCardProps) {
  const { otcFlag, stockLevelStatus } = stock;
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const styles = cardStyles(usePalette());

  return (
    <View style={styles.card}>
      {(!otcFlag || stockLevelStatus?.toLowerCase() === 'instock') && (
        <StockBox {...stock} openTimes={() => setIsSheetOpen(true)} />
      )}
      {otcFlag ? (
        <>
          <DeliveryRow
            icon={<Picture source={imageConstants.Collection} width={widthPx(24)} height={widthPx(24)} />}
            title={appConstants.PharmacyCollection}
            description={appConstants.PharmacyCollectionDescription}
          />
          <DeliveryRow
            icon={<Picture source={imageConstants.Dispensed} width={widthPx(24)} height={widthPx(24)} />}
            title={appConstants.DispensedByPharmacist}
            description={appConstants.DispensedByPharmacistDescription}
          />
        </>
      ) : (
        <DeliveryOptions />
      )}
      <DeliveryTimesModal
        deliveryTimesData={deliveryTimesData}
        modalVisible={isSheetOpen}
        closeModal={() => setIsSheetOpen(false)}
      />
    </View>
  );
}

/** The ways of delivery that the shop offers at present; two, as a rule, so that many places are kept for them. */
function DeliveryOptions() {
  const { page } = useContentPage(apiConstants.PdpDeliveryTypeUrl, dBConstants.PdpDeliveryTypeUrl);
  const styles = cardStyles(usePalette());
  if (!page) {
    return (
      <Waiting>
        {['first', 'second'].map((place) => (
          <View key={place} style={styles.row}>
            <Picture source={imageConstants.LoaderGif} width={widthPx(24)} height={widthPx(24)} resizeMode="stretch" />
            <Picture source={imageConstants.LoaderGif} width={widthPx(268)} height={rowHeight} resizeMode="stretch" />
          </View>
        ))}
      </Waiting>
    );
  }
  return page.components
    ?.filter(({ visible }) => visible)
    .map(({ code, title, description, logo }, place) => (
      <DeliveryRow
        key={code ?? place}
        icon={<HalwenImageUri source={pictureAddress(logo)} width={widthPx(24)} height={widthPx(24)} />}
        title={title}
        description={description}
      />
    ));
}

type StockBoxProps = Omit<DeliveryCardProps, 'deliveryTimesData'> & { openTimes: () => void };

function StockBox({ otcFlag, stockLevelStatus, eTAText, handleNotifyMe, openTimes }: StockBoxProps) {
  const styles = cardStyles(usePalette());
  return (
    <View style={styles.stock}>
      <Text role="heading" style={styles.level}>
        {levelText(stockLevelStatus)}
      </Text>
      {otcFlag ? null : stockLevelStatus?.toLowerCase() === 'outofstock' ? (
        <Touchable role="button" hitSlop={14} onPress={handleNotifyMe} style={styles.estimate}>
          <Text style={styles.notify}>{appConstants.NotifyMeText}</Text>
        </Touchable>
      ) : (
        <Touchable
          role="button"
          aria-label={[eTAText, appConstants.ViewDeliveryTimes].filter(Boolean).join(', ')}
          hitSlop={10}
          onPress={openTimes}
          style={styles.estimate}
        >
          <Text style={styles.arrival}>{eTAText}</Text>
          <Picture source={imageConstants.QuestionMarkCircleDark} width={widthPx(24)} height={widthPx(24)} />
        </Touchable>
      )}
    </View>
  );
}

function levelText(status: string | undefined) {
  if (status === appConstants.InStockCheck) return appConstants.InStock;
  return status === 'lowStock' ? appConstants.LowStock : appConstants.OutOfStock;
}

type DeliveryRowProps = { icon: ReactNode; title?: string; description?: string };

function DeliveryRow({ icon, title, description }: DeliveryRowProps) {
  const styles = cardStyles(usePalette());
  return (
    <View style={styles.row}>
      {icon}
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.description}>{description}</Text>
      </View>
    </View>
  );
}

/** A title and one line under it. */
const rowHeight = fontPx(38) + 2 * heightPx(4);

const cardStyles = themed((palette) => {
  const small = { ...typeScale.small, color: palette.Gray800 };
  return StyleSheet.create({
    card: {
      marginTop: heightPx(8),
      paddingVertical: heightPx(24),
      alignItems: 'center',
      borderRadius: widthPx(8),
      backgroundColor: palette.GrayWhite,
    },
    stock: {
      width: widthPx(343),
      marginBottom: heightPx(8),
      padding: widthPx(16),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: widthPx(16),
      borderRadius: widthPx(8),
      backgroundColor: palette.Gray300,
    },
    level: {
      flexShrink: 0,
      fontFamily: 'ITCAvantGardeStd-Demi',
      fontSize: fontPx(16),
      lineHeight: fontPx(24),
      color: palette.Gray900,
    },
    estimate: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: widthPx(8) },
    arrival: { ...small, flexShrink: 1 },
    notify: { ...small, color: palette.PrimaryColor, textDecorationLine: 'underline' },
    row: { width: widthPx(343), marginTop: heightPx(16), flexDirection: 'row', gap: widthPx(16) },
    texts: { width: widthPx(268) },
    title: {
      fontFamily: 'Roboto-Medium',
      fontSize: fontPx(16),
      lineHeight: fontPx(22),
      color: palette.PrimaryDarkColor,
    },
    description: { ...small, marginVertical: heightPx(4) },
  });
});
