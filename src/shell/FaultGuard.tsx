import { Component, type ReactNode } from 'react';
import { TrackError } from '../platform/trackError';

type FaultGuardProps = {
  /** What stands in the place of what failed; nothing without it. `retry` draws that anew. */
  instead?: (retry: () => void) => ReactNode;
  onFault?: () => void;
  /** When one of these is another, what failed gets another chance. */
  again?: readonly unknown[];
  children: ReactNode;
};

/** Keeps a fault in what it holds from taking down what stands around it. */
export class FaultGuard extends Component<FaultGuardProps, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: unknown) {
    TrackError(error);
    this.props.onFault?.();
  }

  componentDidUpdate(before: FaultGuardProps, { hasFailed }: { hasFailed: boolean }) {
    const isNew = this.props.again?.some((value, index) => value !== before.again?.[index]);
    if (hasFailed && isNew) this.retry();
  }

  retry = () => this.setState({ hasFailed: false });

  render() {
    return this.state.hasFailed ? (this.props.instead?.(this.retry) ?? null) : this.props.children;
  }
}
