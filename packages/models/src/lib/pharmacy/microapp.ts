/*
 * Builds the pharmacy's data schema by handing its features to the shared builder.
 */
import { areaDataSchemaOf } from '../common/area';
import { Feature } from './features';

export const PharmacyMicroappDataSchema = areaDataSchemaOf(Feature);
