/*
 * Shows the disclaimer and the fraud notice, and beneath them the box with which the member
 * certifies the claim. The tick is stored as `selfAttested` at the top level of the form, outside
 * the sections' answers, and `useSupplementalClaim` clears it when those answers or the files
 * change.
 */
import { View } from 'react-native';

import { ContentRenderer, Text } from '@ui';

import { useClaimsContextOnly } from '../../../ClaimsContext';
import { FormCheckBox } from '../../../components/Form/FormChoices';
import type { SectionProps } from '../claimForm';

export function OnlineSupplementalBenefitClaimSelfAttestation({ control }: SectionProps) {
  const { content, styles } = useClaimsContextOnly();
  const { disclaimer, selfAttestLabel } = content.onlineSupplementalClaimSelfAttestation;
  return (
    <>
      <View style={styles.onlineSupplementalClaim.note}>
        <ContentRenderer content={disclaimer} noScrollView />
        <Text bodySmall>{content.fraudNotice}</Text>
      </View>
      <FormCheckBox
        control={control}
        label={selfAttestLabel}
        name="selfAttested"
        testID="claims.supplementalClaims.selfAttestCheckBox"
      />
    </>
  );
}
