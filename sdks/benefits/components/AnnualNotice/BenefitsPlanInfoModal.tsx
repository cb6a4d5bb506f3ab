import { useState } from 'react';
import { View } from 'react-native';

import { usePdfDownload } from '@core/files';
import { formatLabel, formatLabelJsx } from '@core/format';
import { AppUrl, Icon, Profile } from '@core/models';
import { useAsyncResource } from '@core/sdk';
import { Drawer, EmbeddedLinkTextWrapper, InlineAlert, InlineBoundary, Link, Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { type AnnualNoticeDocument, BENEFITS_TAGS } from '../../contract';

const { ANNUAL_NOTICE_OF_CHANGE } = Profile.PreferenceType;

interface PlanInfoProps {
  contractUid: string;
  coverageKey: string;
  onPlanInfoModalDismiss: () => void;
  years: { currentYear: number; nextYear: number };
}

function Documents({ contractUid, coverageKey, years }: PlanInfoProps) {
  const { benefitsService, content, getIconNode } = useBenefitsContextOnly();
  const [readDocuments] = useAsyncResource(
    benefitsService.getAnnualNoticeOfChangeDocuments,
    contractUid,
    years.nextYear,
  );
  const [hasFailed, setFailed] = useState(false);
  const { download, downloadingName, isDownloading } = usePdfDownload(() => setFailed(true));
  const { planDocuments } = readDocuments();
  if (planDocuments.length === 0) return <InlineAlert type="info">{content.benefitSummary.dataNotFound}</InlineAlert>;

  function open({ documentDescription: fileName, documentTypeCode, uri }: AnnualNoticeDocument) {
    setFailed(false);
    const load = () => benefitsService.getDownloadPdfDocument(coverageKey, uri, documentTypeCode);
    void download({ fileName, load, successMessage: content.annualNoticeOfChangeDocuments.downloadSuccessMessage });
  }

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
          onPress={() => open(document)}
        />
      ))}
    </View>
  );
}

/** For members who still get the notice some other way than by e-mail. */
function ElectronicDelivery({ onPlanInfoModalDismiss, years }: PlanInfoProps) {
  const {
    content: { annualNoticeOfChangeDocuments: content },
    metrics,
    navigationHandler,
    profileService,
    styles,
  } = useBenefitsContextOnly();
  // oxlint-disable-next-line typescript/unbound-method -- a service binds its own methods
  const [readPreferences] = useAsyncResource(profileService.getCommunicationPreferences);
  const annualNoticeOfChangeElectronicDeliveryLinkEnabled = readPreferences().preferences.some(
    ({ contactMethods, preference }) =>
      preference.type === ANNUAL_NOTICE_OF_CHANGE &&
      contactMethods.some(({ code, selected }) => selected && code !== Profile.ContactPointSystem.EMAIL),
  );
  if (!annualNoticeOfChangeElectronicDeliveryLinkEnabled) return null;

  function onElectronicDeliveryLinkPress() {
    metrics.trackAction(BENEFITS_TAGS.ACTIONS.BENEFITS_ANNUAL_NOTICE_OF_CHANGE_PLAN_DOCUMENT_LINK);
    navigationHandler.linkTo({
      action: AppUrl.PLAN_NOTIFICATIONS,
      params: { preferenceId: ANNUAL_NOTICE_OF_CHANGE },
    });
    onPlanInfoModalDismiss();
  }

  const link = (
    <Text onPress={onElectronicDeliveryLinkPress} style={styles.annualNoticeOfChange.linkText}>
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

export function BenefitsPlanInfoModal({ visible, ...props }: PlanInfoProps & { visible: boolean }) {
  const { content, navigationHandler, styles } = useBenefitsContextOnly();
  const { buttonTitle, description, title } = content.annualNoticeOfChangeDocuments.planInfoDrawer;

  function onContactUsPress() {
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
