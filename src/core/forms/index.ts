export { FormStep, LongForm } from './LongForm';
export { useHasAnswers } from './useHasAnswers';
export { useStepForm } from './useStepForm';
export { useStepValue } from './useStepValue';
