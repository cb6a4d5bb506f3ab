/*
 * Offers a check for actions in a block's dynamic text, and a mapping that fills the service's
 * base address into them. Entries are copied, so the content block itself stays unchanged.
 */
import { formatLabel } from '@core/format';
import type { ContentBlock } from '@core/models';

import { useProviderFinderContextOnly } from '../ProviderFinderContext';

/** Puts the address of the find-care site into the links of a text. */
export function useContentActionHostMapping() {
  const { reroRaroServiceBaseUrl } = useProviderFinderContextOnly();
  const hasActionInDynamicText = ({ dynamicText }: ContentBlock) =>
    dynamicText?.some(({ action }) => action !== undefined) ?? false;

  return {
    // A block without any action gives an empty string, not a list, so callers must handle both.
    actionHostMapping: (block: ContentBlock) =>
      hasActionInDynamicText(block)
        ? (block.dynamicText ?? []).map((entry) => ({
            ...entry,
            ...(entry.action && {
              action: formatLabel(entry.action, { FIND_CARE_SERVICE_BASE_URL: reroRaroServiceBaseUrl }),
            }),
          }))
        : '',
    hasActionInDynamicText,
  };
}
