/*
 * Draws the menu before login as a list of titled sections. `useMenuLanding` supplies the sections
 * and handles presses, so a row here only knows how to look.
 */
import { SectionList, View } from 'react-native';

import { Icon } from '@core/models';
import { SubsectionHeader, Text, Touchable } from '@ui';

import { MenuContainer } from '../../components/MenuContainer';
import { ChangeMember } from '../ChangeMember/ChangeMember';
import type { MenuEntry } from './menuSections';
import { useMenuLanding } from './useMenuLanding';

export function MenuLanding() {
  const { getIcon, labels, menuData, needsInitialSelection, onMenuItemPress, showChangeState, styles } =
    useMenuLanding();
  // The member list takes the menu's place within the same route. The hook has already run, so
  // returning here does not change the order of hooks.
  if (needsInitialSelection) return <ChangeMember />;

  // The dot replaces the end icon, even on an external entry. The test ID is the title without
  // spaces, "My Cards" giving `MyCards`, so it changes with the content's wording.
  const renderEntry = (entry: MenuEntry) => (
    <Touchable
      aria-label={entry.title}
      onPress={() => onMenuItemPress(entry)}
      role="link"
      style={styles.row}
      testID={`coldState.menuLanding.${entry.title.replace(/ /g, '')}`}
    >
      {getIcon(entry.icon, { style: styles.icon })}
      <Text bodySmall style={styles.label}>
        {entry.title}
      </Text>
      {entry.notification ? (
        <View style={styles.notification} />
      ) : (
        getIcon(entry.external ? Icon.EXTERNAL_LINK : Icon.ANGLE_RIGHT, { style: styles.endIcon })
      )}
    </Touchable>
  );

  // The high `initialNumToRender` draws a menu of up to 100 rows in the first pass. Titles are the
  // row keys, so they must differ within a section.
  return (
    <MenuContainer description={showChangeState ? labels.state : labels.accountType} title={labels.title}>
      <SectionList
        initialNumToRender={100}
        keyExtractor={({ title }) => title}
        renderItem={({ item }) => renderEntry(item)}
        renderSectionHeader={({ section: { title } }) =>
          title ? <SubsectionHeader styles={styles.sectionHeader} title={title} /> : null
        }
        sections={menuData}
        stickySectionHeadersEnabled={false}
        testID="coldstate.menulanding.listitem"
      />
    </MenuContainer>
  );
}
