export { getGeolocation } from './geolocation';
export { getLocationService } from './getLocationService';
