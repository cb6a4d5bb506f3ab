/*
 * Draws one member as a circle with initials, or with an icon for the entry that stands for the
 * family. The diameter comes from a context, so a surrounding row can size all its avatars at
 * once, and the sheet adds the selected and disabled looks.
 */
import { createContext, use } from 'react';
import { View } from 'react-native';

import { getFullName, getInitials } from '@core/format';

import { useStyles } from '../../theming/ComponentsContext';
import { applyLayers } from '../../theming/layers';
import type { StyleOverrides } from '../../theming/makeStyles';
import { Text } from '../Text/Text';
import type { ToggleUser } from './user';
import { DEFAULT_AVATAR_SIZE, userAvatarStates } from './userToggleStyles';

/**
 * An avatar outside a provider falls back to the default size.
 */
export const UserAvatarSizeContext = createContext(DEFAULT_AVATAR_SIZE);

interface UserAvatarProps {
  index?: number;
  item: ToggleUser;
  selected?: boolean;
  styles?: StyleOverrides<'userAvatar'>;
}

export function UserAvatar({ index = 0, item, selected, styles: overrides }: UserAvatarProps) {
  const size = use(UserAvatarSizeContext);
  const styles = applyLayers(useStyles('userAvatar', overrides), {
    params: { disabled: item.isDisabled, selected },
    states: userAvatarStates,
  });

  // Half the size as radius makes the square a circle. `styles.user` comes later in the list, so a
  // width, height or radius set there would win over the context's size.
  return (
    <View
      aria-label={getFullName(item)}
      role="img"
      style={[{ borderRadius: size / 2, height: size, width: size }, styles.user]}
      testID={item.isFamily ? 'family-icon' : `user-icon-${index}`}
    >
      {item.isFamily ? (
        <styles.FamilyIcon style={styles.familyIcon} />
      ) : (
        <Text caption2 styles={styles.initialsText}>
          {getInitials(item)}
        </Text>
      )}
    </View>
  );
}
