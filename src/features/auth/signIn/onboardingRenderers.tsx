import type { ContentRenderer } from '../../content/contentRenderers';
import { OnBoardLanding } from './OnBoardLanding';

export const renderers = {
  OnboardingLandingUrl: ({ subComponents }) => <OnBoardLanding data={subComponents} />,
} satisfies Record<string, ContentRenderer>;
