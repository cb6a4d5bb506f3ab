import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';

import { AppUrl } from '@core/models';
import { Button, EmptyState, Field, InputScroll, ScrollView, Select, LoadingOverlay } from '@ui';

import { DraftEditor } from '../../components/Input/DraftEditor';
import { EmergencyNote } from '../../components/Input/EmergencyNote';
import type { MessageCenterParamList, Screen } from '../../contract';
import { useMessageCenterContextOnly } from '../../MessageCenterContext';
import { PharmacyQuestion } from './pharmacy/PharmacyQuestion';
import { RedirectionDrawer } from './RedirectionDrawer';
import { ReinstatePopup } from './ReinstatePopup';
import { useComposeMessage } from './useComposeMessage';

export function ComposeMessage() {
  const { params = {} } = useRoute<RouteProp<MessageCenterParamList, Screen.COMPOSE_MESSAGE>>();
  const {
    content: { common, compose: texts },
    navigationHandler,
    styles,
  } = useMessageCenterContextOnly();
  const {
    canSend,
    categorySelect,
    clearSubject,
    draft,
    onSendPress,
    prescription,
    redirection,
    reinstatePopup,
    subcategorySelect,
  } = useComposeMessage(params);
  // A wheel reports every subject that it passes, so a redirection waits until it has closed.
  const [isChoosing, setIsChoosing] = useState(false);
  const select = { onClose: () => setIsChoosing(false), onOpen: () => setIsChoosing(true), placeholder: texts.choose };

  if (categorySelect.items.length === 0) {
    return (
      <ScrollView>
        <EmptyState body={texts.noSubjectsBody} title={texts.noSubjectsTitle}>
          <Button onPress={() => navigationHandler.linkTo({ action: AppUrl.CONTACT_US })} title={common.contactUs} />
        </EmptyState>
      </ScrollView>
    );
  }

  return (
    <View style={styles.page.container}>
      <InputScroll>
        <Field label={texts.subject} required>
          <Select {...select} {...categorySelect} pickerTitle={texts.subject} testID="messageCenter.compose.subject" />
        </Field>
        {subcategorySelect.items.length > 0 && (
          <Field label={texts.subcategory} required>
            <Select
              {...select}
              {...subcategorySelect}
              pickerTitle={texts.subcategory}
              testID="messageCenter.compose.subcategory"
            />
          </Field>
        )}
        {prescription && <PharmacyQuestion {...prescription} />}
        <EmergencyNote />
        <DraftEditor draft={draft} label={texts.message} />
        <Button disabled={!canSend || redirection !== undefined} onPress={onSendPress} title={common.send} />
      </InputScroll>
      {draft.status === 'sending' && <LoadingOverlay />}
      {redirection && <RedirectionDrawer onClosed={clearSubject} redirection={redirection} visible={!isChoosing} />}
      <ReinstatePopup {...reinstatePopup} />
    </View>
  );
}
