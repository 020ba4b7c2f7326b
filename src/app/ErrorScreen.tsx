import { ThemeProvider } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { appConstants } from '../core/appConstants';
import { colorThemes } from '../shell/colorThemes';
import { FaultGuard } from '../shell/FaultGuard';
import { PageFailure } from '../shell/widgets/PageFailure';

const theme = colorThemes.lightModeColor;

/** Takes the place of the app when what holds its pages fails, and starts the app anew. */
export const ErrorScreen = ({ children }: { children: ReactNode }) => (
  <FaultGuard
    instead={(retry) => (
      <ThemeProvider value={theme}>
        <View style={{ flex: 1, backgroundColor: theme.colors.PrimaryBG }}>
          <PageFailure action={appConstants.StartAgain} onPress={retry} />
        </View>
      </ThemeProvider>
    )}
  >
    {children}
  </FaultGuard>
);
