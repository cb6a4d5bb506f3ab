/*
 * Lists further programs of the same provider as links that open their websites. The list is read
 * during render, so a parent has to supply the boundary around it, as the detail screen does.
 */
import { View } from 'react-native';

import { handleLinkNavigation } from '@core/device';
import { useAsyncResource } from '@core/sdk';
import { NavigationLink, Text } from '@ui';

import { useCommunityResourcesContext } from '../../CommunityResourcesContext';

export function OtherPrograms({ providerId }: { providerId: string }) {
  const { communityResourcesService, content } = useCommunityResourcesContext('resourceDetail');
  // The provider's id is the argument of the request, passed beside the service method instead of
  // being bound in a new function on each render.
  const [readPrograms] = useAsyncResource(communityResourcesService.getOtherPrograms, providerId);
  return (
    <View>
      <Text h5 role="heading">
        {content.otherPrograms}
      </Text>
      {readPrograms().map(({ name, website }) => (
        <NavigationLink
          key={name}
          accessibilityLabel={name}
          external
          label={name}
          onPress={() => handleLinkNavigation(website)}
        />
      ))}
    </View>
  );
}
