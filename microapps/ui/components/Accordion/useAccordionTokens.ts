import { useIsMobile } from '@microapps/runtime/device';
import { accordionStates, accordionVariants } from '@models/lib/common/theme';
import { useMemo } from 'react';

import { applyTokenLayers, type TokenOverrides, useComponentsTheme } from '../../theme';

export type AccordionVariant = (typeof accordionVariants)[number];

interface AccordionState {
  expanded?: boolean;
  tokens?: TokenOverrides<'accordion'>;
  variant?: AccordionVariant;
}

/** The look of the levels is for phones, where they stand under each other. */
export function useAccordionTokens({ expanded, tokens: overrides, variant }: AccordionState) {
  const { dimensions, tokens } = useComponentsTheme('accordion', overrides);
  const isMobile = useIsMobile();
  const shownVariant = variant === 'multilevel' && !isMobile ? undefined : variant;
  const layered = useMemo(
    () =>
      applyTokenLayers(tokens, {
        active: { expanded, ...(shownVariant && { [shownVariant]: true }) },
        states: accordionStates,
        variants: accordionVariants,
      }),
    [expanded, shownVariant, tokens],
  );
  return { dimensions, tokens: layered };
}
