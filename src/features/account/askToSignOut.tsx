import { useState } from 'react';
import { appConstants } from '../../core/appConstants';
import { refreshCustomer } from '../../core/customerProfile';
import { dBConstants } from '../../core/dBConstants';
import { imageConstants } from '../../core/imageConstants';
import { leaveAccount } from '../../core/leaveAccount';
import { Utility } from '../../core/Utility';
import { delay } from '../../platform/delay';
import { ConfirmCard } from '../../shell/widgets/ConfirmCard';
import { openSheet } from '../../shell/widgets/openSheet';

/** Asks whether to sign out, and does it. */
export const askToSignOut = () => openSheet<void>((close) => <SignOutCard onClose={close} />);

function SignOutCard({ onClose }: { onClose: () => void }) {
  const [isLeaving, setIsLeaving] = useState(false);
  const signOut = async () => {
    setIsLeaving(true);
    // Nobody knows yet whether the account has ended: one that lives on leaves more on the phone.
    if (await Utility.getValue(dBConstants.AccountEnding)) await Promise.race([refreshCustomer(), delay(4000)]);
    await leaveAccount();
    onClose();
  };

  return (
    <ConfirmCard
      label={appConstants.SignOut}
      picture={imageConstants.ErrorBlue}
      title={appConstants.AreYouSure}
      text={appConstants.AreYouSureYouWantToSignOut}
      yes={appConstants.YesIamSure}
      onYes={signOut}
      no={appConstants.NoReturnToMenu}
      onClose={onClose}
      busy={isLeaving ? appConstants.SigningOut : undefined}
    />
  );
}
