/*
 * Shows the vision vendor content that applies to a coverage, using the same getCourtesyParts
 * decision as the dental version. The texts and the link address come from content, so they can
 * change without touching this component.
 */
import { useBenefitsContextOnly } from '../../BenefitsContext';
import type { SelectedCoverage } from '../../hooks/useSelectedCoverage';
import { getCourtesyParts } from '../../utils/coverage/courtesy';
import { BenefitContent } from '../BenefitContent';
import { CourtesyLink } from './CourtesyLink';

export function VisionCourtesyLink({ coverage }: { coverage: SelectedCoverage }) {
  const { superiorVisionContent, visionCourtesyContent } = useBenefitsContextOnly().content.visionCourtesy;
  const { headerText, linkText, linkUrl } = visionCourtesyContent.eyequest;
  // The two flags are tested separately, and when neither is set the component renders nothing.
  const { showEyequestLink, showSuperiorVisionContent } = getCourtesyParts(coverage);
  return (
    <>
      {showSuperiorVisionContent && <BenefitContent content={superiorVisionContent} />}
      {showEyequestLink && <CourtesyLink header={headerText} linkText={linkText} linkUrl={linkUrl} />}
    </>
  );
}
