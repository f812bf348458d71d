import { Component, type ReactNode } from 'react';
import { captureException } from '@/app/core/crashReporting';

interface ErrorBoundaryProps {
  fallback: ReactNode;
  children: ReactNode;
}

export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  componentDidCatch(error: unknown) {
    captureException(error, { source: 'ErrorBoundary' });
  }

  render() {
    return this.state.hasFailed ? this.props.fallback : this.props.children;
  }
}
