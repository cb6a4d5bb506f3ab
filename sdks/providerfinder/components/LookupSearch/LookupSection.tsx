/*
 * Renders a titled group of lookup results, cut short until the member asks for more. The caller
 * leaves out empty groups, so the title is rendered without a check.
 */
import { useState } from 'react';

import { Link, NavigationLink, SubsectionHeader } from '@ui';

import { useProviderFinderContext } from '../../ProviderFinderContext';

const SHOWN_AT_FIRST = 4;

interface LookupSectionProps {
  /**
   * The `id` serves as React key and test id, so it must be unique within the section.
   */
  items: { id: string; name: string; onPress: () => void }[];
  title: string;
}

export function LookupSection({ items, title }: LookupSectionProps) {
  const { content, styles, testId } = useProviderFinderContext('lookupSearch');
  const [showsAll, setShowsAll] = useState(false);
  // The section's title is added to this label for screen readers, since several sections can show
  // the same link. The link itself appears from the fifth item on; four items are shown in full.
  const label = showsAll ? content.showLess : content.showMore;

  return (
    <>
      <SubsectionHeader styles={styles.subSectionHeader} title={title} />
      {items.slice(0, showsAll ? undefined : SHOWN_AT_FIRST).map(({ id, name, onPress }) => (
        <NavigationLink
          key={id}
          label={name}
          onPress={onPress}
          styles={styles.navigationLink}
          testID={testId(`result.${id}`)}
        />
      ))}
      {items.length > SHOWN_AT_FIRST && (
        <Link
          accessibilityLabel={`${label}, ${title}`}
          label={label}
          onPress={() => setShowsAll(!showsAll)}
          role="button"
          styles={styles.showMoreLink}
        />
      )}
    </>
  );
}
