import { useEffect, useState } from 'react';
import { standWithNulls } from '../../../test/nullMembers';
import type { PageProps } from '../../shell/routes';
import { OnboardingPage } from './signIn/OnboardingPage';
import { OtpPage } from './signIn/OtpPage';
import { type Destination, findNextStep } from './signIn/signInSteps';

/** The PIN page that follows when this user begins to sign in. */
function PinPage(props: PageProps<'OtpPage'>) {
  const { userName = '' } = props.route.params.parameter;
  const [next, setNext] = useState<Destination>();
  useEffect(() => {
    findNextStep(userName).then((step) => 'to' in step && setNext(step.to));
  }, [userName]);
  return next?.name === 'OtpPage' && <OtpPage {...props} route={{ ...props.route, params: next.params }} />;
}

standWithNulls({ OnboardingPage: async () => OnboardingPage }, { OnboardingPage: undefined });

describe.each([
  ['a cell number', '0821234567'],
  ['a card without an account', '0200000000000'],
  ['a card that only the loyalty system knows', '0200000000002'],
])('by %s', (_case, userName) => {
  standWithNulls({ OtpPage: async () => PinPage }, { OtpPage: { parameter: { userName, token: '' } } });
});
