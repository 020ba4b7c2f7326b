import { ThemeProvider } from '@react-navigation/native';
import { Component, type ReactNode } from 'react';
import { View } from 'react-native';
import { appConstants } from '../core/appConstants';
import { TrackError } from '../platform/trackError';
import { colorThemes } from '../shell/colorThemes';
import { PageFailure } from '../shell/widgets/PageFailure';

const theme = colorThemes.lightModeColor;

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
      <ThemeProvider value={theme}>
        <View style={{ flex: 1, backgroundColor: theme.colors.PrimaryBG }}>
          <PageFailure action={appConstants.StartAgain} onPress={() => this.setState({ hasFailed: false })} />
        </View>
      </ThemeProvider>
    );
  }
}
