export { getCostShareContent } from './lines';
export { getSelectedCoverageType, getSelfConfirmationBenefitDetails } from './statusTexts';
export { formatBenefitValue } from './values';
