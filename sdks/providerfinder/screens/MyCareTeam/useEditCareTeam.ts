/*
 * Lends the header of the screen beneath to the care team editor while that is open. Back is
 * blocked by gesture, header button and back press, which leaves the close icon as the way out in
 * the header. Unmounting gives the header back its former title and behaviour.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useLayoutEffect } from 'react';

import { useAnalyticsOnFocus } from '@core/hooks';
import { Icon } from '@core/models';
import { onBackPress } from '@platform/backButton';

import { useProviderFinderContext, useProviderFinderContextOnly } from '../../ProviderFinderContext';
import { PROVIDER_FINDER_TAGS } from '../../tags';

const { ACTIONS, STATES } = PROVIDER_FINDER_TAGS;

export function useEditCareTeam({ onClosePress }: { onClosePress: () => void }) {
  const { content, metrics, navigation, styles, theme } = useProviderFinderContext('editCareTeam');
  const { title } = useProviderFinderContextOnly().content.myCareTeam;
  const { setRightIcon } = theme.headers.useSetHeaderIcons();
  useAnalyticsOnFocus({ tag: STATES.EDIT_CARE_TEAM });
  // Returning true marks the back press as handled, so it does not leave the screen. The empty
  // dependency list keeps one callback, and thus one subscription per focus.
  useFocusEffect(useCallback(() => onBackPress(() => true), []));

  // Reads the latest callback and metrics without being a dependency of the effect below.
  // `MyCareTeam` passes a new arrow function on each render, which would otherwise reset the
  // header every time.
  const close = useEffectEvent(() => {
    metrics.trackAction(ACTIONS.CARE_TEAM_EDIT_CARE_TEAM_CLOSE_ICON);
    onClosePress();
  });
  // Runs before the screen is painted, so the old header is not seen over the editor. The cleanup
  // must undo each option set here, as the navigation belongs to a screen that lives on.
  useLayoutEffect(() => {
    navigation.setOptions({ gestureEnabled: false, headerBackVisible: false, title: content.editCareTeam });
    setRightIcon(Icon.CLOSE_LEFT_RAIL, { accessibilityLabel: content.editCareTeam, onPress: () => close() });
    return () =>
      navigation.setOptions({ gestureEnabled: true, headerBackVisible: true, headerRight: undefined, title });
  }, [content, navigation, setRightIcon, title]);

  return { styles, theme };
}
