/*
 * Supplies the security record that a person starts with: the demo questions and no wrong tries.
 */
import type { Person } from '../../members';
import { rememberFor } from '../../state';

interface SecurityAnswer {
  answer: string;
  question: string;
  spanish?: string;
}

/**
 * New records point at this one array, so replace `questions` as a whole; changing the array in
 * place would reach everyone who still has it.
 */
export const DEMO_QUESTIONS: SecurityAnswer[] = [
  {
    question: 'What was the name of your first pet?',
    spanish: '¿Cómo se llamaba su primera mascota?',
    answer: 'Biscuit',
  },
  {
    question: 'In what city did your parents meet?',
    spanish: '¿En qué ciudad se conocieron sus padres?',
    answer: 'Denver',
  },
  { question: 'What was your first job?', spanish: '¿Cuál fue su primer trabajo?', answer: 'Lifeguard' },
];

/** Registration replaces `questions` with those that the member chose. */
export const securityOf = rememberFor((_person: Person) => ({ questions: DEMO_QUESTIONS, wrongTries: 0 }));
