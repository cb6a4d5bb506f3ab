/*
 * Shows an employer's own content blocks beside an icon and hands link presses to the hook, which
 * either downloads a PDF or follows the link. The loading indicator is added above the blocks
 * instead of replacing them, so the content stays in place during a download.
 */
import { View } from 'react-native';

import { type ContentBlock, Icon } from '@core/models';
import { LoadingIndicator, useHasLargeText } from '@ui';

import { BenefitContent } from '../BenefitContent';
import { useBenefitsEmployerResources } from './useBenefitsEmployerResources';

export function BenefitsEmployerResources({ blocks, coverageKey }: { blocks: ContentBlock[]; coverageKey: string }) {
  const { getIcon, isDownloading, onEmployerResourceLinkPress, styles } = useBenefitsEmployerResources(coverageKey);
  // With large text the icon is left out, which gives its width to the content.
  const showsIcon = !useHasLargeText();
  return (
    <>
      {isDownloading && <LoadingIndicator size="large" testID="benefits.planDocuments.loadingIndicator" />}
      <View style={styles.employerResources.container}>
        {showsIcon && getIcon(Icon.COMMERCIAL_DEVELOPMENT_MANAGEMENT, { style: styles.employerResources.icon })}
        <View style={styles.parts.grow}>
          <BenefitContent content={blocks} linkAction={onEmployerResourceLinkPress} />
        </View>
      </View>
    </>
  );
}
