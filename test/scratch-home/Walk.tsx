export { OnboardingPage as LaterPage } from '../../src/features/auth/OnboardingPage';
