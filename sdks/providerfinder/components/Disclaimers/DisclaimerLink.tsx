/*
 * Shows the link to the disclaimers, with a preview above it on request. The preview reports
 * whether its text is cut, and that report decides whether the link is needed. The exported
 * component keys the inner one by its inputs, so other inputs remount it and an earlier report
 * does not carry over.
 */
import { argumentsKey } from '@core/cache';
import { ArrowLink } from '@ui';

import type { DisclaimerInputs } from '../../navigation/routes';
import { DisclaimerContent } from './DisclaimerContent';
import { useDisclaimerLink } from './useDisclaimerLink';

function LinkOfAnswer(inputs: DisclaimerInputs) {
  const { content, isVisible, onLinkPress, overrideLinkVisibility, setOverrideLinkVisibility } =
    useDisclaimerLink(inputs);
  const { viewPartial } = inputs;
  if (!isVisible) return null;

  return (
    <>
      {viewPartial && <DisclaimerContent {...inputs} overrideDisclaimerLinkVisibility={setOverrideLinkVisibility} />}
      {overrideLinkVisibility && (
        <ArrowLink
          label={viewPartial ? content.viewMore : content.viewDisclaimer}
          onPress={onLinkPress}
          role="link"
          testID="disclaimer-link"
        />
      )}
    </>
  );
}

/** Leads to the disclaimers that an answer carries. With `viewPartial` the first one begins right here. */
export const DisclaimerLink = (inputs: DisclaimerInputs) => <LinkOfAnswer key={argumentsKey([inputs])} {...inputs} />;
