import { onlyShown } from '../../core/onlyShown';
import { StyleSheet, View } from 'react-native';
import { apiConstants } from '../../core/apiConstants';
import { appConstants } from '../../core/appConstants';
import { getCustomerDetails } from '../../core/customerProfile';
import { dBConstants } from '../../core/dBConstants';
import { errorConstants } from '../../core/errorConstants';
import { keptAnswer } from '../../core/keptAnswer';
import { recordsIn } from '../../core/records';
import { getService, postService } from '../../core/services';
import { sameSignIn } from '../../core/signIn';
import { Utility } from '../../core/Utility';
import { delay } from '../../platform/delay';
import { TrackError } from '../../platform/trackError';
import { themed, usePalette } from '../../shell/colorThemes';
import { heightPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { useOneAtATime } from '../../shell/useOneAtATime';
import { CustomButton } from '../../shell/widgets/CustomButton';
import { OverlaySheet } from '../../shell/widgets/OverlaySheet';
import { openSheet, withLoader } from '../../shell/widgets/openSheet';
import { requireSignIn } from '../../shell/widgets/requireSignIn';
import { Text } from '../../shell/widgets/Text';
import { showToast } from '../../shell/widgets/toast';
import { productTexts } from './texts';

/** The products of whose return the customer wants to hear. */
type ProductInterestList = { results?: { product?: { code?: string } }[] };

let changes = 0;

/** A notice that was sent ends its interest, and only the server knows of that: the copy serves for a day. */
const interests = keptAnswer<ProductInterestList>({
  key: dBConstants.ProductInterestsUrl,
  hours: 24,
  ask: () => onlyShown(getService.serviceCall<ProductInterestList>(apiConstants.ProductInterestsUrl, {}, true)),
  isGood: (answer) => answer.fetch_status !== 'Fail' && !('errors' in answer || 'error' in answer),
  lastChange: () => changes,
});

async function isRegistered(productCode: string) {
  const answer = await interests.load();
  if (!answer || answer.fetch_status === 'Fail') return false;
  return recordsIn(answer.results).some(({ product }) => product?.code === productCode);
}

type InterestAnswer = { productInterestEntry?: object[]; errors?: { message?: string }[] };

/** Asks the server for a notice; gives what there is to say when there will be none. */
async function register(productCode: string, isSame: () => Promise<boolean>): Promise<string | undefined> {
  if (await isRegistered(productCode)) return undefined;
  if (!(await isSame())) return errorConstants.PleaseTryAgain;
  const query = `?productCode=${encodeURIComponent(productCode)}&notificationType=BACK_IN_STOCK`;
  const answer = await postService.serviceCall<InterestAnswer>(apiConstants.ProductInterestsUrl + query, {}, true);
  changes++;
  if (answer.fetch_status !== 'Fail' && recordsIn(answer.productInterestEntry).length > 0) {
    interests.refresh().catch(TrackError);
    return undefined;
  }
  const refusal = answer.fetch_status === 'Fail' ? undefined : recordsIn(answer.errors)[0]?.message;
  return refusal || errorConstants.PleaseTryAgainComeBackLater;
}

/** Tells the customer when a sold-out product is back; a request made before is only confirmed. */
export function useNotifyMe(productCode: string) {
  const { run } = useOneAtATime();
  const ask = async () => {
    if (!(await requireSignIn())) return;
    const isSame = await sameSignIn();
    const refusal = await withLoader(async () => {
      const reason = await register(productCode, isSame);
      // Right after a sign-in the address is still missing; the sheet can do without it.
      if (!reason) await Promise.race([getCustomerDetails(), delay(4000)]);
      return reason;
    });
    if (!(await isSame())) return;
    if (refusal) {
      showToast({ message: refusal, hideTime: 10_000, isOfPage: true });
      return;
    }
    const email = await Utility.getSecureValue<string>(dBConstants.UserEmail);
    await openSheet<void>((close) => <NotifyMeOverlay email={email ?? ''} closeModal={close} />);
  };
  return () => {
    run(ask, () => showToast({ message: errorConstants.TryAgain, isOfPage: true }));
  };
}

function NotifyMeOverlay({ email, closeModal }: { email: string; closeModal: () => void }) {
  const styles = sheetStyles(usePalette());
  return (
    <OverlaySheet
      modalVisible
      enableAutoHeight="auto"
      heading={productTexts.NotifyMeWhenAvailable}
      closeModal={closeModal}
    >
      <View style={styles.content}>
        <Text style={styles.text}>
          {productTexts.WeWillSend}
          {!!email && productTexts.To}
          <Text style={styles.email}>{email}</Text>
          {productTexts.WhenItIsBack}
        </Text>
        <CustomButton onPress={closeModal}>{appConstants.Done}</CustomButton>
      </View>
    </OverlaySheet>
  );
}

const sheetStyles = themed((palette) =>
  StyleSheet.create({
    content: { paddingVertical: heightPx(24), gap: heightPx(32) },
    text: { ...typeScale.lead, color: palette.Gray800 },
    email: { fontFamily: 'Roboto-Bold' },
  }),
);
