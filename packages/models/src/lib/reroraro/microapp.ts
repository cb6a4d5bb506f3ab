/*
 * Builds the micro app's data schema from this area's flags.
 */
import { areaDataSchemaOf } from '../common/area';
import { Feature } from './features';

export const ReroraroMicroappDataSchema = areaDataSchemaOf(Feature);
