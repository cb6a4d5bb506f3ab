import { BannerAlert, BannerAlertMessage } from '@components';
import { useMemo } from 'react';

import { useContent } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';

/** Long enough to read whom to call. */
const SHOWN_FOR_MS = 10_000;

/** Says that a questionnaire has arrived which leads to the dashboard and not to a summary. */
export function SentAlert() {
  const [, { sentAt }] = useViewModel('questionNavigation');
  const { sent } = useContent().questionnaireScreens;
  const message = useMemo(
    () => (sentAt ? new BannerAlertMessage({ ...sent, showUntilTime: sentAt + SHOWN_FOR_MS }) : undefined),
    [sent, sentAt],
  );
  return <BannerAlert message={message} />;
}
