/*
 * Names the builds, connection modes, platforms and deployment stages that a host can report, with
 * schemas to check them.
 */
import { z } from 'zod';

/** How the host application is built. */
export enum AppType {
  NATIVE = 'native',
  WEB = 'web',
}

export enum EnvironmentMode {
  Offline = 'offline',
  Online = 'online',
}

export enum SupportedPlatform {
  ANDROID = 'android',
  IOS = 'ios',
  WEB = 'web',
}

export const AppTypeSchema = z.enum(AppType);
export const SupportedPlatformSchema = z.enum(SupportedPlatform);
/**
 * Written as plain strings, so there is no enum to import for these.
 */
export const DeploymentEnvironmentSchema = z.enum(['prod', 'dev', 'mock', 'local']);
