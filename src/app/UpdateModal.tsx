import { Platform, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { appConstants } from '../core/appConstants';
import { dBConstants } from '../core/dBConstants';
import { imageConstants } from '../core/imageConstants';
import { cacheExpire } from '../core/remoteConfig';
import { Utility } from '../core/Utility';
import { checkUpdate, exitApp } from '../platform/appDevice';
import { openLink } from '../platform/links';
import { settings } from '../platform/settings';
import { TrackError } from '../platform/trackError';
import { themed, usePalette } from '../shell/colorThemes';
import { heightPx, widthPx } from '../shell/sizing';
import { Picture } from '../shell/widgets/Picture';
import { SlidingWindow } from '../shell/widgets/SlidingWindow';

type UpdateModalProps = {
  canShow: boolean;
  isForceUpdate: boolean;
  /** Brings the close row, which puts the update off for some hours. */
  isSoftUpdate: boolean;
  /** A press on the picture closes the app. */
  isMaintenance: boolean;
  closeDisplay: () => void;
  showPerkline: () => void;
};

/** The sheet that asks for an update or tells of maintenance. Its pictures carry the words. */
export function UpdateModal(props: UpdateModalProps) {
  const { canShow, isSoftUpdate, isMaintenance, showPerkline } = props;
  const { bottom } = useSafeAreaInsets();
  const styles = sheetStyles(usePalette());
  const words = isMaintenance ? appConstants.MaintenanceWords : appConstants.ForceUpdateWords;

  return (
    <SlidingWindow isOpen={canShow} label={words}>
      <View style={styles.backdrop}>
        <View style={styles.space}>
          <View style={styles.picture}>
            <Pressable role="button" aria-label={words} onPress={() => openAppStore(props)} style={styles.press}>
              <Picture
                source={isMaintenance ? imageConstants.Maintenance : imageConstants.ForceUpdate}
                width="100%"
                height="100%"
                resizeMode="cover"
              />
            </Pressable>
            {isSoftUpdate && (
              <Pressable
                role="button"
                aria-label={appConstants.Close}
                onPress={() => closeUpdate(props)}
                style={styles.closeRow}
              >
                <Picture source={imageConstants.Close} width={heightPx(35)} height={heightPx(35)} />
              </Pressable>
            )}
          </View>
        </View>
        <Pressable
          role="button"
          aria-label={appConstants.AccessPerklineWords}
          onPress={showPerkline}
          style={[styles.cardStrip, { height: heightPx(90) + bottom, paddingBottom: bottom }]}
        >
          <Picture source={imageConstants.AccessPerkline} width="100%" height="100%" resizeMode="stretch" />
        </Pressable>
      </View>
    </SlidingWindow>
  );
}

async function openAppStore({ isMaintenance, isForceUpdate, isSoftUpdate, closeDisplay }: UpdateModalProps) {
  try {
    if (isMaintenance) exitApp();
    if (isForceUpdate) await appUpdate();
    if (isSoftUpdate) {
      closeDisplay();
      await appUpdate();
    }
  } catch (error) {
    TrackError(error);
  }
}

async function appUpdate() {
  await openLink(Platform.OS === 'ios' ? settings.storePageIos : settings.storePageAndroid);
  checkUpdate();
}

async function closeUpdate({ closeDisplay }: UpdateModalProps) {
  try {
    await Utility.setValue(dBConstants.ShowSoftUpdate, false, cacheExpire(dBConstants.SoftUpdateTime));
    closeDisplay();
  } catch (error) {
    TrackError(error);
  }
}

const sheetStyles = themed((palette) =>
  StyleSheet.create({
    backdrop: { flex: 1, backgroundColor: 'rgba(0,0,0,0.6)' },
    space: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    // Short phones cut a little off its top and bottom.
    picture: {
      width: widthPx(327),
      height: widthPx(550),
      flexShrink: 1,
      marginTop: heightPx(40),
      marginBottom: heightPx(16),
      borderRadius: heightPx(16),
      overflow: 'hidden',
    },
    press: { flex: 1 },
    closeRow: {
      position: 'absolute',
      top: heightPx(10),
      width: '100%',
      minHeight: 44,
      paddingRight: widthPx(10),
      alignItems: 'flex-end',
    },
    cardStrip: { width: '100%', backgroundColor: palette.GrayWhite },
  }),
);
