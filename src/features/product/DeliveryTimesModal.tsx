import { ScrollView, StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { fontPx, heightPx, widthPx } from '../../shell/sizing';
import { HalwenImageUri } from '../../shell/widgets/HalwenImageUri';
import { OverlaySheet } from '../../shell/widgets/OverlaySheet';
import { Text } from '../../shell/widgets/Text';
import { pictureAddress } from '../content/contentLinks';
import { type CmsComponent, type CmsPage, type CmsSubComponent, cmsSubComponents } from '../content/contentPage';

type DeliveryTimesModalProps = {
  deliveryTimesData?: Partial<CmsPage>;
  modalVisible: boolean;
  closeModal: () => void;
};

/** A sheet with a table for each way of delivery: how long it takes to where. */
export function DeliveryTimesModal({ deliveryTimesData, modalVisible, closeModal }: DeliveryTimesModalProps) {
  const styles = sheetStyles(usePalette());
  return (
    <OverlaySheet
      heading={deliveryTimesData?.name || appConstants.DeliveryTimes}
      modalVisible={modalVisible}
      closeModal={closeModal}
    >
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.tables}>
        {deliveryTimesData?.components?.map((method, place) => (
          <DeliveryTable key={method.code ?? place} method={method} />
        ))}
      </ScrollView>
    </OverlaySheet>
  );
}

const isHeader = ({ title }: CmsSubComponent) => title?.toLowerCase() === 'destination';

function DeliveryTable({ method }: { method: CmsComponent }) {
  const styles = sheetStyles(usePalette());
  const entries = cmsSubComponents(method.subComponents);
  // The editors may have put the header anywhere.
  const [header, ...rows] = [...entries.filter(isHeader), ...entries.filter((entry) => !isHeader(entry))];

  return (
    <View style={styles.table}>
      <View style={styles.method}>
        <View>
          <Text role="heading" style={styles.title}>
            {method.title}
          </Text>
          <Text style={styles.description}>{method.description}</Text>
        </View>
        <View style={styles.badge}>
          <HalwenImageUri source={pictureAddress(method.logo)} width={widthPx(24)} height={widthPx(24)} />
        </View>
      </View>
      {header && (
        <View style={styles.header}>
          <Text style={styles.headerText}>{header.title}</Text>
          <Text style={[styles.headerText, styles.time]}>{header.description}</Text>
        </View>
      )}
      {rows.map(({ code, title, description }, place) => (
        <View key={code ?? place} style={[styles.row, place < rows.length - 1 && styles.divided]}>
          <Text style={styles.destination}>{title}</Text>
          <Text style={[styles.text, styles.time]}>{description}</Text>
        </View>
      ))}
    </View>
  );
}

const sheetStyles = themed((palette) => {
  const text = { fontSize: fontPx(12), lineHeight: fontPx(16), color: palette.Gray800 };
  const line = {
    width: widthPx(343),
    paddingHorizontal: widthPx(12),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  } as const;
  return StyleSheet.create({
    tables: { paddingBottom: heightPx(120) },
    table: { paddingTop: heightPx(24), paddingBottom: heightPx(16) },
    method: { ...line },
    title: {
      width: widthPx(271),
      fontFamily: 'Roboto-Medium',
      fontSize: fontPx(16),
      lineHeight: fontPx(22),
      color: palette.PrimaryDarkColor,
    },
    description: { ...text, width: widthPx(245), fontFamily: 'Roboto-Regular' },
    badge: {
      width: widthPx(40),
      height: widthPx(40),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: widthPx(20),
      backgroundColor: palette.Gray300,
    },
    header: {
      ...line,
      minHeight: heightPx(34),
      marginTop: heightPx(16),
      borderRadius: widthPx(4),
      backgroundColor: palette.Gray300,
    },
    headerText: { ...text, flexShrink: 1, fontFamily: 'Roboto-Medium', color: palette.Gray900 },
    row: { ...line, paddingVertical: heightPx(12) },
    divided: { borderBottomWidth: 1, borderBottomColor: palette.Gray80 },
    destination: { ...text, width: widthPx(165), fontFamily: 'Roboto-Medium' },
    text: { ...text, fontFamily: 'Roboto-Regular' },
    time: { width: widthPx(110), flexShrink: 0 },
  });
});
