import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { View } from 'react-native';
import { usePalette } from './colorThemes';

export type Area<Props> = ComponentType<Props> & { warmUp: () => Promise<unknown> };

/**
 * A part of the app whose code loads when it is first opened, so that the start doesn't grow with the app. `warmUp`
 * loads it ahead; from then on it opens at once. (React's own `lazy` would hold what has just loaded back for a while.)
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
      if (!Page)
        warmUp().then(
          () => setPage(() => Loaded),
          (error) => setFailure({ error }),
        );
    }, [Page]);

    if (failure) throw failure.error;
    return Page ? <Page {...props} /> : meanwhile;
  }

  return Object.assign(Opened, { warmUp });
}

function Placeholder() {
  return <View style={{ flex: 1, backgroundColor: usePalette().PrimaryBG }} />;
}
