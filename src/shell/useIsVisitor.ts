import { isSignedIn } from '../core/signIn';
import { useReading } from './useReading';

/** Whether nobody is signed in, so that a page of the customer's own things has none to show: see `SignInNotice`. */
export const useIsVisitor = () => useReading('visitor', async () => !(await isSignedIn())).value === true;
