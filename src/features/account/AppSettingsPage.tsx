/*
 * Lays out the settings as cards and leaves their state to `useAppSettings`. The switches show the
 * hook's `settings` and hand each press back to it, the header gets `isChanged` and `save`, and
 * `MenuPage` gets the `feedback`. Deleting the account bypasses the hook: that row goes through
 * `forCustomer` to `askToDeleteAccount`, which needs the navigation.
 */
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { Header } from '../../shell/header/Header';
import type { PageProps } from '../../shell/routes';
import { heightPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { LeadingRow } from '../../shell/widgets/LeadingRow';
import { MenuCard } from '../../shell/widgets/MenuCard';
import { Switch } from '../../shell/widgets/Switch';
import { Text } from '../../shell/widgets/Text';
import { askToDeleteAccount } from './askToDeleteAccount';
import { forCustomer } from './customer';
import { MenuPage } from './MenuPage';
import { useAppSettings } from './useAppSettings';

/**
 * Each name serves both as the text of a row and as the label of its switch, so a screen reader,
 * and the tests, find the switch by the words beside it.
 */
const { EnableBiometricRecognition, EnableBiometricText, QuickAccess, QuickAccessText } = appConstants;

/** How the app behaves on this phone, and the way to end the account. */
export function AppSettingsPage({ navigation }: PageProps<'AppSettingsPage'>) {
  // Holds the choices until they are saved; a flipped switch changes `page.settings`, not yet what
  // the phone has stored.
  const page = useAppSettings();
  const palette = usePalette();
  const styles = pageStyles(palette);
  // The login card is left out as a whole where biometrics can't be used, heading included.
  // Location is a button and not a switch, because a press first asks for permission and, once
  // that is given, opens the phone's settings instead.
  return (
    <MenuPage
      feedback={page.feedback}
      header={
        <Header back save={page.isChanged} onSave={page.save} color={palette.GrayWhite}>
          {' '}
        </Header>
      }
      head={
        <Text role="heading" isTitle style={styles.title}>
          {appConstants.AppSettings}
        </Text>
      }
    >
      {page.canUseBiometrics && (
        <MenuCard heading={appConstants.Login}>
          <LeadingRow isCard name={EnableBiometricRecognition} note={EnableBiometricText}>
            <Switch
              aria-label={EnableBiometricRecognition}
              check={page.settings.biometrics}
              handleSwitch={page.switchBiometrics}
            />
          </LeadingRow>
        </MenuCard>
      )}
      <MenuCard heading={appConstants.VirtualPerkline}>
        <LeadingRow isCard name={QuickAccess} note={QuickAccessText}>
          <Switch aria-label={QuickAccess} check={page.settings.quickAccess} handleSwitch={page.switchQuickAccess} />
        </LeadingRow>
      </MenuCard>
      <MenuCard heading={appConstants.Location}>
        <LeadingRow
          isCard
          role="button"
          name={appConstants.EnableLocationService}
          note={appConstants.EnableLocationServiceText}
          onPress={page.allowLocation}
        />
      </MenuCard>
      <View style={styles.end}>
        <LeadingRow
          isCard
          role="button"
          name={appConstants.DeleteAccount}
          onPress={forCustomer(() => askToDeleteAccount(navigation))}
        />
      </View>
    </MenuPage>
  );
}

/**
 * A function of the palette and not a fixed sheet, so that the title's colour follows the theme in
 * use.
 */
const pageStyles = themed((palette) =>
  StyleSheet.create({
    title: { ...typeScale.title, marginTop: heightPx(8), color: palette.PrimaryDarkColor },
    end: { marginTop: heightPx(24) },
  }),
);
