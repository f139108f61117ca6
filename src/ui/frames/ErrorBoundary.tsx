import { Component, type ReactNode } from 'react';
import { Actioner, keyDefs } from '../../base/Actioner';
import * as errorReporter from '../../native/errorReporter';

type Props = { children: ReactNode; instead: ReactNode };

/** What can't be drawn, such as for an odd reply, gives way to something else. The rest of the app goes on. */
export class ErrorBoundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };
  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: Error) {
    Actioner.trigger(keyDefs.ERROR, { message: 'Something can’t be drawn.', error });
    errorReporter.captureException(error);
  }

  override render() {
    return this.state.hasFailed ? this.props.instead : this.props.children;
  }
}
