import { PageFailure } from '../../../shell/widgets/PageFailure';
import { requireSignIn } from '../../../shell/widgets/requireSignIn';

/** In place of details that can't be read, perhaps because nobody is signed in. */
export const ProfileFailure = ({ retry }: { retry: () => void }) => (
  <PageFailure
    onPress={async () => {
      if (await requireSignIn()) retry();
    }}
  />
);
