import { useState } from 'react';
import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { leaveAccount } from '../../core/leaveAccount';
import { ConfirmCard } from '../../shell/widgets/ConfirmCard';
import { openSheet } from '../../shell/widgets/openSheet';

/** Asks whether to sign out, and does it. */
export const askToSignOut = () => openSheet<void>((close) => <SignOutCard onClose={close} />);

function SignOutCard({ onClose }: { onClose: () => void }) {
  const [isLeaving, setIsLeaving] = useState(false);
  const signOut = () => {
    setIsLeaving(true);
    leaveAccount().finally(onClose);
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
