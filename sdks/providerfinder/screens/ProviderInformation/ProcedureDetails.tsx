/*
 * Shows what a procedure is, from an article fetched by its code, and below it the services and
 * inclusions that came with the procedure itself. The hook turns the state of the request into one
 * string, and the component decides from that string whether there is a description to draw.
 */
import { useEffect } from 'react';
import { View } from 'react-native';

import { useApi } from '@core/hooks';
import { consoleLog } from '@core/utils';
import { List, Text } from '@ui';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { ProcedureContent } from '../../services/types';
import { extractDescription } from './extractDescription';

function useProcedureDetails({ code }: ProcedureContent) {
  const { content, providerFinderService, styles } = useProviderFinderContext('procedureDetails');
  const { data, error } = useApi(providerFinderService.getHealthwiseContent, [{ procedureCodes: [code] }]);

  // Tied to error, so that a failure is logged when it appears and not again on each render.
  useEffect(() => {
    if (error) consoleLog.warn('Error fetching healthwise content', error);
  }, [error]);

  // Without data or a first article, extractDescription falls back to its default and gives an
  // empty string, which hides the description block. A failed request gives infoNotAvailable
  // instead, so the block stays with that text.
  return {
    content,
    procedureDescription: error
      ? content.infoNotAvailable
      : extractDescription(data?.healthwiseContents[0]?.code.description),
    styles,
  };
}

/** What a procedure is, and what belongs to it. */
export function ProcedureDetails({ providerProcedure }: { providerProcedure: ProcedureContent }) {
  const { content, procedureDescription, styles } = useProcedureDetails(providerProcedure);
  const { procedureIncludes = [], procedureServices = [] } = providerProcedure;

  // A section without entries keeps its heading and says infoNotAvailable, unlike the description,
  // which goes away whole.
  const section = (title: string, entries: string[]) => (
    <View style={styles.textContainer}>
      <Text h4 role="heading">
        {title}
      </Text>
      {entries.length > 0 ? <List>{entries}</List> : <Text>{content.infoNotAvailable}</Text>}
    </View>
  );

  return (
    <>
      {procedureDescription !== '' && (
        <View style={styles.textContainer}>
          <Text h4 role="heading">
            {content.description}
          </Text>
          <Text testID="procedureDescription">{procedureDescription}</Text>
        </View>
      )}
      {section(
        content.services,
        procedureServices.map(({ name }) => name),
      )}
      {section(content.included, procedureIncludes)}
    </>
  );
}
