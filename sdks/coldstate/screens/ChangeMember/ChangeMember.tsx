/*
 * Lists the stored accounts, each with a masked username and its kind of plan, for the user to
 * choose from. It serves as a screen of its own and also stands in for the menu when `MenuLanding`
 * needs a first choice.
 */
import { ScrollView } from 'react-native';

import { Icon } from '@core/models';
import { maskText } from '@core/utils';
import { NavigationLink, SubsectionHeader } from '@ui';

import { MenuContainer } from '../../components/MenuContainer';
import { useChangeMember } from './useChangeMember';

/**
 * Keeps the first four and last two characters out of the masked range: a name of 10 characters is
 * masked from 4 until 8.
 */
const mask = (username: string) => maskText(username, { from: 4, maskLength: 5, until: username.length - 2 });

/**
 * Usernames serve as list keys, so they must be unique among the stored accounts.
 */
export function ChangeMember() {
  const { getAccountType, getIcon, labels, onStoredAccountLinkPress, state, styles } = useChangeMember();
  return (
    <MenuContainer description={labels.selectMemberMenu.description} title={labels.title}>
      <SubsectionHeader styles={styles.sectionHeader} title={labels.selectMemberMenu.selectMember} />
      <ScrollView contentContainerStyle={styles.accounts}>
        {state.storedAccounts.map((account) => (
          <NavigationLink
            key={account.username}
            icon={getIcon(Icon.USER_MALE_CIRCLE)}
            inverted
            label={mask(account.username)}
            onPress={() => onStoredAccountLinkPress(account)}
            subtitle={getAccountType(account)}
            testID={`coldState.selectMemberMenu.${account.username}`}
          />
        ))}
      </ScrollView>
    </MenuContainer>
  );
}
