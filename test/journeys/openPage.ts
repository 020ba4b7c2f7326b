import type { Page } from '@playwright/test';

type Navigation = { getCurrentRoute: () => unknown; navigate: (stack: string, target: object) => void };
type Component = { ref?: unknown; return?: Component };

/** Opens a page by its route, as a press somewhere in the app would: for pages at the end of a long road. */
export const openPage = (page: Page, stack: string, screen: string, params?: object) =>
  page.evaluate(
    ([stack, target]) => {
      // The app hands its navigation to the container of all pages, which lies somewhere around each view.
      const isNavigation = (ref: unknown): ref is Navigation =>
        typeof ref === 'object' && ref !== null && 'getCurrentRoute' in ref;
      const view = document.querySelector('[role=heading], [role=tab]') as unknown as Record<string, Component>;
      const handle = Object.keys(view).find((key) => key.startsWith('__reactFiber$')) ?? '';
      let component: Component | undefined = view[handle];
      while (component && !isNavigation(component.ref)) component = component.return;
      if (!isNavigation(component?.ref)) throw new Error('The app has no navigation');
      component.ref.navigate(stack, target);
    },
    [stack, { screen, params }] as const,
  );
