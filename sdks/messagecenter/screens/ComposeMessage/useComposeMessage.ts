/*
 * Brings together what the compose screen needs: the subject selection, the draft, the drug
 * question, the redirection and the sending. Only ids are kept as the selection; the subjects
 * behind them are found anew on each render. A sent message leads back to the inbox, for a policy
 * reinstatement only after its popup is closed.
 */
import { useState } from 'react';

import { formatLabel } from '@core/format';
import { useAnalyticsOnFocus } from '@core/hooks';
import { MessageCenter } from '@core/models';
import { useAsyncResource } from '@core/sdk';

import { useDraft } from '../../components/Input/useDraft';
import { type ComposeParams, Screen } from '../../contract';
import { useMessageCenterContext } from '../../MessageCenterContext';
import { MESSAGE_CENTER_TAGS } from '../../tags';
import { usePrescription } from './pharmacy/usePrescription';
import {
  getChildren,
  getOfferedSubjects,
  getRedirection,
  getSubjectName,
  isSubject,
  subjectToSelectItems,
} from './subjects';

const { MessageSubjectID } = MessageCenter;

export function useComposeMessage({ messageId, ...preselection }: ComposeParams) {
  const { content, features, messageCenterService, navigation, navigationHandler } = useMessageCenterContext();
  const [readSubjects] = useAsyncResource(messageCenterService.getSubjects);
  const [{ categoryId, subcategoryId }, setSelection] = useState(preselection);
  const draft = useDraft('compose');
  const prescription = usePrescription();
  const [isReinstatePopupVisible, setIsReinstatePopupVisible] = useState(false);
  useAnalyticsOnFocus({ tag: MESSAGE_CENTER_TAGS.STATES.COMPOSE_MESSAGE });

  const subjects = getOfferedSubjects(readSubjects().subjects, features);
  // An id that is not among the offered subjects finds nothing, so a preselection of it leaves the
  // field empty.
  const category = subjects.find((each) => isSubject(each, categoryId));
  const children = category ? getChildren(category, content) : [];
  const subcategory = children.find((each) => isSubject(each, subcategoryId));
  // The category alone can already redirect the member, before a subcategory is chosen.
  const deciding = subcategory ?? category;
  // A category with children is not enough to send: until one of them is chosen, `subject` is
  // undefined and `canSend` false.
  const subject = children.length > 0 ? subcategory : category;

  const { supports } = messageCenterService;
  const canOpen = (destination: string) =>
    destination === Screen.GRIEVANCE_APPEAL_OVERVIEW ? supports.grievances : navigationHandler.canLinkTo(destination);
  const isPharmacy = supports.pharmacy && isSubject(category, MessageSubjectID.PHARMACY);

  function returnToInbox() {
    setIsReinstatePopupVisible(false);
    navigation.popTo(Screen.SUMMARY, { banner: { alertType: 'success', ...content.summary.sentSuccessMessage } });
  }

  async function send() {
    if (!subject) return;
    // The request has no field for the drug, so it opens the text.
    const drugName = isPharmacy && prescription.prescription.trim();
    // For the drug "Aspirin" this is the formatted sentence and a blank line, ahead of the
    // member's own text. Blank input, or another subject, gives no opening.
    const opening = drugName ? `${formatLabel(content.prescription.aboutDrug, { drugName })}\n\n` : '';
    const title = getSubjectName(subject, content);
    const isSent = await draft.send(({ body, fileAttachments }) =>
      messageCenterService.composeMessage({ body: opening + body, fileAttachments, messageId, subject, title }),
    );
    // Without a successful send the member stays on this screen.
    if (!isSent) return;
    if (isSubject(subject, MessageSubjectID.REINSTATE_MY_POLICY)) setIsReinstatePopupVisible(true);
    else returnToInbox();
  }

  return {
    canSend: subject !== undefined && draft.canSend,
    categorySelect: {
      items: subjectToSelectItems(subjects, content),
      // Leaves out `subcategoryId` on purpose of the replacement: a subcategory belongs to its
      // category and must not outlive it.
      onValueChange: (id: string) => setSelection({ categoryId: id }),
      value: category?.id,
    },
    clearSubject: () => setSelection({}),
    draft,
    onSendPress: () => void send(),
    prescription: isPharmacy ? prescription : undefined,
    redirection: deciding && getRedirection(deciding.id, content.compose, features, canOpen),
    reinstatePopup: { onPopupClose: returnToInbox, visible: isReinstatePopupVisible },
    subcategorySelect: {
      items: subjectToSelectItems(children, content),
      // The category has to be repeated, since the setter replaces the whole selection.
      onValueChange: (id: string) => setSelection({ categoryId, subcategoryId: id }),
      value: subcategory?.id,
    },
  };
}
