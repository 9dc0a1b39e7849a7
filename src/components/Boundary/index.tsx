import {Component, type ReactNode} from 'react';

import {reportCrash} from '../../services/crashReport';
import {CrashTip} from './CrashTip';

interface Props {
  /** The record that is drawn. Another one gets another try. */
  of?: unknown;
  /** Takes the place of the note; `retry` draws anew. */
  renderNote?: (error: unknown, retry: () => void) => ReactNode;
  onError?: () => void;
  children: ReactNode;
}
interface State {
  failure?: {error: unknown};
}

/**
 * Keeps an error while drawing inside one card, row or page, with a way to customer service in its place:
 *
 *     renderItem={({item}) => <Boundary of={item}><LessonCard lesson={item} /></Boundary>}
 */
export class Boundary extends Component<Props, State> {
  override state: State = {};

  static getDerivedStateFromError(error: unknown): State {
    return {failure: {error}};
  }

  override componentDidCatch(error: unknown) {
    void reportCrash(error);
    this.props.onError?.();
  }

  override componentDidUpdate(before: Props, {failure}: State) {
    // Not in the update that has just failed: its record is the one that can't be drawn.
    if (failure && failure === this.state.failure && before.of !== this.props.of) this.retry();
  }

  private readonly retry = () => this.setState({failure: undefined});

  override render() {
    const {renderNote = (error) => <CrashTip error={error} />, children} = this.props;
    const {failure} = this.state;
    return failure ? renderNote(failure.error, this.retry) : children;
  }
}
