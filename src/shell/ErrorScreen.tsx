import { ThemeProvider } from '@react-navigation/native';
import { Component, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../core/appConstants';
import { errorConstants } from '../core/errorConstants';
import { imageConstants } from '../core/imageConstants';
import { TrackError } from '../core/trackError';
import { colorThemes, type ThemePalette, usePalette } from './colorThemes';
import { fontPx, heightPx, widthPx } from './sizing';
import { CustomButton } from './widgets/CustomButton';
import { Picture } from './widgets/Picture';
import { Text } from './widgets/Text';

/** Takes the place of the app when a screen fails while it is drawn, and starts the app anew. */
export class ErrorScreen extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: unknown) {
    TrackError(error);
  }

  render() {
    if (!this.state.hasFailed) return this.props.children;
    return (
      <ThemeProvider value={colorThemes.lightModeColor}>
        <Message onPress={() => this.setState({ hasFailed: false })} />
      </ThemeProvider>
    );
  }
}

function Message({ onPress }: { onPress: () => void }) {
  const styles = messageStyles(usePalette());
  return (
    <View role="alert" style={styles.page}>
      <Picture source={imageConstants.ErrorScenario} width={widthPx(212)} height={heightPx(172)} />
      <Text role="heading" style={styles.title}>
        {errorConstants.SomethingWentWrong}
      </Text>
      <Text style={styles.note}>{errorConstants.ErrorView}</Text>
      <CustomButton marginTop={heightPx(24)} onPress={onPress}>
        {appConstants.StartAgain}
      </CustomButton>
    </View>
  );
}

const messageStyles = (palette: ThemePalette) =>
  StyleSheet.create({
    page: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      padding: widthPx(16),
      backgroundColor: palette.PrimaryBG,
    },
    title: {
      marginTop: heightPx(24),
      fontFamily: 'ITCAvantGardeStd-Demi',
      fontSize: fontPx(22),
      lineHeight: fontPx(28),
      color: palette.PrimaryDarkColor,
    },
    note: {
      marginTop: heightPx(8),
      fontFamily: 'Roboto-Regular',
      fontSize: fontPx(16),
      lineHeight: fontPx(22),
      textAlign: 'center',
      color: palette.Gray800,
    },
  });
