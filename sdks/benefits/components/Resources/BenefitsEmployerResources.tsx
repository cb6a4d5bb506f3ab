import { View } from 'react-native';

import { handleLinkNavigation } from '@core/device';
import { usePdfDownload } from '@core/files';
import { Benefits, type ContentBlock, Icon } from '@core/models';
import { LoadingIndicator } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { BenefitContent } from '../BenefitContent';
import { formatLink } from './formatLink';

export function BenefitsEmployerResources({ blocks, coverageKey }: { blocks: ContentBlock[]; coverageKey: string }) {
  const { benefitsService, content, getIcon, logger, metrics, styles } = useBenefitsContextOnly();
  const { download, isDownloading } = usePdfDownload((error) =>
    logger.error('Failed to download employee resource pdf documents', { error }),
  );

  function onEmployerResourceLinkPress(address: string, linkText: string) {
    metrics.trackAction(formatLink(linkText));
    if (!address.endsWith('.pdf')) return handleLinkNavigation(address);
    void download({
      fileName: address.slice(address.lastIndexOf('/') + 1).replace('.pdf', ''),
      load: () => benefitsService.getDownloadPdfDocument(coverageKey, address, Benefits.DocumentType.EMPLOYEE_RESOURCE),
      successMessage: content.benefitEmployerResources.downloadSuccessMessage,
    });
  }

  return (
    <>
      {isDownloading && <LoadingIndicator size="large" testID="benefits.planDocuments.loadingIndicator" />}
      <View style={styles.employerResources.container}>
        {getIcon(Icon.COMMERCIAL_DEVELOPMENT_MANAGEMENT, { style: styles.employerResources.icon })}
        <View style={styles.parts.grow}>
          <BenefitContent content={blocks} linkAction={onEmployerResourceLinkPress} />
        </View>
      </View>
    </>
  );
}
