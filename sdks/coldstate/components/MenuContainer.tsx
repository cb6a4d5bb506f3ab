/*
 * Frames a menu screen with a heading, a description and a close button above its children.
 * Closing pops the stack when it can, and otherwise links to login.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { AppUrl, Icon } from '@core/models';
import { useFocusOnArrival } from '@core/navigation';
import { Text, Touchable } from '@ui';

import { useColdStateContext } from '../ColdStateContext';

interface MenuContainerProps {
  children: ReactNode;
  description: string;
  title: string;
}

export function MenuContainer({ children, description, title }: MenuContainerProps) {
  // The context holds the sheets of the whole SDK, hence the name sheets; only the menuContainer
  // part is used below.
  const { content, getIcon, navigation, navigationHandler, styles: sheets } = useColdStateContext();
  const styles = sheets.menuContainer;

  // A link can start the app on the menu, with nothing beneath it.
  const close = () =>
    navigation.canGoBack() ? navigation.goBack() : navigationHandler.linkTo({ action: AppUrl.LOGIN });

  // useFocusOnArrival is called inside the JSX. That works because no condition or early return
  // comes before it: hooks must run in the same order on every render.
  return (
    <SafeAreaView style={styles.container}>
      <View style={styles.header}>
        <View style={styles.titles}>
          <Text ref={useFocusOnArrival()} h1 role="heading" style={styles.text}>
            {title}
          </Text>
          <Text caption style={styles.text}>
            {description}
          </Text>
        </View>
        <Touchable
          aria-label={content.menuLanding.goBack}
          onPress={close}
          style={styles.closeButton}
          testID="coldState.menuLanding.goBack"
        >
          {getIcon(Icon.DELETE, { style: styles.closeIcon })}
        </Touchable>
      </View>
      {children}
    </SafeAreaView>
  );
}
