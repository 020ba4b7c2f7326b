import { stacks } from '../../src/app/stacks';
import { type Phone, pause } from './phone';

type Navigation = {
  isReady: () => boolean;
  navigate: (route: string, params?: object) => void;
  getCurrentRoute: () => { name: string } | undefined;
};
type Component = { ref?: unknown; return?: Component };

/** Tabs that are a page themselves; the others hold a stack. */
const tabs = ['MyHalwen', 'Pharmacy'];
const signedOut = ['AuthNavigator', 'RegistrationNavigator', 'ResetPasswordNavigator'];

/** Opens a page by its route, as a press somewhere in the app would, and gives it time to fill. */
export async function openPage(phone: Phone, name: string, { who, params }: { who: string; params?: object }) {
  const stack = Object.entries(stacks).find(([, screens]) => (screens as readonly string[]).includes(name))?.[0];
  await phone.see('Sign in');
  const navigation = await phone.wait(() => navigationOf(phone), 'The app has no navigation');
  await phone.wait(navigation.isReady, 'The first page has no navigation');
  const isOpen = () => navigation.getCurrentRoute()?.name === name;
  if (stack || tabs.includes(name)) {
    await phone.signIn(who);
    phone.run(() => (stack ? navigation.navigate(stack, { screen: name, params }) : navigation.navigate(name)));
  } else {
    for (const each of signedOut) {
      if (isOpen()) break;
      phone.run(() => navigation.navigate(each, { screen: name, params }));
      await pause(500);
    }
  }
  await phone.wait(isOpen, `There is no page ${name}`);
  await pause(2000);
}

/** The app hands its navigation to the container of all pages, which lies somewhere around each view. */
function navigationOf({ hardware }: Phone) {
  const [view] = hardware.views.all();
  let component: Component | undefined = view?.handle;
  while (component && !isNavigation(component.ref)) component = component.return;
  return component?.ref as Navigation | undefined;
}

const isNavigation = (ref: unknown) => typeof ref === 'object' && ref !== null && 'getCurrentRoute' in ref;
