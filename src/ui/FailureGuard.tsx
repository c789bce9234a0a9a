import { Component, type ComponentType, type PropsWithChildren } from 'react';

type GuardProps = PropsWithChildren<{
  Failed: ComponentType<{ retry: () => void }>;
  /** What is drawn; something else begins anew by itself. */
  of?: unknown;
}>;

/** Shows `Failed` in place of what could not be loaded or drawn; `retry` begins it anew. */
export class FailureGuard extends Component<GuardProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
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
