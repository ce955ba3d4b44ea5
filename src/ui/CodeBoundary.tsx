import { Component, type ReactNode } from 'react';
import { CodeNotFetched } from '@/core/navigation/lazyScreen';

interface Props {
  children: ReactNode;
  /** Draws what stands in place of the children. `retry` asks for their code once more. */
  failure: (retry: () => void) => ReactNode;
}

/** Where a line that broke off would otherwise end the whole app: around code that is still to be fetched. */
export class CodeBoundary extends Component<Props, { error: unknown }> {
  state = { error: null };

  static getDerivedStateFromError(error: unknown) {
    return { error };
  }

  componentWillUnmount() {
    this.forget();
  }

  forget() {
    const { error }: { error: unknown } = this.state;
    if (error instanceof CodeNotFetched) error.tryAgain();
  }

  retry = () => {
    this.forget();
    this.setState({ error: null });
  };

  render() {
    const { error }: { error: unknown } = this.state;
    if (error === null) return this.props.children;
    if (error instanceof CodeNotFetched) return this.props.failure(this.retry);
    throw error;
  }
}
