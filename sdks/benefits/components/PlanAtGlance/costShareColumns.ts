import { Benefits } from '@core/models';

import type { CostShareContent } from '../../content';
import type { CostShareLine, ServiceRange } from '../../services/types';
import { getCostShareContent } from '../../utils/costShares';

const hasBounds = ({ rangeMaximum, rangeMinimum }: CostShareLine) => rangeMinimum !== '' || rangeMaximum !== '';

/** What each network costs in one range of visits.  */
export function getCostShareColumns(
  { networkListData, rangeDescription }: ServiceRange,
  { networksContent }: CostShareContent,
) {
  // The range without bounds also holds the lines of every other, which would read as costs to add up.
  const belongs = (line: CostShareLine) => rangeDescription !== '' || !hasBounds(line);

  return networkListData
    .map(({ costShares, description, networkId, networkType }) => {
      const fillerTitle = networksContent[networkType === Benefits.NetworkType.IN_NETWORK ? 'inn' : 'oon'];
      const texts = costShares.filter(belongs).map(getCostShareContent);
      return {
        title: networkId ? description : (fillerTitle ?? ''),
        // A copay without its amount has no text.
        values: texts.length > 0 && !texts.some(Boolean) ? ['-'] : texts.filter(Boolean),
      };
    })
    .filter(({ values }) => values.length > 0);
}
