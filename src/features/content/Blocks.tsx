import { useIsFocused } from '@react-navigation/native';
import { Component, type ReactNode } from 'react';
import { TrackError } from '../../platform/trackError';
import type { CmsPage } from './contentPage';

/** What a page shows of its blocks. */
export const shownBlocks = (page: Partial<CmsPage> | undefined) =>
  page?.components?.filter(({ visible, component }) => visible === true && component) ?? [];

/** The blocks of a content page inside a screen that scrolls them; `most` draws only the first ones. */
export const Blocks = ({ page, most }: { page?: Partial<CmsPage>; most?: number }) =>
  shownBlocks(page)
    .slice(0, most)
    // biome-ignore lint/suspicious/noArrayIndexKey: a page may hold several blocks with one code
    .map(({ code, component }, place) => <Block key={`${code} ${place}`}>{component}</Block>);

/**
 * Keeps the failure of one block from taking down its page. The block gets another chance when its content changes, and
 * at the next visit, which reads its products anew.
 */
export function Block({ children }: { children: ReactNode }) {
  return <Guard isFocused={useIsFocused()}>{children}</Guard>;
}

type GuardProps = { isFocused: boolean; children: ReactNode };

class Guard extends Component<GuardProps, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: unknown) {
    TrackError(error);
  }

  componentDidUpdate(before: GuardProps, { hasFailed }: { hasFailed: boolean }) {
    const { isFocused, children } = this.props;
    const isNew = children !== before.children || (isFocused && !before.isFocused);
    if (hasFailed && isNew) this.setState({ hasFailed: false });
  }

  render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
