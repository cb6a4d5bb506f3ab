import { ApiErrorInlineAlert } from '../components/ApiErrorInlineAlert';
import { useContent } from '../core/hooks';

interface ReloadAlertProps {
  onReload: () => void;
  text: string;
}

/** Says what could not be loaded or sent, and tries again. */
export function ReloadAlert({ onReload, text }: ReloadAlertProps) {
  const { buttonReload } = useContent().questionnaire.clinicalContent;
  return (
    <ApiErrorInlineAlert
      apiErrorProps={{ defaultErrorLabel: 'text', errorContent: { text }, reloadButtonText: buttonReload }}
      onPress={onReload}
    />
  );
}
