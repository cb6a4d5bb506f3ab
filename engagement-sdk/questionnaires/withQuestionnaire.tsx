import type { ComponentType } from 'react';

import { WelcomeView } from './welcome/WelcomeView';

interface ScreenProps {
  route?: { params?: { questionnaireId?: string } };
}

/** A link may name no questionnaire. Then the welcome to the member's first is in place of the screen. */
export const withQuestionnaire = <Props extends ScreenProps>(Screen: ComponentType<Props>) =>
  function QuestionnaireScreen(props: Props) {
    return props.route?.params?.questionnaireId ? <Screen {...props} /> : <WelcomeView {...props} />;
  };
