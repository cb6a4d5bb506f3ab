export const toPath = (location: string): string =>
  location.startsWith('file://') ? decodeURIComponent(location.slice('file://'.length)) : location;

export const toFileUri = (location: string): string =>
  `file://${toPath(location).split('/').map(encodeURIComponent).join('/')}`;

export const fileNameOf = (path: string): string => path.slice(path.lastIndexOf('/') + 1);
