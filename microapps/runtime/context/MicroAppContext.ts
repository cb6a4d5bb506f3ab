import type { AnalyticsHandler } from '../analytics';
import type {
  ChatHandler,
  DocumentPicker,
  FileOperations,
  ImagePicker,
  MicroAppLogger,
  MicroAppNavigationHandler,
  MicroAppScreenOptions,
  PersistentStorageAdapter,
  SsoHandler,
  WalletApi,
} from './handlers';

/** For whom a micro app runs. Signed out there is no member and there are no tokens. */
export interface MicroAppData {
  themeKey: string;
  tenant: string;
  features: string[];
  content?: Record<string, unknown> | null;
  brand?: string;
  member?: Record<string, unknown>;
  accessToken?: string;
  refreshToken?: string;
  /** The host's settings for each micro app, laid over the micro app's own. */
  microapps?: { name: string; config?: Record<string, unknown> }[];
}

/** All that passes between the host and a micro app. The host gives a new object only when a field changes. */
export interface MicroAppContext {
  data: MicroAppData;
  /** The back-end environment. */
  environment: string;
  language: 'en' | 'es';
  /** A representative looks at the member's account, and may change nothing. */
  isReadOnly?: boolean;
  logger: MicroAppLogger;
  persistentStorageAdapter: PersistentStorageAdapter;
  navigationHandler: MicroAppNavigationHandler;
  /** The host path under which the micro app is shown. */
  basePath: string;
  screenOptions: MicroAppScreenOptions;
  /** For the micro app's first screen, over `screenOptions`. */
  screenOptionsLanding: MicroAppScreenOptions;

  // Signed in only
  analyticsHandler: AnalyticsHandler;
  /** New tokens for the member, once the old ones can no longer be renewed. */
  signOnAgain?: () => Promise<{ accessToken: string; refreshToken?: string }>;
  chatHandler?: ChatHandler;
  ssoHandler?: SsoHandler;

  // Where a micro app uses them
  documentPicker?: DocumentPicker;
  imagePicker?: ImagePicker;
  fileOperations?: FileOperations;
  walletApi?: WalletApi;
}

/** A context without a member serves a micro app that is shown before login. */
export function isPublicContext({ data }: MicroAppContext): boolean {
  return !('member' in data);
}
