import { AppUrl } from '@core/models';
import { Button, EmptyState, FailureIllustration, ScrollView } from '@ui';

import { useTavrinContext } from '../../state';

/** Shown in the area's place when the member's account lacks what it needs. */
export function NotStarted() {
  const { content, navigationHandler } = useTavrinContext();
  const { body, contactUs, title } = content.engagementIntegration.dashboard.notStarted;
  return (
    <ScrollView>
      <EmptyState body={body} illustration={<FailureIllustration />} title={title}>
        {navigationHandler.canLinkTo(AppUrl.CONTACT_US) ? (
          <Button onPress={() => navigationHandler.linkTo({ action: AppUrl.CONTACT_US })} title={contactUs} />
        ) : null}
      </EmptyState>
    </ScrollView>
  );
}
