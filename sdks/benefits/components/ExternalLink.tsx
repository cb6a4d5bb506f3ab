/*
 * Wraps the shared Link with the external link icon placed at its end.
 */
import type { ComponentProps } from 'react';

import { Icon } from '@core/models';
import { Link } from '@ui';

import { useBenefitsContextOnly } from '../BenefitsContext';

export function ExternalLink(props: ComponentProps<typeof Link>) {
  // Props are spread last, so a caller can override the icon or its position.
  return <Link iconEnd icon={useBenefitsContextOnly().getIconNode(Icon.EXTERNAL_LINK)} {...props} />;
}
