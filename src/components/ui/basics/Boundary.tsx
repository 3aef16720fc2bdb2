import { Component, type ReactNode } from 'react';

type Props = { onError: (error: unknown) => void; children: ReactNode };

/** Draws nothing once its content has thrown, while drawing or in an effect, and reports the error. */
export class Boundary extends Component<Props> {
  state = { hasThrown: false };

  static getDerivedStateFromError = () => ({ hasThrown: true });

  componentDidCatch(error: unknown) {
    this.props.onError(error);
  }

  render() {
    return this.state.hasThrown ? null : this.props.children;
  }
}
