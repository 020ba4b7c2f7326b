import { useState } from 'react';
import { appConstants } from '../../../core/appConstants';
import { usePalette } from '../../../shell/colorThemes';
import type { PageProps } from '../../../shell/routes';
import { useAction } from '../../../shell/useAction';
import { useStaying } from '../../../shell/useStaying';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { Feedback } from '../../../shell/widgets/Feedback';
import { enterMedicalAid } from '../forms/enterMedicalAid';
import { schemeOf } from '../medicalAid';
import { claimFrom, payLaterThisTime } from '../otcOrder';
import { sendOtcOrder } from '../sendOtcOrder';
import { AidCard } from './AidCard';
import { StepPage } from './StepPage';

/** Asks a patient whose medical aid is on file whether it pays, and orders. What was corrected for one order isn't there for the next. */
export function ExistingMedicalAidPage(props: PageProps<'ExistingMedicalAidPage'>) {
  const { aid, request } = props.route.params;
  return <AidOnFile key={JSON.stringify([aid, request.cartID, request.ostrandId])} {...props} />;
}

function AidOnFile({ route }: PageProps<'ExistingMedicalAidPage'>) {
  const { request } = route.params;
  const { GrayWhite } = usePalette();
  const [aid, setAid] = useState(route.params.aid);
  const { start, feedback } = useAction();
  useStaying(feedback.isLoading);

  const edit = async () => {
    const entered = await enterMedicalAid(aid);
    if (entered) setAid(entered);
  };
  const [front = null, back = null] = aid.scriptImage ?? [];
  const claim = claimFrom({ ...aid, scriptImage: [front, back] });

  return (
    <>
      <StepPage
        step={2}
        of={2}
        title={appConstants.ExistingAid}
        footer={
          <>
            <CustomButton onPress={() => start(() => sendOtcOrder(request, claim))}>
              {appConstants.YesClaimFromMedicalAid}
            </CustomButton>
            <CustomButton
              type="pharmacyWhite"
              color={GrayWhite}
              onPress={() => start(() => sendOtcOrder(request, payLaterThisTime))}
            >
              {appConstants.NoWillPayLater}
            </CustomButton>
          </>
        }
      >
        <AidCard
          name={[request.firstName, request.lastName].filter(Boolean).join(' ')}
          lines={[schemeOf(aid), aid.number]}
          onEdit={edit}
        />
      </StepPage>
      <Feedback {...feedback} />
    </>
  );
}
