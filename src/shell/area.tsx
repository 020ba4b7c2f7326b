import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { View } from 'react-native';
import { connectionCameBack } from '../platform/network';
import { TrackError } from '../platform/trackError';
import { usePalette } from './colorThemes';

export type Area<Props> = ComponentType<Props> & { warmUp: () => Promise<unknown> };

/**
 * A part of the app whose code loads when it is first opened, so that the start doesn't grow with the app. `warmUp`
 * loads it ahead; from then on it opens at once. (React's own `lazy` would hold what has just loaded back for a while.)
 * When the code can't be had, a page says so in its own place; what shows nothing meanwhile comes with the connection.
 */
export function area<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  meanwhile: ReactNode = <Placeholder />,
): Area<Props> {
  let loading: Promise<ComponentType<Props>> | undefined;
  let Loaded: ComponentType<Props> | undefined;

  const warmUp = async () => {
    loading ??= load();
    try {
      Loaded = await loading;
    } catch (error) {
      loading = undefined; // the next opening tries again
      throw error;
    }
  };

  // biome-ignore lint/correctness/noComponentHookFactories: areas are made once, beside the imports
  function Opened(props: Props) {
    const [Page, setPage] = useState(() => Loaded);
    const [failure, setFailure] = useState<{ error: unknown }>();

    useEffect(() => {
      if (Page || failure) return;
      warmUp().then(
        () => setPage(() => Loaded),
        (error) => {
          setFailure({ error });
          if (meanwhile) return;
          TrackError(error);
          connectionCameBack().then((isBack) => isBack && setFailure(undefined), TrackError);
        },
      );
    }, [Page, failure]);

    if (failure && meanwhile) throw failure.error; // to the guard of the page
    return Page ? <Page {...props} /> : meanwhile;
  }

  return Object.assign(Opened, { warmUp });
}

function Placeholder() {
  return <View style={{ flex: 1, backgroundColor: usePalette().PrimaryBG }} />;
}
