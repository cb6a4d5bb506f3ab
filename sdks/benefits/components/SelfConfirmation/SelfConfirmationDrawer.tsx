import { useState } from 'react';
import { View } from 'react-native';

import { afterInteractions } from '@core/device';
import { usePdfDownload } from '@core/files';
import { Benefits, Icon } from '@core/models';
import { CheckBox, Drawer, Field, InlineAlert, Link, Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { BenefitContent } from '../BenefitContent';

interface SelfConfirmationDrawerProps {
  benefitTypeCode: string;
  coverageKey: string;
  onClose: () => void;
  onSubmitted: () => void;
  visible: boolean;
}

export function SelfConfirmationDrawer({
  benefitTypeCode,
  coverageKey,
  onClose,
  onSubmitted,
  visible,
}: SelfConfirmationDrawerProps) {
  const { benefitsService, content, getIconNode, logger, styles } = useBenefitsContextOnly();
  const { confirmCondition, selfConfirmationPDFDocKey, selfConfirmationPDFFileName } = content.essentialExtraBenefits;
  const { intro, pdfLink, submit, submitError, title } = content.selfConfirmation;
  const [isConfirmed, setConfirmed] = useState(false);
  const [progress, setProgress] = useState<'failed' | 'sending'>();
  const { download } = usePdfDownload((error) => logger.error('Failed to download Plan documents pdf', { error }));

  function onPdfLinkPress() {
    onClose();
    async function load() {
      const form = benefitsService.getDownloadPdfDocument(
        coverageKey,
        selfConfirmationPDFDocKey,
        Benefits.DocumentType.EMPLOYEE_RESOURCE,
      );
      const [data] = await Promise.all([form, afterInteractions()]);
      return data;
    }
    void download({
      fileName: selfConfirmationPDFFileName,
      load,
      successMessage: content.benefitEmployerResources.downloadSuccessMessage,
    });
  }

  function onSubmitPress() {
    setProgress('sending');
    benefitsService.submitSelfConfirmation(coverageKey, benefitTypeCode).then(onSubmitted, () => setProgress('failed'));
  }

  return (
    <Drawer
      buttons={[{ disabled: !isConfirmed, loading: progress === 'sending', onPress: onSubmitPress, title: submit }]}
      onRequestClose={onClose}
      title={title}
      visible={visible}
    >
      <View style={styles.parts.section}>
        {progress === 'failed' && <InlineAlert type="error">{submitError}</InlineAlert>}
        <Text>{intro}</Text>
        <BenefitContent content={content.chronicConditionsContent} />
        <Link small icon={getIconNode(Icon.PDF)} label={pdfLink} onPress={onPdfLinkPress} />
        <Field reverse label={confirmCondition} type="checkbox">
          <CheckBox checked={isConfirmed} onPress={() => setConfirmed(!isConfirmed)} />
        </Field>
      </View>
    </Drawer>
  );
}
