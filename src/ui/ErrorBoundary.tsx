import { Component, type ReactNode } from 'react';
import { reportCaughtCrash } from '@/core/services/caughtCrashes';

interface Props {
  /** Stands in the place of what has crashed; `retry` draws that anew. */
  fallback: (retry: () => void) => ReactNode;
  /** When it changes, what has crashed is tried again by itself. */
  resetKey?: unknown;
  children: ReactNode;
}

interface State {
  hasCrashed: boolean;
  resetKey?: unknown;
}

/** Keeps a crash to the part of the app in which it happened, and reports it. React has no hook for this. */
export class ErrorBoundary extends Component<Props, State> {
  state: State = { hasCrashed: false, resetKey: this.props.resetKey };

  static getDerivedStateFromProps({ resetKey }: Props, state: State): State | null {
    return Object.is(resetKey, state.resetKey) ? null : { hasCrashed: false, resetKey };
  }

  static getDerivedStateFromError(): State {
    return { hasCrashed: true };
  }

  componentDidCatch(error: unknown) {
    reportCaughtCrash(error);
  }

  render() {
    const { fallback, children } = this.props;
    return this.state.hasCrashed ? fallback(() => this.setState({ hasCrashed: false })) : children;
  }
}
