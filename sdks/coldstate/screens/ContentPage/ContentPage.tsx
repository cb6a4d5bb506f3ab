import { ContentRenderer } from '@ui';

import { useColdStateContextOnly } from '../../ColdStateContext';
import { CONTENT_TAGS } from '../../tags';

// Keeps a question close to its answer.
const styles = { h5: { marginBottom: 8 } };

/** The page that the route's `key` names. */
export function ContentPage() {
  const { content } = useColdStateContextOnly();
  return <ContentRenderer content={content.aboutUs} getStateTag={(key) => CONTENT_TAGS.get(key)} styles={styles} />;
}
