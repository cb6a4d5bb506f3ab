export {
  callPhoneNumber,
  handleLinkNavigation,
  openAppSettings,
  openLink,
  openMailApp,
  openMap,
  openOutside,
} from './links';
export { checkPermission, PermissionCategories, requestAccessPermission } from './permissions';
export { poll } from './poll';
export { isActionUnderWay, whileUnderWay } from './underWay';
