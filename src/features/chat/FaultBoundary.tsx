import { Component, type ReactNode } from 'react';
import { reportCaught } from '@/services/crash/reportCaught';

type Props = {
  /** What is drawn within, by a name that no other part has. */
  part: string;
  onFault?: () => void;
  children: ReactNode;
};
type State = { children?: ReactNode; hasFailed: boolean };

/** Leaves out what can't be drawn, in place of the whole app, until it is drawn anew. */
export class FaultBoundary extends Component<Props, State> {
  override state: State = { hasFailed: false };

  static getDerivedStateFromProps({ children }: Props, state: State): State | null {
    return children === state.children ? null : { children, hasFailed: false };
  }

  static getDerivedStateFromError(): Partial<State> {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    reportCaught(error, this.props.part);
    this.props.onFault?.();
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
