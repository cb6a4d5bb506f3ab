import type { PageSettings } from '../engine/LoadViewModel';
import type { QuestionDetailViewModel } from '../engine/QuestionDetailViewModel';
import type { QuestionNavigationViewModel } from './QuestionNavigationViewModel';

/** The position of the last question that the page from `index` on shows. */
export function getLastPosition(
  engine: QuestionDetailViewModel,
  index: number,
  pages: PageSettings & { size?: number } = {},
): number {
  const positions = engine.buildQuestions(index, pages, pages.size).map(engine.findIndexForQuestion);
  return Math.max(index, ...positions);
}

/** Where each page begins, up to the one that has the question. */
export function getPageStarts(
  engine: QuestionDetailViewModel,
  navigation: QuestionNavigationViewModel,
  linkId: string,
  pages?: PageSettings & { size?: number },
): number[] {
  const position = engine.findIndexForQuestion({ linkId, type: '' });
  const { cookedQuestionnaire } = engine.state;
  const starts = [0];
  for (let start = 0; start >= 0;) {
    const last = getLastPosition(engine, start, pages);
    if (last >= position) break;
    start = navigation.getNextPosition(last, cookedQuestionnaire);
    if (start >= 0) starts.push(start);
  }
  return starts;
}
