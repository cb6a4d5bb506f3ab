/*
 * Shows the member's and the caregiver's details for a last check before the account is created.
 * Everything displayed is read from the registration state through useCaregiverReview, so a saved
 * edit appears here on return. The screen changes no data itself: its buttons and the edit link
 * call the hook's handlers.
 */
import { View } from 'react-native';

import { formatAddress, getFullName } from '@core/format';
import { CaregiverType } from '@core/models';
import { Button, DetailRow, Link, SubsectionHeader, withPageAlert } from '@ui';

import { FormScreen } from '../../components/FormScreen';
import { useCaregiverReview } from './useCaregiverReview';

export const CaregiverReview = withPageAlert(function CaregiverReview() {
  const { labels, onCancelPress, onEditPress, onSubmitPress, registrationInformation, styles } = useCaregiverReview();
  const { memberInfo, registrationData } = registrationInformation;
  const { caregiver } = registrationData;
  // Without a caregiver there is nothing to review, and the code below reads its fields unguarded.
  // The hook has to stay above this return, since hooks must run in the same order on each render.
  if (!caregiver) return null;
  // The address row joins up to three parts with line breaks and drops empty ones. With
  // streetAddress1 '1 Main St' and an empty streetAddress2, the formatted address follows directly
  // on the second line, with no blank line between.
  const { address } = caregiver;

  const footer = (
    <>
      <Button onPress={onSubmitPress} testID="auth.caregiver.review.submit" title={labels.submit} />
      <Button inverted onPress={onCancelPress} testID="auth.caregiver.review.cancel" title={labels.cancel} />
    </>
  );

  return (
    <FormScreen footer={footer} heading={labels.header} subheader={labels.subheader} testID="auth.caregiver.review">
      <SubsectionHeader fullWidth title={labels.memberSection} />
      <View style={styles.section}>
        <DetailRow label={labels.name} value={getFullName(memberInfo)} />
        <DetailRow label={labels.dateOfBirth} value={memberInfo.dateOfBirth} />
      </View>
      <SubsectionHeader fullWidth title={labels.caregiverSection} />
      <View style={styles.section}>
        <DetailRow
          label={labels.role}
          value={caregiver.type === CaregiverType.PARENT ? labels.parent : labels.guardian}
        />
        <DetailRow label={labels.name} value={getFullName(caregiver)} />
        <DetailRow label={labels.dateOfBirth} value={caregiver.dateOfBirth} />
        <DetailRow label={labels.phoneNumber} value={caregiver.phoneNumber} />
        <DetailRow
          label={labels.address}
          value={[address.streetAddress1, address.streetAddress2, formatAddress(address)].filter(Boolean).join('\n')}
        />
        <Link label={labels.edit} onPress={onEditPress} testID="auth.caregiver.review.edit" />
      </View>
    </FormScreen>
  );
});
