/*
 * Turns the disclaimer ids for an answer into content ready to render, in a fixed order: messages,
 * then tab disclaimers, then data disclaimers.
 */
import { useContentActionHostMapping } from '../../hooks/useContentActionHostMapping';
import type { DisclaimerInputs } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import { useGetDisclaimers } from './useGetDisclaimers';

export function useDisclaimerContent(inputs: DisclaimerInputs) {
  const { content, getIllustration, styles, testId } = useProviderFinderContext('disclaimerContent');
  const { dataDisclaimers, messages, tabDisclaimers } = useGetDisclaimers(inputs).disclaimers;
  const { actionHostMapping } = useContentActionHostMapping();

  const disclaimers = [...messages, ...tabDisclaimers, ...dataDisclaimers].map((id) => {
    // Only the first block gets the test id and, where the mapping yields one, the dynamic text;
    // the rest pass through unchanged. An id whose content is empty stays in the list with an
    // empty array.
    const [first, ...rest] = content[id].content;
    const dynamicText = first && actionHostMapping(first);
    return {
      content: first ? [{ ...first, ...(dynamicText && { dynamicText }), testID: testId(id) }, ...rest] : [],
      id,
    };
  });
  return { content, disclaimers, getIllustration, styles, testId };
}
