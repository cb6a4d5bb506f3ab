/*
 * Fetches what the assistant's home shows and passes each reply through an adapter, so callers
 * don't see the wire format. The abstract class sets the contract, with one implementation per
 * line of business. Failed calls are not caught here and reach the caller.
 */
import { AbstractService, notImplemented } from '@core/service';

import {
  GET_GENAI_BENEFIT_DETAILS,
  GET_GENAI_PROMPT_HISTORY,
  GET_GENAI_WELCOME_MODAL_DETAILS,
  UPDATE_GENAI_WELCOME_MODAL_DETAILS,
} from '../endpoints';
import {
  CommercialGenAiMostRecentPromptsAdapter,
  CommercialGenAiPlanProgressAdapter,
  CommercialGenAiWelcomeModalDetailsAdapter,
  type MostRecentPrompts,
} from './adapters';
import type { WelcomeModalDetails } from './wire';

interface PromptHistoryQuery {
  limit?: number;
  sortOrder?: string;
}

/** What the assistant's home shows besides its web pages. */
export abstract class GenAiService extends AbstractService {
  abstract getGenAiMostRecentPrompts(query?: PromptHistoryQuery): Promise<MostRecentPrompts>;
  abstract getGenAiWelcomeModalDetails(): Promise<WelcomeModalDetails>;
  abstract getPlanProgressDetails(): Promise<{ progressValue: number }>;
  /** Records that the member has explored the assistant. */
  abstract updateGenAiWelcomeModalDetails(): Promise<unknown>;
}

export class CommercialGenAiService extends GenAiService {
  private readonly adapters = {
    genAiMostRecentPrompts: new CommercialGenAiMostRecentPromptsAdapter(),
    genAiPlanProgressDetails: new CommercialGenAiPlanProgressAdapter(),
    genAiWelcomModalDetails: new CommercialGenAiWelcomeModalDetailsAdapter(),
  };

  /**
   * The outer default allows a call without arguments, the inner ones fill in single fields: `{
   * limit: 10 }` asks for 10 prompts, newest first. A limit of 0 is kept, as defaults replace
   * undefined only.
   */
  async getGenAiMostRecentPrompts({ limit = 3, sortOrder = 'NEWEST' }: PromptHistoryQuery = {}) {
    const body = await this.serviceProvider.callService(GET_GENAI_PROMPT_HISTORY.setParams({ limit, sortOrder }));
    return this.adapters.genAiMostRecentPrompts.transformResponse(body);
  }

  async getGenAiWelcomeModalDetails() {
    const body = await this.serviceProvider.callService(GET_GENAI_WELCOME_MODAL_DETAILS);
    return this.adapters.genAiWelcomModalDetails.transformResponse(body);
  }

  async getPlanProgressDetails() {
    const body = await this.serviceProvider.callService(GET_GENAI_BENEFIT_DETAILS);
    const progressValue = this.adapters.genAiPlanProgressDetails.transformResponse(body);
    // The adapter gives undefined when there is no medical deductible. The check is not for falsy
    // values, because a progress of 0 is a valid answer.
    if (progressValue === undefined) throw new Error('Deductible percentage not available');
    return { progressValue };
  }

  /**
   * Hands on the endpoint's raw answer, unlike the reads, as there is nothing to adapt.
   */
  updateGenAiWelcomeModalDetails() {
    return this.serviceProvider.callService(UPDATE_GENAI_WELCOME_MODAL_DETAILS);
  }
}

/**
 * Has to name all four methods, since an abstract one left out would not compile.
 */
export class TolvaGenAiService extends GenAiService {
  getGenAiMostRecentPrompts = notImplemented;
  getGenAiWelcomeModalDetails = notImplemented;
  getPlanProgressDetails = notImplemented;
  updateGenAiWelcomeModalDetails = notImplemented;
}
