/*
 * Fetches the published table of questionnaires through the questionnaire content service, fills
 * each entry up from the built-in table, and answers lookups by id. Loading comes first: until a
 * load has ended, every lookup gives undefined. A failed load is kept in the state as an error,
 * and lookups then read the built-in table instead. The two tables are never mixed at lookup time,
 * only entry by entry while a load is being completed.
 */
import { isPlainObject } from '@core/utils';

import { AbstractViewModel } from '../../core/AbstractViewModel';
import { hasFailed } from '../../core/ApiFailure';
import { QUESTIONNAIRE_STRAPI_CONTENT_KEY } from '../constants';
import { DigitalQuestionnaireConfig } from './DigitalQuestionnaireConfig';
import { completeEntry } from './publishedFields';
import type { QuestionnaireConfigEntry, QuestionnaireConfigTable } from './types';

/**
 * `loaded` means that a load has ended, well or badly. `showError` tells the two apart, and it
 * alone chooses the table that lookups read.
 */
interface ConfigState {
  config: { data: QuestionnaireConfigTable; error: unknown; loaded: boolean; showError: boolean };
  failoverConfig: QuestionnaireConfigTable;
  loading: boolean;
}

/** Joined once, since screens compare what they are given. */
const complete = (table: QuestionnaireConfigTable): QuestionnaireConfigTable =>
  Object.fromEntries(
    Object.entries(table).map(([id, entry]) => [id, entry && completeEntry(entry, DigitalQuestionnaireConfig[id])]),
  );

export class QuestionnaireConfigViewModel extends AbstractViewModel<ConfigState> {
  getInitialState(): ConfigState {
    return {
      config: { data: {}, error: {}, loaded: false, showError: false },
      failoverConfig: DigitalQuestionnaireConfig,
      loading: false,
    };
  }

  /**
   * A failure does not reach the caller as a rejection: it comes back from `latest` as a value
   * that `hasFailed` recognizes. Filling up the entries happens inside the same callback, so an
   * error there ends as a failed load too.
   */
  async loadConfig(): Promise<void> {
    this.setState({ loading: true });
    const { questionnaireContentService } = this.services;
    const data = await this.latest(async () => {
      const table = await questionnaireContentService.getContent(QUESTIONNAIRE_STRAPI_CONTENT_KEY);
      // One value that is not a plain object, such as the array in { unexpected: [1] }, refuses
      // the whole answer. An empty table passes, and then no questionnaire is found. A refused
      // answer is forgotten before the throw, so that the next load does not get it again.
      if (Object.values(table).every(isPlainObject)) return complete(table);
      questionnaireContentService.forget();
      throw new Error('The answer is not the table of the questionnaires');
    });
    // Without a result the state stays as it is, `loading` included. An empty table is still an
    // object and goes on.
    if (!data) return;
    // A failure counts as loaded as well. `useQuestionnaireConfig` starts a load whenever nothing
    // is loaded or loading, so leaving `loaded` false here would make it ask again after each
    // failure.
    const config = hasFailed(data)
      ? { data: {}, error: data, loaded: true, showError: true }
      : { data, error: {}, loaded: true, showError: false };
    // Both change in one update. If `loading` fell first, the hook could see neither a load nor a
    // result and start a second load.
    this.setState({ config, loading: false });
  }

  /** The built-in table lists questionnaires only when there is no other, so the editors can take a questionnaire out. */
  getEntry(questionnaireId: string | undefined): QuestionnaireConfigEntry | undefined {
    const { config, failoverConfig } = this.state;
    if (!config.loaded || !questionnaireId) return undefined;
    // The own-property check below keeps an id such as "constructor" from finding what every
    // object inherits.
    const entries = config.showError ? failoverConfig : config.data;
    // The id may come from a link.
    return Object.hasOwn(entries, questionnaireId) ? entries[questionnaireId] : undefined;
  }
}
