/*
 * Draws the renewal information screen from what useRenewalsLanding hands over: an empty state, an
 * expiry alert and a date card, each on a condition of its own, followed by the configured
 * content. The same formatted date feeds the alert's title, the card and the empty check, so a
 * falsy date both drops the card and makes the empty state possible.
 */
import { Icon } from '@core/models';
import {
  Card,
  Circle,
  ContentRenderer,
  EmptyState,
  PageAlert,
  ScrollView,
  ScrollViewContentNoPadding,
  Text,
} from '@ui';

import { RENEWALS_CONTENT_KEY } from '../../contract';
import { useRenewalsLanding } from './useRenewalsLanding';

export function RenewalsLanding() {
  const { circleColor, content, date, getIcon, onAlertDismiss, showsAlert, styles } = useRenewalsLanding();
  const { cardTitle, errorBanner } = content;
  // A link can bring a member here whose plan has no renewals.
  const isEmpty = !date && content[RENEWALS_CONTENT_KEY].length === 0;
  // The empty state and the date card exclude each other, since isEmpty needs a falsy date.
  return (
    <ScrollView>
      {isEmpty && <EmptyState {...content.nothingToRenew} />}
      {showsAlert && (
        <ScrollViewContentNoPadding top>
          <PageAlert
            body={errorBanner.body}
            onDismiss={onAlertDismiss}
            title={`${errorBanner.title} ${date}`}
            type="error"
          />
        </ScrollViewContentNoPadding>
      )}
      {date ? (
        <Card row styles={{ container: styles.card }}>
          <Circle color={circleColor}>{getIcon(Icon.ABOUT, { style: styles.icon })}</Circle>
          <Text h4 style={styles.cardTitle}>{`${cardTitle} ${date}`}</Text>
        </Card>
      ) : null}
      <ContentRenderer content={content[RENEWALS_CONTENT_KEY]} noScrollView styles={styles.contentRendererOverrides} />
    </ScrollView>
  );
}
