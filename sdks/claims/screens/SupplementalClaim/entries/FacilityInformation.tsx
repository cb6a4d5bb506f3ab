/*
 * Shows the facilities of a claim and the drawer that adds one. The hook owns the list, the draft
 * form and the picker state; the component passes them on to the list and the drawer. Two controls
 * are in play: the claim's goes into the hook, while the draft's goes to the form in the drawer.
 */
import type { SectionProps } from '../claimForm';
import { AddEntryDrawer } from './AddEntryDrawer';
import { AddOnlineSupplementalBenefitClaimsFacilityForm } from './AddFacilityForm';
import { FacilityProviderInformation } from './FacilityProviderInformation';
import { useOnlineSupplementalBenefitClaimsFacilityInformation } from './useFacilityInformation';

export function OnlineSupplementalBenefitClaimsFacilityInformation({
  control,
  isRequired,
}: SectionProps & { isRequired: boolean }) {
  // isRequired changes nothing but the disclaimer below. The rule itself is the minimum in
  // getClaimSchema, so the caller must keep the two in agreement.
  const { content, ...section } = useOnlineSupplementalBenefitClaimsFacilityInformation({ control });

  return (
    <>
      <FacilityProviderInformation
        baseTestID="claims.onlineSupplementalBenefitClaimsSubmission.onlineSupplementalBenefitClaimsFacilityInformation"
        disclaimer={isRequired ? content.disclaimer : content.optionalDisclaimer}
        facilityProviderFields={section.facilityFields}
        linkText={content.addFacility}
        onAddPress={section.onAddFacilityPress}
        onDismiss={section.onDismiss}
      />
      <AddEntryDrawer
        onAddPress={section.onSavePress}
        onClose={section.onDrawerClose}
        picker={section.picker}
        title={content.addFacility}
        visible={section.isAdding}
      >
        <AddOnlineSupplementalBenefitClaimsFacilityForm
          control={section.formControl}
          onDateTimeIconPress={section.onDateTimeIconPress}
        />
      </AddEntryDrawer>
    </>
  );
}
