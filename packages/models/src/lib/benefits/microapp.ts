/*
 * Builds the benefits data schema from the area's own features.
 */
import { areaDataSchemaOf } from '../common/area';
import { Feature } from './features';

export const BenefitsMicroappDataSchema = areaDataSchemaOf(Feature);
