/*
 * Presents a carve-out vendor's header, optional descriptions and link for one coverage code.
 * useCarveOutSso loads the details and decides where the link leads; an absent or empty
 * description adds no blank text.
 */
import type { Benefits } from '@core/models';
import { Card, ExternalLink, Text } from '@ui';

import { useCarveOutSso } from './useCarveOutSso';

export function CarveOutSso({ coverageCode }: { coverageCode: Benefits.CoverageTypeCode }) {
  const { browser, carveOutData, onLinkPress, styles } = useCarveOutSso(coverageCode);
  const { buttonText, description, header, subDescription } = carveOutData;

  return (
    <Card flat styles={styles.parts.card}>
      <Text h5 role="heading">
        {header}
      </Text>
      {description ? <Text>{description}</Text> : null}
      {subDescription ? <Text>{subDescription}</Text> : null}
      <ExternalLink label={buttonText} onPress={onLinkPress} testID="benefits.carveOut.link" />
      {browser}
    </Card>
  );
}
