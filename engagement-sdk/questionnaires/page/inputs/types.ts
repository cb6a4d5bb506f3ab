import type { AnswerInput, QuestionRecord } from '../../records';

/** What the page gives every input. */
export interface InputProps {
  /** What is held for the question, in the input's own form. */
  fetchAnswer: (question: QuestionRecord) => AnswerInput;
  question: QuestionRecord;
  questionnaireId: string;
  /** Is handed the finished answer. */
  saveAnswer: (value: AnswerInput, question: QuestionRecord) => void;
  /** Is told what to save as long as the member has not left the field, for buttons that don't make them leave it. */
  setDraft?: (save?: () => void) => void;
  scrollToNextQuestion?: (linkId: string) => void;
  /** Puts the screen reader back on the question. */
  setAccessibilityFocus?: (linkId: string) => void;
  /** The texts show their error from the start. */
  showErrorLabel?: boolean;
}
