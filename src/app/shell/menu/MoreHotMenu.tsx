/*
 * Puts the menu tab together: useMoreMenu supplies the sections, avatars, drawers and sign-out
 * handler, and MenuContainer frames them, with the sign-out button as its footer. Everything sits
 * in a native screen of its own whose only task is a light status bar.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Screen, ScreenContainer } from 'react-native-screens';

import { Icon } from '@core/models';
import { Text, Touchable } from '@ui';

import { useTavrinContext } from '../../state';
import { FamilyAvatars } from './FamilyAvatars';
import { MenuContainer } from './MenuContainer';
import { MenuSection } from './MenuSection';
import { menuStyles } from './menuStyles';
import { useMoreMenu } from './useMoreMenu';

/** What a stack's options do elsewhere: this tab has no stack, and an iPhone would draw a black clock over it. */
const LightStatusBar = ({ children }: { children: ReactNode }) => (
  <ScreenContainer style={layout.fill}>
    <Screen activityState={2} statusBarStyle="light" style={layout.fill}>
      {children}
    </Screen>
  </ScreenContainer>
);

export function MoreHotMenu() {
  const { businessContext, content } = useTavrinContext();
  const { familyAvatars, familyDrawers, onSignOutPress, sections } = useMoreMenu();
  const styles = menuStyles(businessContext.theme);

  const signOutButton = (
    <Touchable onPress={onSignOutPress} style={styles.signOut} testID="app.signOut">
      {businessContext.getIcon(Icon.LOGOUT, { style: styles.sectionIcon })}
      <Text h5 style={styles.whiteText}>
        {content.signOut.label}
      </Text>
    </Touchable>
  );

  // The avatars appear only if the hook found an entry for switching accounts, and they stand
  // above the sections. The drawers come from the same hook and must be rendered here for the
  // family actions to have something to open.
  return (
    <LightStatusBar>
      <MenuContainer footer={signOutButton}>
        {familyAvatars && <FamilyAvatars {...familyAvatars} />}
        {sections.map(({ entries, icon, id, title }) => (
          <MenuSection key={id} entries={entries} icon={icon} title={title} />
        ))}
        {familyDrawers}
      </MenuContainer>
    </LightStatusBar>
  );
}

/**
 * Both native wrappers need this to fill the tab. LightStatusBar reads it only when it renders,
 * after the module has loaded, so it may stand below its user.
 */
const layout = StyleSheet.create({ fill: { flex: 1 } });
