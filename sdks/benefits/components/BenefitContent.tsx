/*
 * Renders rich content in the compact style, without a scroll view, so scrolling is left to the
 * surrounding screen.
 */
import type { ComponentProps } from 'react';

import { ContentRenderer } from '@ui';

import { useBenefitsContextOnly } from '../BenefitsContext';

export function BenefitContent(props: Pick<ComponentProps<typeof ContentRenderer>, 'content' | 'linkAction'>) {
  return <ContentRenderer noScrollView styles={useBenefitsContextOnly().styles.compactContent} {...props} />;
}
