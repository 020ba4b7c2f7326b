import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { TextLink } from '../../../shell/widgets/TextLink';

type FilterBarProps = { onClear: () => void; onShow: () => void; children?: ReactNode };

/** Stays below the filters of a sheet. */
export function FilterBar({ onClear, onShow, children }: FilterBarProps) {
  const styles = barStyles(usePalette());
  return (
    <View style={styles.bar}>
      <TextLink role="button" isUnderlined={false} onPress={onClear}>
        {appConstants.ClearAll}
      </TextLink>
      <CustomButton width={widthPx(200)} onPress={onShow}>
        {appConstants.FilterShow + appConstants.FilterProducts}
      </CustomButton>
      {children}
    </View>
  );
}

const barStyles = themed((palette) =>
  StyleSheet.create({
    bar: {
      marginHorizontal: widthPx(-16),
      paddingVertical: heightPx(12),
      paddingHorizontal: widthPx(16),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      boxShadow: '0px -4px 16px rgba(0,50,104,0.1)',
      backgroundColor: palette.GrayWhite,
    },
  }),
);
