import { apiConstants } from '../../core/apiConstants';
import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { pageConstants } from '../../core/pageConstants';
import { usePalette } from '../../shell/colorThemes';
import type { useAppNavigation } from '../../shell/routes';
import { useAction } from '../../shell/useAction';
import { ConfirmCard } from '../../shell/widgets/ConfirmCard';
import { openSheet } from '../../shell/widgets/openSheet';
import { TextLink } from '../../shell/widgets/TextLink';
import { ToastMessage } from '../../shell/widgets/ToastMessage';
import { deleteAccount } from './deleteAccount';
import { accountTexts } from './texts';

type Navigation = Pick<ReturnType<typeof useAppNavigation>, 'navigate'>;

/** Asks whether to delete the account, and does it. The question stays open while that fails. */
export const askToDeleteAccount = (navigation: Navigation) =>
  openSheet<void>((close) => <DeletionCard navigation={navigation} onClose={close} />);

function DeletionCard({ navigation, onClose }: { navigation: Navigation; onClose: () => void }) {
  const { start, feedback } = useAction();
  const { isLoading, ...refusal } = feedback;
  const { Red } = usePalette();
  const openPolicy = () => {
    onClose();
    navigation.navigate(pageConstants.WebviewNavigator, {
      screen: pageConstants.WebviewPage,
      params: { url: apiConstants.ViewOurStoragePolicy },
    });
  };

  return (
    <>
      <ConfirmCard
        isGrave
        picture={imageConstants.Errorred}
        title={appConstants.AreYouSure}
        text={appConstants.AreYouSureYouWantToDeleteYourAccount}
        yes={appConstants.YesDeleteMyAccount}
        onYes={() => start(deleteAccount)}
        no={appConstants.NoReturnToMenu}
        onClose={onClose}
        busy={isLoading ? accountTexts.DeletingAccount : undefined}
        more={<TextLink onPress={openPolicy}>{appConstants.ViewOurDataStoragePolicy}</TextLink>}
      />
      <ToastMessage {...refusal} visible={refusal.message !== ''} bgColor={Red} />
    </>
  );
}
