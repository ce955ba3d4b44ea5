import { Component, type ReactNode } from 'react';
import { reportCaughtCrash } from '@/core/services/caughtCrashes';

interface Props {
  /** Rendered in place of the crashed children. `retry` renders them again. */
  fallback: (retry: () => void) => ReactNode;
  /** A change of this value renders crashed children again. */
  resetKey?: unknown;
  children: ReactNode;
}

interface State {
  hasCrashed: boolean;
  resetKey?: unknown;
}

/** Limits a crash to its children and reports it. A class, because React has no hook for this. */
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
