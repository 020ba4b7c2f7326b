import { useEffect } from 'react';
import { dBConstants } from '../core/dBConstants';
import { Utility } from '../core/Utility';
import { onShake } from '../platform/shake';
import { TrackError } from '../platform/trackError';
import { remoteConfigs } from './remoteOrders';
import { setOverlays, useOverlayState } from './overlayState';
import { PerklineModal } from '../shell/header/PerklineModal';
import { UpdateModal } from './UpdateModal';

/** The update sheet and the loyalty card, once for the whole app. Mount it inside the navigation container. */
export function Overlays() {
  const { forceUpdate, softUpdate, maintenance, card } = useOverlayState();

  // biome-ignore lint/correctness/useExhaustiveDependencies: the switch is read anew when a card opens or closes
  useEffect(() => whileShakingIsOn(showShakenCard), [card]);

  const closeSheet = () => setOverlays({ forceUpdate: false, softUpdate: false, maintenance: false });

  const showCard = () => {
    closeSheet();
    setTimeout(() => setOverlays({ card: 'strip' }), 50);
  };

  const closeCard = async () => {
    if (card === 'shake') await Utility.setValue(dBConstants.PerklineOpen, false);
    setOverlays({ card: null });
    remoteConfigs(); // brings back a sheet that still applies
  };

  return (
    <>
      <UpdateModal
        canShow={!card && (forceUpdate || softUpdate || maintenance)}
        isForceUpdate={forceUpdate}
        isSoftUpdate={softUpdate}
        isMaintenance={maintenance}
        closeDisplay={closeSheet}
        showPerkline={showCard}
      />
      <PerklineModal canShow={!!card} closeDisplay={closeCard} />
    </>
  );
}

/** The sensor costs power, so it runs only for those who switched shaking on. */
function whileShakingIsOn(callback: () => void) {
  let stop: (() => void) | undefined;
  let isOver = false;
  const listen = async () => {
    const isOn = (await Utility.getValue(dBConstants.IsShake)) === true;
    if (isOn && !isOver) stop = onShake(callback);
  };
  listen().catch(TrackError);
  return () => {
    isOver = true;
    stop?.();
  };
}

let isAnswering = false;

/** `PerklineOpen` holds false only after a profile was loaded and while no shaken card shows. */
async function showShakenCard() {
  if (isAnswering) return; // one shake brings several reports
  isAnswering = true;
  try {
    if ((await Utility.getValue(dBConstants.PerklineOpen)) !== false) return;
    await Utility.setValue(dBConstants.PerklineOpen, true);
    setOverlays({ card: 'shake' });
  } catch (error) {
    TrackError(error);
  } finally {
    isAnswering = false;
  }
}
