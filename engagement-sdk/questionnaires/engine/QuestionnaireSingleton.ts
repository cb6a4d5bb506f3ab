import { onMemberChange } from '@core/lifecycle';

import type { QuestionRecord } from '../records';

/** From the top-level question down to the one with the `linkId`. */
function findPath(questions: QuestionRecord[], linkId: string): QuestionRecord[] {
  for (const question of questions) {
    if (question.linkId === linkId) return [question];
    const below = findPath(question.item ?? [], linkId);
    if (below.length > 0) return [question, ...below];
  }
  return [];
}

/** The questions of the questionnaire that was loaded last, and those of them that apply to the member. */
export class QuestionnaireSingleton {
  private static instance?: QuestionnaireSingleton;

  displayedQuestionList: QuestionRecord[] = [];
  private questions: QuestionRecord[] = [];

  private constructor() {
    onMemberChange(() => this.hold([]));
  }

  static getInstance(): QuestionnaireSingleton {
    return (QuestionnaireSingleton.instance ??= new QuestionnaireSingleton());
  }

  hold(questions: QuestionRecord[]): void {
    this.questions = questions;
    this.displayedQuestionList = [];
  }

  find(linkId: string): QuestionRecord | undefined {
    return findPath(this.questions, linkId).at(-1);
  }

  /** Visits the question's ancestors, the nearest first. */
  findParentQuestion({ linkId }: { linkId: string }, visit: (parent: QuestionRecord) => void): void {
    findPath(this.questions, linkId).slice(0, -1).reverse().forEach(visit);
  }
}
