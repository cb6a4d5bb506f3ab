import { useViewModel } from '../core/useViewModel';

/** The questionnaire that the member is taking, which all of its screens share. */
export function useDigitalQuestionnaire() {
  const [viewModel, state] = useViewModel('questionDetail');
  return { state, viewModel };
}
