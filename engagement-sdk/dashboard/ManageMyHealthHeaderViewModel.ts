/*
 * Remembers for each questionnaire whether it has something to show, so that the shared heading
 * can appear as soon as one of them does.
 */
import { Engagement } from '@core/models';

import { AbstractViewModel } from '../core/AbstractViewModel';

interface HeaderState {
  /** By questionnaire id: whether it has something to show under the heading. */
  showHeader: Record<string, boolean>;
}

export class ManageMyHealthHeaderViewModel extends AbstractViewModel<HeaderState> {
  getInitialState(): HeaderState {
    // Starts with false for the known ids, which keeps the heading hidden until a questionnaire
    // reports itself visible.
    return {
      showHeader: Object.fromEntries(Object.values(Engagement.QuestionnaireID).map((id) => [id, false])),
    };
  }

  setHeaderVisibilityFor(questionnaireId: string, visible: boolean): void {
    // Copies the map, so the answers of the other questionnaires survive and the state gets a new
    // object.
    this.setState({ showHeader: { ...this.state.showHeader, [questionnaireId]: visible } });
  }
}
