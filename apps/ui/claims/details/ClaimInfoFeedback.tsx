/*
 * Closes a claim's details with an explanation and with the actions open to the member. The
 * claim's status picks the text: a denied claim lists its reasons, another one gets a general
 * note. The flags, documents and handlers come from useClaimInfoFeedback, and this component turns
 * them into a row of buttons and two dialogs, one on how to appeal and one listing the letters.
 * Both dialogs stay in the tree and are opened by flags held in that hook.
 */
import { useNavigationHandler } from '@microapps/runtime';
import { Button, Dialog, Divider, formatDate, Text, TextList } from '@microapps/ui';
import { type ClaimSummaryDetail, ClaimStatus } from '@models/lib/claims';
import { View } from 'react-native';

import { replacePatientViewOnly } from '../claim/claimRecord';
import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import { PreviousNotification } from './PreviousNotification';
import { useClaimInfoFeedback } from './useClaimInfoFeedback';

/** Each reason once, however many services it concerns. */
export const getDenialReasons = (
  { servicesRendered }: Pick<ClaimSummaryDetail, 'servicesRendered'>,
  patientViewOnly: string,
) => [
  ...new Set(
    servicesRendered.flatMap(({ explanationCodes }) =>
      explanationCodes.flatMap(({ display }) => (display ? replacePatientViewOnly(display, patientViewOnly) : [])),
    ),
  ),
];

/** What a member may want to know or do about a claim once its costs are clear. */
export function ClaimInfoFeedback({ summaryDetail }: { summaryDetail: ClaimSummaryDetail }) {
  const { analyticsId, content, isMobile, styles, testId } = useClaimsMicroappContext('claimInfoFeedback');
  // Used by the appeal dialog to lead to the host's 'contact-us' page.
  const { navigate } = useNavigationHandler();
  const feedback = useClaimInfoFeedback({ summaryDetail });
  // The downloading flag works in two places: it shows the notifications button as loading and
  // disables each letter in the dialog, so no second letter can be pressed while it is set.
  const { documents, downloading, setShowInfoModal, setShowNotificationModal } = feedback;
  // Serves the close button and the dismissal of the dialog, and is also handed to
  // handleNotificationDownload as its callback.
  const closeNotifications = () => setShowNotificationModal(false);
  const isDenied = summaryDetail.claim.status.code === ClaimStatus.Denied;
  // Left empty unless the claim is denied and the reasons may be shown, and an empty list draws no
  // bullets. Codes without display words are skipped, and the Set keeps the order of first
  // appearance: services telling A, B and A again give A, B. Words are compared after
  // replacePatientViewOnly has run, so two that become equal through it count as one.
  const reasons =
    isDenied && feedback.showDenialReasons ? getDenialReasons(summaryDetail, content.patientViewOnly) : [];

  // Each entry is either false or a button, and the filter drops the false ones before anything is
  // drawn. The dividers therefore count only the buttons that remain: with chat missing,
  // notifications comes first and has no divider before it. A claim that is not denied can have
  // the notifications button at most. The labels are used as React keys, so they must differ from
  // each other.
  const buttons = [
    isDenied &&
      feedback.canChat && {
        analytics: analyticsId`chat-with-agent-click`,
        icon: 'chat-outline',
        label: content.chatWithAgent,
        // The handler is asynchronous and the button does not wait for it, which void makes
        // explicit.
        onPress: () => void feedback.handleChatWithAgent(),
        testID: testId`chat-with-agent`,
      },
    feedback.hasNotificationDocuments && {
      analytics: analyticsId`view-notifications-click`,
      icon: 'file-document-outline',
      label: documents.length > 1 ? content.viewNotifications : content.viewNotification,
      loading: downloading,
      // The label above goes by the number of letters: two or more take the plural.
      onPress: () => void feedback.handleViewNotifications(),
      testID: testId`view-notifications`,
    },
    isDenied &&
      feedback.showDenialAppeal && {
        analytics: analyticsId`how-to-appeal-click`,
        icon: 'information-outline',
        label: content.howToAppeal,
        // Opens the dialog with the numbered steps; its close button and its dismissal both set
        // the same flag back.
        onPress: () => setShowInfoModal(true),
        testID: testId`how-to-appeal`,
      },
  ].filter((button) => button !== false);

  return (
    <>
      <View style={styles.container} testID={testId`container`}>
        <Text emphasis heading={4} variant="titleMedium">
          {isDenied ? content.deniedTitle : content.title}
        </Text>
        {reasons.length > 0 && <TextList items={reasons.map((reason) => ({ content: reason }))} styleType="disc" />}
        {!isDenied && (
          <Text color="Schemes/On Surface Variant">
            {feedback.showCostBreakdownCsrAmount ? content.csrInformation : content.discountInformation}
          </Text>
        )}
        {buttons.length > 0 && (
          <View style={styles.buttons}>
            {buttons.map((button, index) => (
              <View key={button.label} style={styles.button}>
                {index > 0 && <Divider style={isMobile ? undefined : styles.verticalDivider} vertical={!isMobile} />}
                <Button {...button} variant="text" />
              </View>
            ))}
          </View>
        )}
      </View>
      {feedback.hasNotificationDocuments && <PreviousNotification />}
      <Dialog
        actions={[
          { label: content.contactUs, onPress: () => navigate('contact-us'), testID: testId`contact-us` },
          { label: content.close, onPress: () => setShowInfoModal(false) },
        ]}
        onDismiss={() => setShowInfoModal(false)}
        testID={testId`info-modal`}
        title={content.howToAppeal}
        visible={feedback.showInfoModal}
      >
        <TextList items={content.appealSteps.map((step) => ({ content: step }))} styleType="decimal" />
        <Text>{content.appealDescription}</Text>
        <Text>{content.appealContact}</Text>
      </Dialog>
      <Dialog
        actions={[{ label: content.close, onPress: closeNotifications }]}
        onDismiss={closeNotifications}
        testID={testId`notification-modal`}
        title={content.notificationsTitle}
        visible={feedback.showNotificationModal}
      >
        {documents.map((document, index) => (
          <Button
            accessibilityLabel={[document.name, document.created && formatDate(document.created), 'PDF']
              .filter(Boolean)
              .join(', ')}
            alignLeft
            disabled={downloading}
            icon="download"
            key={document.downloadToken}
            label={document.name ?? content.viewNotification}
            // A failure has been told, and the letter can be asked for again.
            onPress={() =>
              void feedback.handleNotificationDownload(document, closeNotifications).catch(() => undefined)
            }
            testID={testId`notification-${index}`}
            variant="text"
          />
        ))}
      </Dialog>
    </>
  );
}
