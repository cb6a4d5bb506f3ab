import { answer } from '../support/claimSubmission';
import { press, type Step } from './steps';
import type { Exception } from './types';

export const choose =
  (english: string, spanish: string): Step =>
  (app) =>
    answer(app, english, spanish);
export const closeDrawer: Step = press(/^Close/, /^Cerrar/);

export const UNLISTED_INSURANCE: Exception = {
  finding: /GET_COORDINATION_OF_BENEFITS_DETAILS failed: offers no retry/,
  reason: 'The insurance on file is left out on failure, and asked for whenever the answer turns to yes.',
};
