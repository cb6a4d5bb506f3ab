/*
 * Shows a drawer with next year's plan documents, a contact button and, for some members, an offer
 * to switch to electronic delivery. The drawer passes the same contract, years and dismiss
 * callback to both inner sections. Each section reads its own data inside its own boundary, so
 * waiting for one request does not hold back the other section.
 */
import { View } from 'react-native';

import { formatLabel, formatLabelJsx } from '@core/format';
import { AppUrl, Icon } from '@core/models';
import { useAsyncResource } from '@core/sdk';
import { Drawer, EmbeddedLinkTextWrapper, InlineAlert, InlineBoundary, Link, Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { usePlanDocumentDownload } from '../../hooks/usePlanDocumentDownload';
import { useBenefitsPlanInfoModal } from './useBenefitsPlanInfoModal';

interface PlanInfoProps {
  contractUid: string;
  coverageKey: string;
  onPlanInfoModalDismiss: () => void;
  /**
   * Passed whole to the label formatter, so the two key names must match the placeholders used in
   * the content texts.
   */
  years: { currentYear: number; nextYear: number };
}

function Documents({ contractUid, coverageKey, onPlanInfoModalDismiss, years }: PlanInfoProps) {
  const { benefitsService, content, getIconNode } = useBenefitsContextOnly();
  // The service method is handed over uncalled, followed by its arguments: the contract and the
  // year after the current one.
  const [readDocuments] = useAsyncResource(
    benefitsService.getAnnualNoticeOfChangeDocuments,
    contractUid,
    years.nextYear,
  );
  // The dismiss callback goes to the download hook along with the success message, so closing the
  // drawer is left to that hook.
  const { downloadingName, hasFailed, isDownloading, openDocument } = usePlanDocumentDownload(
    coverageKey,
    content.annualNoticeOfChangeDocuments.downloadSuccessMessage,
    onPlanInfoModalDismiss,
  );
  // The result is used at once, with no loading branch here. The component relies on the
  // InlineBoundary placed around it in the modal.
  const { planDocuments } = readDocuments();
  // An empty list is a normal answer and gets an information message, unlike a failed download,
  // which shows the error alert above the links.
  if (planDocuments.length === 0) return <InlineAlert type="info">{content.benefitSummary.dataNotFound}</InlineAlert>;

  return (
    <View>
      {hasFailed && <InlineAlert type="error">{content.error.message}</InlineAlert>}
      {planDocuments.map((document) => (
        <Link
          key={document.uri}
          disabled={isDownloading}
          icon={getIconNode(Icon.DOCUMENT)}
          label={document.documentDescription}
          loading={downloadingName === document.documentDescription}
          onPress={() => openDocument(document.documentDescription, document.uri, document.documentTypeCode)}
        />
      ))}
    </View>
  );
}

/** For members who still get the notice some other way than by e-mail. */
function ElectronicDelivery({ onPlanInfoModalDismiss, years }: PlanInfoProps) {
  const { annualNoticeOfChangeElectronicDeliveryLinkEnabled, content, onElectronicDeliveryLinkPress, styles } =
    useBenefitsPlanInfoModal(onPlanInfoModalDismiss);
  // Rendering nothing is an expected outcome, which is why the boundary around this section is
  // given an expected height of 0.
  if (!annualNoticeOfChangeElectronicDeliveryLinkEnabled) return null;

  // Built as an element because it is placed inside the sentence, at the
  // annualNoticeOfChangeElectronicDeliveryLink placeholder.
  const link = (
    <Text onPress={onElectronicDeliveryLinkPress} style={styles.linkText}>
      {content.annualNoticeOfChangeElectronicDeliveryLabel}
    </Text>
  );
  return (
    <EmbeddedLinkTextWrapper bodySmall onPress={onElectronicDeliveryLinkPress}>
      {formatLabelJsx(content.annualNoticeOfChangeElectronicDelivery, {
        ...years,
        annualNoticeOfChangeElectronicDeliveryLink: link,
      })}
    </EmbeddedLinkTextWrapper>
  );
}

/**
 * Takes visible out of the props so that the rest can be spread unchanged into the two sections.
 */
export function BenefitsPlanInfoModal({ visible, ...props }: PlanInfoProps & { visible: boolean }) {
  const { content, navigationHandler, styles } = useBenefitsContextOnly();
  const { buttonTitle, description, title } = content.annualNoticeOfChangeDocuments.planInfoDrawer;

  function onContactUsPress() {
    // Closes the drawer before navigating, so it is not left open over the contact screen.
    props.onPlanInfoModalDismiss();
    navigationHandler.linkTo({ action: AppUrl.CONTACT_US });
  }

  return (
    <Drawer
      buttons={[{ inverted: true, onPress: onContactUsPress, title: buttonTitle }]}
      onRequestClose={props.onPlanInfoModalDismiss}
      title={formatLabel(title, props.years)}
      visible={visible}
    >
      <View style={styles.parts.section}>
        <Text bodySmall>{formatLabel(description, props.years)}</Text>
        <InlineBoundary>
          <Documents {...props} />
        </InlineBoundary>
        <InlineBoundary expectedHeight={0}>
          <ElectronicDelivery {...props} />
        </InlineBoundary>
      </View>
    </Drawer>
  );
}
