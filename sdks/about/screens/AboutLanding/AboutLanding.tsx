/*
 * Draws the rows from `useAboutLanding` as links, keeping `flag` back as the React key.
 */
import { NavigationLink, ScrollView } from '@ui';

import { useAboutLanding } from './useAboutLanding';

export function AboutLanding() {
  const { rows } = useAboutLanding();
  return (
    <ScrollView>
      {rows.map(({ flag, ...row }) => (
        <NavigationLink key={flag} {...row} />
      ))}
    </ScrollView>
  );
}
