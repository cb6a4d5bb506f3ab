export enum QuillonServiceCentersFeatures {
  QUILLON_SERVICE_CENTERS = 'QUILLON_SERVICE_CENTERS',
}
