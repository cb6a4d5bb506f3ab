/*
 * Maps service names to functions that build them from a scope. View models reach them by these
 * keys, so renaming one breaks calls such as this.services.carePlanService.
 */
import type { ServiceScope } from '../../core/types';
import { DocumentService } from '../../documents/DocumentService';
import type { CarePlanCmsContent } from '../../documents/types/news';
import { CarePlanService } from './CarePlanService';

export const carePlanServices = {
  carePlanContentService: (scope: ServiceScope) =>
    new DocumentService<CarePlanCmsContent>(scope, 'TAVRIN_CAREPLAN_RESOURCES_V1', 'content'),
  carePlanService: (scope: ServiceScope) => new CarePlanService(scope),
};
