/*
 * Walks the member through finding a prescriber, checking the choice and sending the request. The
 * state comes from `usePriorAuthorization`; the search drawer reports the choice back through
 * `onSelect`. Once the request is sent, a success alert replaces everything else, including the
 * drawer.
 */
import { Button, Card, InlineAlert, Link, Text, useFocusAfterRemoval } from '@ui';

import { PrescriberDetails } from './PrescriberList';
import { PrescriberSearchDrawer } from './PrescriberSearchDrawer';
import { usePriorAuthorization } from './usePriorAuthorization';

/** Asks the member's prescriber to have a drug approved. */
export function PriorAuthorization({ ndcId }: { ndcId: string }) {
  const { drawer, onFindPrescriberPress, onRequestPress, prescriber, status, styles, texts } =
    usePriorAuthorization(ndcId);

  // The buttons that lead on give way to what they have brought.
  const { emptyRef: prescriberRef } = useFocusAfterRemoval(prescriber ? 0 : 1);
  // Like the call above, this has to stay ahead of the early return, because hooks must run in the
  // same order on every render. The number falls from 1 to 0 when the button is replaced.
  const { emptyRef: requestedRef } = useFocusAfterRemoval(status === 'sent' ? 0 : 1);

  if (status === 'sent')
    return (
      <InlineAlert ref={requestedRef} type="success">
        {texts.requested}
      </InlineAlert>
    );

  // The request carries the fax number, so a prescriber without one gets a notice in place of the
  // request button and can still be exchanged through the edit link.
  return (
    <>
      <Text h5 role="heading" style={styles.compose.priorAuthorizationTitle}>
        {texts.title}
      </Text>
      <Text>{texts.body}</Text>
      {prescriber ? (
        <Card styles={{ container: styles.compose.prescriber }}>
          <PrescriberDetails ref={prescriberRef} prescriber={prescriber} />
          <Link role="button" label={texts.edit} onPress={onFindPrescriberPress} />
        </Card>
      ) : (
        <Button inverted onPress={onFindPrescriberPress} title={texts.findPrescriber} />
      )}
      {status === 'failed' && <InlineAlert type="error">{texts.failed}</InlineAlert>}
      {status === 'unsettled' && <InlineAlert type="error">{texts.unsettled}</InlineAlert>}
      {prescriber && !prescriber.faxNumber && <InlineAlert>{texts.noFax}</InlineAlert>}
      {prescriber?.faxNumber ? (
        <Button
          inverted
          loading={status === 'sending'}
          onPress={() => onRequestPress(prescriber)}
          title={texts.request}
        />
      ) : null}
      <PrescriberSearchDrawer {...drawer} />
    </>
  );
}
