import type { QuestionnaireCategory } from '../records';
import type { Appointment } from './QuestionNavigationViewModel';

interface RouteParams {
  appointment?: Appointment;
  /** When only one category is being answered. */
  category?: QuestionnaireCategory;
  /** Where the page starts among the questions. */
  index?: number;
  /** It follows another page, and the questionnaire is loaded. */
  isContinued?: boolean;
  isRx?: boolean;
  questionnaireId: string;
  /** The page's number, from 1. */
  screen?: number;
}

export interface PageProps {
  route?: { params?: RouteParams };
}

export function getPageParams({ route }: PageProps) {
  const { index = 0, screen = 1, ...params } = route?.params ?? { questionnaireId: '' };
  return { ...params, index, screen };
}

export type PageParams = ReturnType<typeof getPageParams>;
