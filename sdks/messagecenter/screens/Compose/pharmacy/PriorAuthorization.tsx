import { useState } from 'react';

import type { Prescriber } from '@sdks/pharmacy/contract';
import { Button, Card, InlineAlert, Link, Text } from '@ui';

import { useSend } from '../../../hooks/useSend';
import { useMessageCenterContextOnly } from '../../../MessageCenterContext';
import { PrescriberDetails } from './PrescriberList';
import { PrescriberSearchDrawer } from './PrescriberSearchDrawer';

/** Asks the member's prescriber to have a drug approved. */
export function PriorAuthorization({ ndcId }: { ndcId: string }) {
  const {
    content: { priorAuthorization: texts },
    messageCenterService,
    state,
    styles,
  } = useMessageCenterContextOnly();
  const [prescriber, setPrescriber] = useState<Prescriber>();
  const [isSearching, setIsSearching] = useState(false);
  const { send, status } = useSend('Failed to request a prior authorization');
  if (status === 'sent') return <InlineAlert type="success">{texts.requested}</InlineAlert>;

  async function request({ faxNumber = '', lastName: prescriberLastName }: Prescriber) {
    const { dateOfBirth = '', firstName = '', lastName = '' } = state.memberContext.profile ?? {};
    const { message, success } = await messageCenterService.submitPriorAuthorization({
      ndcId,
      patientDob: dateOfBirth,
      patientFirstName: firstName,
      patientLastName: lastName,
      prescriberFaxNumber: faxNumber,
      prescriberLastName,
    });
    if (!success) throw new Error(message);
  }

  function onSelect(chosen: Prescriber) {
    setPrescriber(chosen);
    setIsSearching(false);
  }

  return (
    <>
      <Text h5 role="heading" style={styles.compose.priorAuthorizationTitle}>
        {texts.title}
      </Text>
      <Text>{texts.body}</Text>
      {prescriber ? (
        <Card styles={{ container: styles.compose.prescriber }}>
          <PrescriberDetails prescriber={prescriber} />
          <Link accessibilityRole="button" label={texts.edit} onPress={() => setIsSearching(true)} />
        </Card>
      ) : (
        <Button inverted onPress={() => setIsSearching(true)} title={texts.findPrescriber} />
      )}
      {status === 'failed' && <InlineAlert type="error">{texts.failed}</InlineAlert>}
      {prescriber && !prescriber.faxNumber && <InlineAlert>{texts.noFax}</InlineAlert>}
      {prescriber?.faxNumber ? (
        <Button
          inverted
          loading={status === 'sending'}
          onPress={() => void send(() => request(prescriber))}
          title={texts.request}
        />
      ) : null}
      <PrescriberSearchDrawer onRequestClose={() => setIsSearching(false)} onSelect={onSelect} visible={isSearching} />
    </>
  );
}
