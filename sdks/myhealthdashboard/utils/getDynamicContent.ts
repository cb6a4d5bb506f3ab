import type { QuestionnaireSummary } from '../services/questionnaires/types';

/** A text that the back end sends with a questionnaire. */
export const getDynamicContent = (
  record: Pick<QuestionnaireSummary, 'keyTypeValue'> | undefined,
  name: string,
): string | undefined => record?.keyTypeValue?.find(({ key }) => key === name)?.value;
