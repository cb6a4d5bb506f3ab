import type { ImageSourcePropType } from 'react-native';

import { consoleLog } from '@core/utils';

import { getEngagement } from '../core/Engagement';
import type { images } from '../images';
import { urlJoin } from './addresses';

const samples: [pattern: string, image: keyof typeof images.png][] = [
  ['carousel_eat_health', 'eatHealthy'],
  ['carousel_healthy_weight', 'achieveHealthyWeight'],
  ['carousel_get_active', 'getActive'],
  ['carousel_reduce_stress', 'reduceStress'],
  ['carousel_sleep_better', 'sleepBetter'],
  ['carousel_increase_energy', 'increaseEnergy'],
];

/**
 * The picture at a path of the content system, and none while the path is still missing. Without a back end the area's
 * own stands in for it.
 */
export function getContentImage(path: string | undefined): ImageSourcePropType | undefined {
  if (!path) return undefined;
  const { images, mockData, serviceParams } = getEngagement();
  const { png } = images.getValue();
  if (path.endsWith('metric')) return png.actionPlanBg;

  const uri = urlJoin(serviceParams.imagePath, path);
  const sample = mockData && samples.find(([pattern]) => uri.includes(pattern));
  if (mockData) consoleLog.debug(`${sample ? 'Got mock image for' : 'Unknown mock image'} ${uri}`);
  return sample ? png[sample[1]] : { uri };
}
