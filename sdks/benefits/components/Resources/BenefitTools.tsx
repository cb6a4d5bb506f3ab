import { handleLinkNavigation } from '@core/device';
import { formatLabelJsx } from '@core/format';
import { Benefits, Icon } from '@core/models';
import { FeatureLink, PhoneLink, Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import type { BenefitTool } from '../../content/tools';
import { BenefitsURLConfig } from '../../contract';
import { usePartnerPage } from '../../hooks/usePartnerPage';
import { formatLink } from './formatLink';

const { ASK_A_DENTIST, DENTAL_HEALTH_ASSESSMENT } = Benefits.DentalTools;
const { INTERNAL } = Benefits.LinkType;

/** The tools of one kind of coverage. Some employers have their own arrangement with the fertility vendor. */
export function useToolsOf(coverageCode: Benefits.CoverageTypeCode, groupId: string): BenefitTool[] {
  const { content, features, navigationHandler } = useBenefitsContextOnly();
  return content.benefitTools.toolsData
    .filter(
      ({ coverageType, featureFlag }) =>
        coverageType === coverageCode && (!featureFlag || features.isEnabled(featureFlag)),
    )
    .filter(({ link, linkType }) => linkType !== INTERNAL || navigationHandler.canLinkTo(link))
    .map((tool) => (tool.infertilityText ? { ...tool, ...content.fertilityGroup.groups[groupId] } : tool));
}

export function BenefitTools({ tools }: { tools: BenefitTool[] }) {
  const { content, getIconNode, metrics, navigationHandler, styles } = useBenefitsContextOnly();
  const { browser, openPage } = usePartnerPage();

  function onBenefitToolLinkPress({ dentalTool, link, linkAction, linkType, text }: BenefitTool) {
    metrics.trackAction(formatLink(linkAction ?? text));
    if (dentalTool === DENTAL_HEALTH_ASSESSMENT) openPage(BenefitsURLConfig.DENTAL_ASSESSMENT);
    else if (linkType === INTERNAL)
      navigationHandler.linkTo({
        action: link,
        params: dentalTool === ASK_A_DENTIST ? content.dentalCategories : undefined,
      });
    else handleLinkNavigation(link);
  }

  function describe({ description = '', phoneNumber }: BenefitTool) {
    if (!phoneNumber) return description;
    const phoneLink = (
      <PhoneLink
        bodySmall
        displayNumber={phoneNumber}
        phoneNumber={phoneNumber}
        style={styles.benefitTools.phoneNumber}
      />
    );
    return <Text bodySmall>{formatLabelJsx(description, { phoneNumber: phoneLink })}</Text>;
  }

  return (
    <>
      {tools.map((tool) => (
        <FeatureLink
          key={tool.text}
          description={describe(tool)}
          icon={getIconNode(tool.icon)}
          linkAccessibilityLabel={`${tool.text} ${tool.linkAction ?? ''}`}
          linkIcon={getIconNode(Icon.EXTERNAL_LINK)}
          linkText={tool.linkAction}
          onPress={() => onBenefitToolLinkPress(tool)}
          testID={`benefits.tools.${tool.dentalTool ?? tool.coverageType}`}
          title={tool.text}
        />
      ))}
      {browser}
    </>
  );
}
