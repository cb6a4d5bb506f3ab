/*
 * Shows the notice that comes before the questionnaire, with buttons to accept or decline it. The
 * hook holds all the logic.
 */
import { Button, ContentRenderer, InlineAlert, ScrollView } from '@ui';

import { useWellnessProgramNotice } from './useWellnessProgramNotice';

export function WellnessProgramNotice() {
  const { accept, content, onAcceptPress, onDeclinePress, styles } = useWellnessProgramNotice();
  // Decline is disabled while the acceptance runs, so the member cannot leave halfway through it.
  return (
    <ScrollView>
      <ContentRenderer content={content.notice} noScrollView styles={styles.contentContainer} />
      {Boolean(accept.error) && <InlineAlert type="error">{content.error}</InlineAlert>}
      <Button loading={accept.loading} onPress={onAcceptPress} title={content.accept} />
      <Button disabled={accept.loading} inverted onPress={onDeclinePress} title={content.decline} />
    </ScrollView>
  );
}
