/*
 * Renders a list of landing links, turning text keys into wording and paths into press handlers.
 * The sections that use it supply constant tables, and this component decides at render time which
 * entries to show.
 */
import type { AppUrl, Icon } from '@core/models';
import { NavigationLink } from '@ui';

import type { PharmacyContent } from '../../content';
import { usePharmacyLinks } from '../../hooks/usePharmacyLinks';
import { usePharmacyContext } from '../../PharmacyContext';

type TextKey = keyof PharmacyContent['pharmacyLanding'];

export interface LandingLink {
  icon: Icon;
  label: TextKey;
  path: AppUrl;
  subtitle?: TextKey;
  testID: string;
}

const WITHOUT_RULE = { borderBottom: { borderBottomWidth: 0 } };

/** A link whose destination the app does not have is left out. */
export function Links({ links }: { links: LandingLink[] }) {
  const { content, getIconNode } = usePharmacyContext();
  const linkTo = usePharmacyLinks();
  // Filtering comes before the last index is computed: if the last of four links is unavailable,
  // the third loses its bottom border instead.
  const offered = links.filter(({ path }) => linkTo(path));

  return offered.map(({ icon, label, path, subtitle, testID }, index) => (
    <NavigationLink
      key={testID}
      icon={getIconNode(icon)}
      label={content.pharmacyLanding[label]}
      onPress={linkTo(path)}
      styles={index === offered.length - 1 ? WITHOUT_RULE : undefined}
      subtitle={subtitle && content.pharmacyLanding[subtitle]}
      testID={testID}
    />
  ));
}
