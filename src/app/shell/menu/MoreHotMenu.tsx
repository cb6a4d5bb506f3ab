import { Icon } from '@core/models';
import { Text, Touchable } from '@ui';

import { useTavrinContext } from '../../state';
import { MenuContainer } from './MenuContainer';
import { MenuSection } from './MenuSection';
import { menuStyles } from './menuStyles';
import { useMoreMenu } from './useMoreMenu';

export function MoreHotMenu() {
  const { businessContext, content } = useTavrinContext();
  const { familyDrawers, onSignOutPress, sections } = useMoreMenu();
  const styles = menuStyles(businessContext.theme);

  const signOutButton = (
    <Touchable onPress={onSignOutPress} style={styles.signOut} testID="app.signOut">
      {businessContext.getIcon(Icon.LOGOUT, { style: styles.sectionIcon })}
      <Text h5 style={styles.whiteText}>
        {content.signOut.label}
      </Text>
    </Touchable>
  );

  return (
    <MenuContainer footer={signOutButton}>
      {sections.map(({ entries, icon, id, title }) => (
        <MenuSection key={id} entries={entries} icon={icon} title={title} />
      ))}
      {familyDrawers}
    </MenuContainer>
  );
}
