import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

/** Why the member wants to chat. */
export interface ChatRequest {
  event: string;
  data?: Record<string, unknown>;
}

export interface ChatHandler {
  /** Whether the member has a chat at all. */
  canHandle(): boolean;
  /** Rejects when no chat could be opened. */
  handle(request: ChatRequest): Promise<void>;
}

export interface SsoRequest {
  /** An `SsoType`. */
  type: string;
  vendor: string;
  attributes?: Record<string, string>;
}

export interface SsoHandler {
  /** Opens the vendor's site with the member signed on. Rejects when that fails. */
  handle(request: SsoRequest): Promise<void>;
}

export interface MicroAppNavigationHandler {
  back(): void;
  canNavigate(destination: string): boolean;
  /** Opens a place of the host's, such as "contact-us". */
  navigate(destination: string, params?: object): void;
}

export interface PersistentStorageAdapter {
  getItem(key: string): Promise<string | undefined>;
  setItem(key: string, text: string): Promise<void>;
  removeItem(key: string): Promise<void>;
}

export interface FinishedDownload {
  description: string;
  mime: string;
  path: string;
  showNotification: boolean;
  title: string;
}

export interface FileSystemOperations {
  /** Android only. */
  actionViewIntent(path: string, mime: string): Promise<void>;
  /** Android only. */
  addCompleteDownload(download: FinishedDownload): Promise<void>;
  exists(path: string): Promise<boolean>;
  getDocumentDir(): string;
  getDownloadDir(): string;
  /** iOS only. */
  openDocument(path: string): Promise<void>;
  writeFile(path: string, data: string, encoding: 'base64' | 'utf8'): Promise<void>;
}

export interface PermissionOperations {
  checkStoragePermission(): Promise<boolean>;
  requestStoragePermission(): Promise<boolean>;
}

export interface FileOperations {
  fileSystem: FileSystemOperations;
  permissions: PermissionOperations;
}

export interface WalletApi {
  addToWallet(pass: string): Promise<boolean>;
  canAddToWallet(): Promise<boolean>;
}

export interface PickedDocument {
  /** Where a readable copy lies on the device. */
  uri: string;
  name: string;
  /** In bytes. */
  size: number;
  /** The MIME type. */
  type: string;
}

/** Each picker gives an empty list when it is closed, and rejects with a `PickerPermissionError` if it may not open. */
export interface DocumentPicker {
  pickDocuments(options: { types: string[]; multiple: boolean }): Promise<PickedDocument[]>;
}

export interface ImagePicker {
  pickPhotos(options: { multiple: boolean }): Promise<PickedDocument[]>;
  takePhoto(): Promise<PickedDocument[]>;
}

type LogMethod = (message: string, extra?: Record<string, unknown>) => void;

export interface LogMeta {
  level: string;
  location?: unknown;
  timestamp?: unknown;
}

/** Receives what is written to a logger, next to the logger's own destinations. */
export interface LogTransport {
  log(message: string, meta: LogMeta): void;
  logError(error: Error, meta: LogMeta): void;
}

export interface MicroAppLogger {
  debug: LogMethod;
  error: LogMethod;
  info: LogMethod;
  warn: LogMethod;
  /** A logger that adds `bindings` to each entry and hands it to `transports` as well. */
  child(bindings?: Record<string, unknown>, transports?: readonly LogTransport[]): MicroAppLogger;
}

/** The path of each screen, and how its parameters are read from the path and written into it. */
export type NavigationPathConfig<Name extends string = string> = Record<
  Name,
  {
    path: string;
    parse?: Record<string, (text: string) => unknown>;
    stringify?: Record<string, (value: unknown) => string>;
  }
>;

export type MicroAppScreenOptions = NativeStackNavigationOptions;
