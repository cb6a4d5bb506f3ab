import { useBehaviorSubject } from '../hooks/useBehaviorSubject';
import type { LongForm } from './LongForm';

export const useHasAnswers = (form: LongForm): boolean => useBehaviorSubject(form.hasAnswers)[0];
