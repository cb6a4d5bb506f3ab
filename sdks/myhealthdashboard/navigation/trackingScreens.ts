/*
 * Ties the routes for activity tracking, linked integrations and badges to their components and
 * titles. These titles are all fixed labels from the content, and none depends on the params, not
 * even on the conflict screen, which is given an integration. The table is held to the same
 * partial type as the other parts of the stack, so its keys must be known screens.
 */
import { ActivityTrackingLanding } from '../screens/ActivityTrackingLanding/ActivityTrackingLanding';
import { AboutBadges } from '../screens/Badges/AboutBadges';
import { BadgesLanding } from '../screens/Badges/BadgesLanding';
import { IntegrationConflict } from '../screens/IntegrationConflict/IntegrationConflict';
import { HealthConnectInstructions } from '../screens/LinkDevice/HealthConnectInstructions';
import { ManageHealthIntegrations } from '../screens/ManageHealthIntegrations/ManageHealthIntegrations';
import { Screen } from './routes';
import type { DashboardScreens } from './types';

export const trackingScreens = {
  [Screen.ACTIVITY_TRACKING_LANDING]: {
    getComponent: () => ActivityTrackingLanding,
    title: ({ content }) => content.activityTrackingLanding.title,
  },
  [Screen.ACTIVITY_TRACKING_MANAGE_INTEGRATIONS]: {
    getComponent: () => ManageHealthIntegrations,
    title: ({ content }) => content.manageHealthIntegrations.title,
  },
  [Screen.ACTIVITY_TRACKING_INTEGRATION_CONFLICT]: {
    getComponent: () => IntegrationConflict,
    title: ({ content }) => content.integrationConflict.title,
  },
  [Screen.HEALTH_CONNECT_INSTRUCTIONS]: {
    getComponent: () => HealthConnectInstructions,
    title: ({ content }) => content.healthConnectInstructions.title,
  },
  [Screen.BADGES_LANDING]: {
    getComponent: () => BadgesLanding,
    // The page about badges uses this same label, so changing it changes both headers.
    title: ({ content }) => content.badgesLanding.screenTitle,
  },
  [Screen.ABOUT_BADGES]: { getComponent: () => AboutBadges, title: ({ content }) => content.badgesLanding.screenTitle },
} satisfies DashboardScreens;
