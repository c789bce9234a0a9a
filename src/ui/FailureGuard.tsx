import { Component, type ComponentType, type PropsWithChildren } from 'react';
import { log } from '@/core/log';

type GuardProps = PropsWithChildren<{
  Failed: ComponentType<{ retry: () => void }>;
  /** The record that is drawn. When it changes, drawing is tried again. */
  of?: unknown;
}>;

/** Shows `Failed` when its children could not be loaded or drawn; `retry` draws them again. */
export class FailureGuard extends Component<GuardProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(failure: unknown) {
    log('Draw a part of the page', failure);
  }

  override componentDidUpdate({ of: former }: GuardProps) {
    if (this.state.hasFailed && former !== this.props.of) this.retry();
  }

  retry = () => this.setState({ hasFailed: false });

  override render() {
    const { Failed, children } = this.props;
    return this.state.hasFailed ? <Failed retry={this.retry} /> : children;
  }
}
