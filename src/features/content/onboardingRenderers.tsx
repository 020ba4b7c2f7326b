import { addContentRenderers } from './contentRenderers';
import { OnBoardLanding } from './OnBoardLanding';

addContentRenderers({ OnboardingLandingUrl: ({ subComponents }) => <OnBoardLanding data={subComponents} /> });
