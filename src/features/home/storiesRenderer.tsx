import { addContentRenderers, byCode } from '../content/contentRenderers';
import { MyHalwenImageCarousal } from './MyHalwenImageCarousal';

/** The home tab's page read a second time: only its stories, which stand above everything else. */
addContentRenderers({
  StoriesUrl: byCode({
    'myhalwenlanding-brands': ({ subComponents }) => <MyHalwenImageCarousal data={subComponents} />,
  }),
});
