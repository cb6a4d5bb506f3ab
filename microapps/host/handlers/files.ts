/*
 * Gives micro apps file and storage-permission operations on top of the host's platform modules.
 * The file operations are one shared object, while the permission prompt depends on the language
 * passed in. An operation meant for the other system fails before it touches a file, whereas a
 * permission call that fails counts as not granted.
 */
import type { FileOperations } from '@microapps/runtime';

import { inBothLanguages } from '@core/content';
import { whileInUse } from '@core/files/cleanup';
import { registerDownload } from '@core/files/registerDownload';
import type { Language } from '@core/models';
import { consoleLog } from '@core/utils';
import { files } from '@platform/files';
import { permissions } from '@platform/permissions';
import { system } from '@platform/system';

const storagePermission = inBothLanguages((t) => ({
  title: t('Storage Permission', 'Permiso de almacenamiento'),
  message: t(
    'We need access to save files to your downloads folder',
    'Necesitamos acceso para guardar archivos en su carpeta de descargas',
  ),
  buttonPositive: t('OK', 'Aceptar'),
  buttonNegative: t('Cancel', 'Cancelar'),
  buttonNeutral: t('Ask Me Later', 'Preguntar más tarde'),
}));

/**
 * The methods that call this are async, so a micro app sees a rejected promise and not an
 * exception at the call.
 */
function assertSystem(isRight: boolean, operation: string, name: string): void {
  if (!isRight) throw new Error(`${operation} is only available on ${name}`);
}

const fileSystem: FileOperations['fileSystem'] = {
  async actionViewIntent(path, mime) {
    assertSystem(system.isAndroid, 'actionViewIntent', 'Android');
    await files.open(path, mime);
  },
  async addCompleteDownload(download) {
    assertSystem(system.isAndroid, 'addCompleteDownload', 'Android');
    await registerDownload(download);
  },
  exists: (path) => files.exists(path),
  getDocumentDir: () => files.documentsDir,
  // Each call asks for a new folder, so two downloads with the same name don't overwrite each
  // other. Keep the returned path for later steps instead of calling again.
  getDownloadDir: () => files.newDownloadsDir(),
  async openDocument(path) {
    assertSystem(system.isIOS, 'openDocument', 'iOS');
    await whileInUse(path, () => files.open(path));
  },
  writeFile: (path, data, encoding) => whileInUse(path, () => files.write(path, data, encoding)),
};

export function createFileOperations(language: Language): FileOperations {
  return {
    fileSystem,
    permissions: {
      // Any status but `granted` gives false. A rejection is logged and gives false too, so
      // callers need no error path.
      checkStoragePermission: () =>
        permissions.check('files').then(
          (status) => status === 'granted',
          (error: unknown) => {
            consoleLog.warn('Permission check error:', error);
            return false;
          },
        ),
      requestStoragePermission: () =>
        permissions.request('files', storagePermission[language]).then(
          (status) => status === 'granted',
          (error: unknown) => {
            consoleLog.warn('Permission request error:', error);
            return false;
          },
        ),
    },
  };
}
