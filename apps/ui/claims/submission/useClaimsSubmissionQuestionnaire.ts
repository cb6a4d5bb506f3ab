import type { SubmissionOption, SubmissionType } from '@models/lib/claims';
import { useState } from 'react';

import { useSubmissionCenter } from './useSubmissionCenter';

/** The questions that lead from a kind of claim to its form. */
export function useClaimsSubmissionQuestionnaire({ submissionType }: { submissionType: SubmissionType | undefined }) {
  const { item } = useSubmissionCenter().questionnaire;
  const [questionHistory, setQuestionHistory] = useState<string[]>([]);
  const [currentQuestionId, setCurrentQuestionId] = useState<string>();
  const [selectedOption, setSelectedOption] = useState<SubmissionOption>();

  const entryQuestion = item.find(({ type }) => type !== undefined && type === submissionType);
  const currentQuestion = currentQuestionId ? item.find(({ linkId }) => linkId === currentQuestionId) : entryQuestion;

  function show(questionId: string | undefined): void {
    setCurrentQuestionId(questionId);
    setSelectedOption(undefined);
  }

  /** Gives the kind of claim once it is known. */
  function handleContinue(): SubmissionType | undefined {
    if (!selectedOption?.hasNext) return selectedOption?.subType;
    const next = selectedOption.reference?.identifier[0]?.value;
    if (!next || !currentQuestion) return undefined;
    setQuestionHistory([...questionHistory, currentQuestion.linkId]);
    show(next);
    return undefined;
  }

  /** Tells whether the member wants to leave the questions. */
  function handleBack(): boolean {
    if (questionHistory.length === 0) return true;
    show(questionHistory.at(-1));
    setQuestionHistory(questionHistory.slice(0, -1));
    return false;
  }

  return {
    /** Without those for a kind of claim that came after this version. */
    answerOptions: (currentQuestion?.answerOption ?? []).filter(({ hasNext, subType }) => hasNext || subType),
    canContinue: selectedOption !== undefined,
    currentQuestion,
    handleBack,
    handleContinue,
    handleOptionSelect: setSelectedOption,
    selectedOption,
  };
}
