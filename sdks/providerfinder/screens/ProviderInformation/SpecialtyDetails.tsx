/*
 * Describes a medical specialty from the first entry that the service returns. The entry is boiled
 * down to a description, a heading and a shorter title for the screen, and that last one is handed
 * up to the parent, which owns the navigation title.
 */
import { useEffect } from 'react';

import { useAnalyticsOnFocus } from '@core/hooks';
import { useAsyncResource } from '@core/sdk';
import { Text } from '@ui';

import { NoInfo } from '../../components/NoInfo/NoInfo';
import { ProviderInformationType } from '../../constants';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { HealthwiseDescriptions, TaxonomyCodes } from '../../services/types';
import { PROVIDER_FINDER_TAGS } from '../../tags';

type Entry = HealthwiseDescriptions['healthwiseDescription'][number];

/** The description in blocks wins over the plain one, also where it has no paragraphs. */
export function readSpecialty({ description, name, structuredDescription: blocks }: Entry) {
  // Collects the texts of one kind of block in their order. Blocks without text vanish, as flatMap
  // flattens the empty array, and missing blocks give an empty list.
  const textsOf = (kind: string) => blocks?.flatMap(({ text, type }) => (type === kind && text ? text : [])) ?? [];
  // An empty block list is truthy, so the description is then an empty string and the plain one is
  // not used. The heading is the first title block or else the whole name, while the screen title
  // stops at the first comma: "Cardiology, Pediatric" gives "Cardiology".
  return {
    description: blocks ? textsOf('paragraph').join('\n\n') : description,
    screenTitle: name?.split(',')[0],
    title: textsOf('title')[0] ?? name,
  };
}

interface SpecialtyDetailsProps {
  healthWiseRequest: TaxonomyCodes;
  setSpecialtyTitle: (title: string) => void;
}

/** What doctors of a specialty do. */
export function SpecialtyDetails({ healthWiseRequest, setSpecialtyTitle }: SpecialtyDetailsProps) {
  const { providerFinderService, styles } = useProviderFinderContext('providerDetails');
  useAnalyticsOnFocus({ tag: PROVIDER_FINDER_TAGS.STATES.PROVIDER_DETAILS_SPECIALITY });
  const [readDescription] = useAsyncResource(providerFinderService.getHealthwiseDescription, healthWiseRequest);
  // An empty list leaves entry undefined, so all three values below are undefined and NoInfo is
  // drawn.
  const [entry] = readDescription().healthwiseDescription;
  const { description, screenTitle, title } = entry ? readSpecialty(entry) : {};

  // Setting the parent's state has to wait for an effect, since a component must not update
  // another one while rendering. A missing or empty name leaves the title as it was.
  useEffect(() => {
    if (screenTitle) setSpecialtyTitle(screenTitle);
  }, [screenTitle, setSpecialtyTitle]);

  // One of the two is enough to draw the section; the part that is missing is skipped.
  if (!title && !description) return <NoInfo infoType={ProviderInformationType.SPECIALTY} />;
  return (
    <>
      {title ? (
        <Text h3 role="heading">
          {title}
        </Text>
      ) : null}
      {description ? <Text style={styles.specialtyDetailsText}>{description}</Text> : null}
    </>
  );
}
