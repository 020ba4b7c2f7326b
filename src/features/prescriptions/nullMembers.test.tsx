import { standWithNulls } from '../../../test/nullMembers';
import { prescriptionsPages } from './pages';

standWithNulls(prescriptionsPages, {
  WhoIsTheScriptForPage: undefined,
  YourScriptsPage: undefined,
  OverTheCounterMedication: undefined,
});
