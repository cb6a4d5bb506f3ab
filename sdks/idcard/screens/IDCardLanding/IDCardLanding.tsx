/*
 * Picks what the landing screen shows from the outcome of loading the cards: a loading screen, a
 * notice for inactive members, an error with a retry, or the cards.
 */
import { useAnalyticsOnFocus } from '@core/hooks';
import { ScreenError, ScreenLoading, withPageAlert } from '@ui';

import { Page } from '../../components/Page';
import { useIDCardContext } from '../../IDCardContext';
import { isInactiveMemberError } from '../../services/ListIdCardsError';
import { ID_CARDS_TAGS } from '../../tags';
import { InactiveNotice } from './InactiveNotice';
import { MemberCards } from './MemberCards';

export const IDCardLanding = withPageAlert(function Landing() {
  const {
    loadIdCards,
    state: { isLoading, loadError },
  } = useIDCardContext();
  useAnalyticsOnFocus({ tag: ID_CARDS_TAGS.STATES.VIEW_ID_CARD });

  const isInactiveUser = isInactiveMemberError(loadError);
  // The order matters: while loading, an earlier error stays hidden, and the inactive case must
  // come before the general error, which would offer a useless retry.
  if (isLoading) return <ScreenLoading />;
  if (isInactiveUser)
    return (
      <Page>
        <InactiveNotice />
      </Page>
    );
  return loadError ? <ScreenError error={loadError} onRetry={loadIdCards} /> : <MemberCards />;
});
