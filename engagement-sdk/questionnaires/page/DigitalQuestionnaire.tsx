import { DigitalQuestionnaireScreen } from './DigitalQuestionnaireScreen';
import type { PageProps } from './pageParams';
import {
  DigitalQuestionnaireScreenContext,
  useDigitalQuestionnaireScreenContext,
  useInitialState,
} from './screenContext';

/** One page of a questionnaire. Each page is a screen of its own; the answers are shared by all of them. */
export function DigitalQuestionnaire(props: PageProps) {
  const value = useDigitalQuestionnaireScreenContext(useInitialState());
  return (
    <DigitalQuestionnaireScreenContext value={value}>
      <DigitalQuestionnaireScreen {...props} />
    </DigitalQuestionnaireScreenContext>
  );
}
