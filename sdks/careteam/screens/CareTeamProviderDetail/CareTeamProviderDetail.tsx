/*
 * Draws one person as a card with the ways to reach them. The button to change the doctor appears
 * when the hook returns a handler for it, which the coordinator's branch doesn't.
 */
import { Button, CTACardList, ScrollView } from '@ui';

import { useCareTeamProviderDetail } from './useCareTeamProviderDetail';

export function CareTeamProviderDetail() {
  const { content, icon, name, onChangeDoctorPress, role, styles, ways } = useCareTeamProviderDetail();
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <CTACardList icon={icon} items={ways} subtitle={role} title={name} />
      {onChangeDoctorPress && <Button inverted onPress={onChangeDoctorPress} title={content.changeDoctor} />}
    </ScrollView>
  );
}
