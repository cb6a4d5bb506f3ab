/*
 * Shows the alerts of a page in one inline box: a single alert with its own text, several as a
 * link with their count. The outer component builds the request and waits until the place is
 * known; the inner one reads the alerts, turns them into texts and draws them.
 */
import { argumentsKey } from '@core/cache';
import { formatLabel } from '@core/format';
import { ProviderFinder } from '@core/models';
import { ContentRenderer, InlineAlert, InlineBoundary, Link, Text } from '@ui';

import { useIsPlaceAwaited } from '../../hooks/useIsPlaceAwaited';
import type { AlertInputs } from '../../navigation/routes';
import type { AlertsRequest } from '../../services/types';
import { useAlerts } from './useAlerts';
import { useAlertsContent } from './useAlertsContent';
import { useAlertsRequest, useGetAlerts } from './useGetAlerts';

function AlertsOfPage({ inputs, request }: { inputs: AlertInputs; request: AlertsRequest }) {
  const { alerts } = useGetAlerts(request);
  const alertsContent = useAlertsContent(alerts, inputs);
  const { content, isVisible, onAlertDismiss, onLinkAction, onMoreAlertsPress, styles } = useAlerts(inputs, request);
  const [first, ...others] = alertsContent;
  // The list is also empty when the back end sent only ids that have no text.
  if (!first || !isVisible) return null;

  // A plain string gets its test id here; blocks already carry it on their first block.
  function renderText({ content: text, id }: (typeof alertsContent)[number]) {
    if (typeof text === 'string') return <Text testID={id}>{text}</Text>;
    return (
      <ContentRenderer
        content={text}
        linkAction={onLinkAction}
        noScrollView
        styles={{ text: styles.contentMarginReset }}
      />
    );
  }

  // Only a single alert can be dismissed here. With three, the box has no dismiss handler and its
  // link counts 3. The first entry alone decides whether the whole box looks like an error.
  return (
    <InlineAlert
      accessibleChildren
      networkRelated={false}
      onDismiss={others.length === 0 ? () => onAlertDismiss(first.id) : undefined}
      styles={{ container: styles.alertContainer, contentContainer: styles.alertContentContainer }}
      type={ProviderFinder.errorAlertIds.includes(first.id) ? 'error' : 'info'}
    >
      {others.length === 0 ? (
        renderText(first)
      ) : (
        <Link
          label={formatLabel(content.viewAll, { count: alertsContent.length })}
          onPress={onMoreAlertsPress}
          styles={{ container: styles.link, label: styles.linklabel }}
          testID="view-all-alerts"
        />
      )}
    </InlineAlert>
  );
}

/** What the back end wants the member to know on this page. It fails alone. */
export function Alerts(inputs: AlertInputs) {
  // Built before the return below, so that its hooks run at each render.
  const request = useAlertsRequest(inputs);
  if (useIsPlaceAwaited()) return null;
  // The key comes from the request, so another plan or place mounts a new `AlertsOfPage` instead
  // of updating the old one.
  return (
    <InlineBoundary expectedHeight={0}>
      <AlertsOfPage key={argumentsKey([request])} inputs={inputs} request={request} />
    </InlineBoundary>
  );
}
