/*
 * Lists the benefit tools as link cards. What a press does is decided in useBenefitTools, which
 * also supplies the browser element rendered after the cards.
 */
import { formatLabelJsx } from '@core/format';
import { Icon } from '@core/models';
import { FeatureLink, PhoneLink, Text } from '@ui';

import type { BenefitTool } from '../../content/tools';
import { useBenefitTools } from './useBenefitTools';

export function BenefitTools({ tools }: { tools: BenefitTool[] }) {
  const { browser, getIconNode, onBenefitToolLinkPress, styles } = useBenefitTools();

  // Gives plain text, or, for a tool with a phone number, text in which the phoneNumber
  // placeholder has become a link that can be pressed. The default description keeps the label a
  // string when the content has none.
  function describe({ description = '', phoneNumber }: BenefitTool) {
    if (!phoneNumber) return description;
    const phoneLink = (
      <PhoneLink bodySmall displayNumber={phoneNumber} phoneNumber={phoneNumber} style={styles.phoneNumber} />
    );
    return <Text bodySmall>{formatLabelJsx(description, { phoneNumber: phoneLink })}</Text>;
  }

  // Cards are keyed by their title, so titles have to differ within one list.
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
