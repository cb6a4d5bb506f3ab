import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';

import { ContentRenderer } from '@ui';

import { useColdStateContext } from '../../ColdStateContext';
import { type ColdStateParamList, Screen } from '../../contract';
import { CONTENT_TAGS } from '../../tags';

// Keeps a question close to its answer.
const styles = { h5: { marginBottom: 8 } };

/** The page that the route's `key` names. A link to one that is not there leads to the menu of them all. */
export function ContentPage() {
  const { content, navigation } = useColdStateContext();
  const { params } = useRoute<RouteProp<ColdStateParamList, Screen.CONTENT_RENDERER>>();
  const isMissing = !Object.hasOwn(content.aboutUs, params?.key ?? '');
  useEffect(() => {
    if (isMissing) navigation.popTo(Screen.COLD_MENU);
  }, [isMissing, navigation]);
  return <ContentRenderer content={content.aboutUs} getStateTag={(key) => CONTENT_TAGS.get(key)} styles={styles} />;
}
