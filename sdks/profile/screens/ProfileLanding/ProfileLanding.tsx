import { ScrollView, Text } from '@ui';

import { useProfileContext } from '../../ProfileContext';

export function ProfileLanding() {
  const { content } = useProfileContext();
  return (
    <ScrollView>
      <Text>{content.landing.title}</Text>
    </ScrollView>
  );
}
