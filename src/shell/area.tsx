import { type ComponentType, type ReactNode, Suspense, use, useState } from 'react';
import { View } from 'react-native';
import { usePalette } from './colorThemes';

export type Area<Props extends object> = ComponentType<Props> & { warmUp: () => Promise<unknown> };

/**
 * A part of the app whose code loads when it is first opened, so that the start doesn't grow with the app. `warmUp`
 * loads it ahead; from then on it opens at once.
 */
export function area<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  meanwhile: ReactNode = <Placeholder />,
): Area<Props> {
  let loading: Promise<ComponentType<Props>> | undefined;
  let Loaded: ComponentType<Props> | undefined;
  let hasFailed = false;

  const warmUp = () => {
    loading ??= load().then(
      (Page) => {
        Loaded = Page;
        return Page;
      },
      (error) => {
        hasFailed = true;
        throw error;
      },
    );
    return loading;
  };

  /** Called when the area opens: after a broken connection, opening it anew tries again. */
  const loaded = () => {
    if (hasFailed) loading = undefined;
    hasFailed = false;
    return Loaded;
  };

  // biome-ignore lint/correctness/noComponentHookFactories: areas are made once, beside the imports
  function Opening(props: Props) {
    const Page = use(warmUp());
    return <Page {...props} />;
  }

  // biome-ignore lint/correctness/noComponentHookFactories: as above
  function Opened(props: Props) {
    const [Page] = useState(loaded);
    if (Page) return <Page {...props} />;
    return (
      <Suspense fallback={meanwhile}>
        <Opening {...props} />
      </Suspense>
    );
  }

  return Object.assign(Opened, { warmUp });
}

function Placeholder() {
  return <View style={{ flex: 1, backgroundColor: usePalette().PrimaryBG }} />;
}

/** Ends when the phone has nothing more urgent to do. */
export const quietMoment = () =>
  new Promise<void>((resolve) => {
    if ('requestIdleCallback' in globalThis) requestIdleCallback(() => resolve());
    else setTimeout(resolve, 100); // Safari
  });
