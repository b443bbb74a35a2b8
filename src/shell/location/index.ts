export { DeviceLocationSwitch } from './DeviceLocationSwitch';
export { PostalCodeDialog } from './PostalCodeDialog';
export { fetchPostalCodeAudiences, fetchPostalCodeCoordinates } from './postalCodePlace';
export { StoredPostalCode } from './StoredPostalCode';
export { useGeoLocation } from './useGeoLocation';
export { fetchVaccineLocation, fetchVaccineLocations } from './vaccineLocations';
