/*
 * Shows the content pages, after taking out of the `tavrinFaq` page the entries whose rule the
 * member's features do not meet.
 */
import { useMemo } from 'react';

import { checkAccess } from '@core/features';
import { ContentRenderer } from '@ui';

import { useAboutContextOnly } from '../../AboutContext';

// Keeps a question close to its answer.
const styles = { h5: { marginBottom: 8 } };

export function AboutContentRenderer() {
  const { aboutContent, enabledFeatures } = useAboutContextOnly();
  const pages = useMemo(() => {
    // `checkAccess` gets the features as an array. The other pages pass through unfiltered, and a
    // missing `tavrinFaq` stays undefined.
    const features = [...enabledFeatures];
    return {
      ...aboutContent,
      tavrinFaq: aboutContent.tavrinFaq?.filter((entry) => checkAccess(entry.authorizationRule, features)),
    };
  }, [aboutContent, enabledFeatures]);

  return <ContentRenderer content={pages} styles={styles} />;
}
