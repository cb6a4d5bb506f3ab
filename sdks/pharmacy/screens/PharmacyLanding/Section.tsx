import type { ReactNode } from 'react';

import { Card, NavigationLink, Text } from '@ui';

import { usePharmacyLinks } from '../../hooks/usePharmacyLinks';
import { usePharmacyContext } from '../../PharmacyContext';
import type { LandingLink } from './links';

const WITHOUT_RULE = { borderBottom: { borderBottomWidth: 0 } };

export function Section({ children, id, title }: { children: ReactNode; id: string; title: string }) {
  const { styles } = usePharmacyContext();
  return (
    <>
      <Text h3 role="heading" style={styles.pharmacyLanding.heading} testID={`pharmacy.landing.${id}`}>
        {title}
      </Text>
      <Card>{children}</Card>
    </>
  );
}

export function Links({ links }: { links: LandingLink[] }) {
  const { content, getIconNode } = usePharmacyContext();
  const linkTo = usePharmacyLinks();
  const offered = links.filter(([, , path]) => linkTo(path));

  return offered.map(([id, icon, path, label, subtitle], index) => (
    <NavigationLink
      key={id}
      icon={getIconNode(icon)}
      label={content.pharmacyLanding[label]}
      onPress={linkTo(path)}
      styles={index === offered.length - 1 ? WITHOUT_RULE : undefined}
      subtitle={subtitle && content.pharmacyLanding[subtitle]}
      testID={`pharmacy.landing.${id}`}
    />
  ));
}
