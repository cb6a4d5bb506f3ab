import { settings } from '@platform/settings';

/** Fixed when the app is built. Release builds have no debug overrides, no in-memory log and no bodies in the log. */
export const IS_RELEASE_BUILD = settings.isReleaseBuild;
