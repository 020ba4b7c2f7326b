import { type ReactElement, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { appConstants } from '../core/appConstants';
import { imageConstants } from '../core/imageConstants';
import { connectionCameBack } from '../platform/network';
import { TrackError } from '../platform/trackError';
import { themed, usePalette } from './colorThemes';
import { FaultGuard } from './FaultGuard';
import { IconButton } from './header/HeaderButtons';
import { useAppNavigation } from './routes';
import { heightPx, widthPx } from './sizing';
import { PageFailure } from './widgets/PageFailure';

type Screen = { route: { params?: object }; children: ReactElement };

/** The `screenLayout` of every navigator: a page that fails, or whose code can't load, costs the customer that page alone. */
export const guardPage = ({ route, children }: Screen) => (
  <FaultGuard instead={(retry) => <FailedPage retry={retry} />} again={[route.params]}>
    {children}
  </FaultGuard>
);

function FailedPage({ retry }: { retry: () => void }) {
  const navigation = useAppNavigation();
  const { top } = useSafeAreaInsets();
  const styles = pageStyles(usePalette());

  const retryLater = useEffectEvent((isBack: boolean) => isBack && retry());
  useEffect(() => {
    connectionCameBack().then(retryLater, TrackError);
  }, []);

  return (
    <View style={styles.page}>
      <View style={[styles.bar, { marginTop: top }]}>
        {navigation.canGoBack() && (
          <IconButton name={appConstants.Back} picture={imageConstants.Chevron} onPress={navigation.goBack} />
        )}
      </View>
      <PageFailure onPress={retry} />
    </View>
  );
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.PrimaryBG },
    bar: {
      width: widthPx(327),
      minHeight: heightPx(56),
      alignSelf: 'center',
      alignItems: 'flex-start',
      justifyContent: 'center',
    },
  }),
);
