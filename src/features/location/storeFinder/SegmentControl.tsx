import { useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx, touchHeight, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { guarded, pressedBySpace } from '../../../shell/widgets/press';
import { Text } from '../../../shell/widgets/Text';
import { nativeDriver } from '../../../shell/widgets/useEntrance';
import { useFollowed } from '../../../shell/widgets/useFollowed';

const tabs = [appConstants.AllStores, appConstants.Pharmacy, appConstants.Clinic];
const width = widthPx(343);
const placeOf = (tab: number) => (tab * width) / tabs.length;

type SegmentControlProps = {
  /** Called with the index of the tapped tab as text, also with that of the chosen one. */
  handleSelectedIndex: (index: string) => void;
  /** The tab chosen elsewhere; counts whenever it changes. */
  chosen?: string;
  /** For a grey ground. */
  isLight?: boolean;
};

/** Divides the stores by what they have beside their shelves. */
export function SegmentControl({ handleSelectedIndex, chosen = '0', isLight }: SegmentControlProps) {
  const palette = usePalette();
  const styles = controlStyles(palette);
  const [active, setActive] = useFollowed(Number(chosen));
  const [translateX] = useState(() => new Animated.Value(placeOf(active)));

  useEffect(() => {
    const slide = Animated.spring(translateX, { toValue: placeOf(active), useNativeDriver: nativeDriver });
    slide.start();
    return () => slide.stop();
  }, [active, translateX]);

  return (
    <View role="tablist" style={[styles.track, { backgroundColor: isLight ? palette.GrayWhite : palette.Gray300 }]}>
      <Animated.View style={[styles.pill, { transform: [{ translateX }] }]} />
      {tabs.map((tab, index) => {
        const isActive = index === active;
        const choose = guarded(() => {
          setActive(index);
          handleSelectedIndex(String(index));
        });
        return (
          <Pressable
            key={tab}
            role="tab"
            aria-selected={isActive}
            onPress={choose}
            {...pressedBySpace(choose)}
            style={styles.tab}
          >
            <Text numberOfLines={1} style={[styles.label, isActive && styles.activeLabel]}>
              {tab}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

const height = touchHeight(heightPx(48));
const edge = widthPx(5);

const controlStyles = themed((palette) =>
  StyleSheet.create({
    track: {
      width,
      height,
      borderRadius: widthPx(68),
      alignSelf: 'center',
      flexDirection: 'row',
      boxShadow: '0px 2px 6px rgba(0,50,104,0.08)',
    },
    pill: {
      position: 'absolute',
      left: edge,
      top: heightPx(6),
      bottom: heightPx(6),
      width: '30%',
      borderRadius: widthPx(68),
      backgroundColor: '#003268',
    },
    tab: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: widthPx(68) },
    label: { ...typeScale.lead, color: palette.Gray700 },
    activeLabel: { fontFamily: 'Roboto-Bold', color: '#FFFFFF' },
  }),
);
