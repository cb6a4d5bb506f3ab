/*
 * Shows the care providers of a claim and the drawer that adds one. The hook supplies the rows,
 * the draft form and the handlers, and the shared list and drawer display them.
 */
import type { SectionProps } from '../claimForm';
import { AddEntryDrawer } from './AddEntryDrawer';
import { AddOnlineSupplementalBenefitClaimsProviderForm } from './AddProviderForm';
import { FacilityProviderInformation } from './FacilityProviderInformation';
import { useOnlineSupplementalBenefitClaimsProviderInformation } from './useProviderInformation';

export function OnlineSupplementalBenefitClaimsProviderInformation(props: SectionProps) {
  // The draft's formControl is separate from the control in props, so a half-typed provider does
  // not reach the claim.
  const { content, ...section } = useOnlineSupplementalBenefitClaimsProviderInformation(props);

  // The form has a single picker field, so the picker's title and type are fixed and its result
  // always goes to the treatment date. The facility section has to track a selected field instead.
  return (
    <>
      <FacilityProviderInformation
        baseTestID="claims.onlineSupplementalBenefitClaimsSubmission.onlineSupplementalBenefitClaimsProviderInformation"
        disclaimer={content.disclaimer}
        facilityProviderFields={section.providerFields}
        linkText={content.addCareProvider}
        onAddPress={section.onAddCareProviderPress}
        onDismiss={section.onDismiss}
      />
      <AddEntryDrawer
        onAddPress={section.onAddProviderPress}
        onClose={section.onDrawerClose}
        picker={{ onSubmit: section.handleDateChange, title: content.labels.treatmentDate, type: 'date' }}
        title={content.addCareProvider}
        visible={section.isAdding}
      >
        <AddOnlineSupplementalBenefitClaimsProviderForm control={section.formControl} />
      </AddEntryDrawer>
    </>
  );
}
