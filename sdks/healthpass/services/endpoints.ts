/*
 * Declares the HTTP calls of the health pass with the types of their answers, and exports them by
 * name for the services. Three of them post to one GraphQL path, so only the body tells them
 * apart.
 */
import { endpointsOf, http } from '@core/service';
import type { ViewableMembersResponse } from '@sdks/profile/contract';

import type { HealthPassResponse, ImageResponse, SelfReportResponse, UploadResponse, VisibilityResponse } from './wire';

const GRAPHQL = '/health-pass/graphql';

export const healthPassEndpoints = {
  CONFIRM_HEALTH_PASS_IMAGE_UPLOAD: http.post<SelfReportResponse>(GRAPHQL, { isRepeatable: true }),
  GET_COVID_19_HEALTH_PASS: http.post<HealthPassResponse>(GRAPHQL, { allowedInEmulation: true }),
  GET_HEALTH_PASS_IMAGE: http.get<ImageResponse>('/health-pass/images'),
  GET_HEALTH_PASS_VIEWABLE_MEMBERS: http.get<ViewableMembersResponse>('/members/{mbrUid}/health-pass/viewable-members'),
  TOGGLE_DETAIL_VISIBILITY: http.post<VisibilityResponse>(GRAPHQL, { isRepeatable: true }),
  UPLOAD_HEALTH_PASS_IMAGE: http.post<UploadResponse>('/health-pass/images', { isRepeatable: true }),
};

export const {
  CONFIRM_HEALTH_PASS_IMAGE_UPLOAD,
  GET_COVID_19_HEALTH_PASS,
  GET_HEALTH_PASS_IMAGE,
  GET_HEALTH_PASS_VIEWABLE_MEMBERS,
  TOGGLE_DETAIL_VISIBILITY,
  UPLOAD_HEALTH_PASS_IMAGE,
} = endpointsOf(healthPassEndpoints);
