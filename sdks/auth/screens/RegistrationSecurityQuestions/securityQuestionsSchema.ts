/*
 * Builds the rules for the security questions: each answer is checked alone, then against its own
 * question, and finally against the other answers.
 */
import { z } from 'zod';

import { answerCorrectLength, answerValidCharacters, noMatchingAnswers, notMatchingQuestion } from '@core/validators';

import type { AuthContent } from '../../content';

export function securityQuestionsSchema(messages: AuthContent['register']['securityQuestions']['formErrors']) {
  const entry = z
    .object({
      question: z.string().min(1, messages.questionRequired),
      answer: z
        .string()
        .trim()
        .refine(answerCorrectLength, messages.answerLength)
        .refine(answerValidCharacters, messages.answerCharacters),
    })
    .refine(notMatchingQuestion, { message: messages.answerIsQuestion, path: ['answer'] });

  return z.object({
    entries: z.array(entry).superRefine((entries, context) => {
      // Growing prefixes find the first repeat: for Pepper, Tucson, Pepper only the third prefix
      // fails, giving index 2.
      const firstRepeat = entries.findIndex((_, index) => !noMatchingAnswers(entries.slice(0, index + 1)));
      if (firstRepeat >= 0)
        context.addIssue({ code: 'custom', message: messages.answerRepeated, path: [firstRepeat, 'answer'] });
    }),
  });
}
