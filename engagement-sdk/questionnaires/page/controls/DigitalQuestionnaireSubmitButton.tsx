/*
 * Renders the submit button, which shows its loading state while `isSending` is true and takes
 * both title and test ID from `submit`.
 */
import { useContent } from '../../../core/hooks';
import { DigitalQuestionnaireButton } from './buttons';

interface SubmitButtonProps {
  isSending: boolean;
  onPress: () => void;
}

export function DigitalQuestionnaireSubmitButton({ isSending, onPress }: SubmitButtonProps) {
  const { submit } = useContent().questionnaireScreens.navigation;
  return <DigitalQuestionnaireButton button={{ loading: isSending, onPress, testID: submit, title: submit }} />;
}
