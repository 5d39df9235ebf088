export {AddressSearch} from './AddressSearch';
export type {AddressSearchProps} from './AddressSearch';
export {CurrentLocationButton} from './CurrentLocationButton';
export {getAddressComponents} from './getAddressComponents';
export {BaseLocationErrorMessage, LocationErrorMessage} from './LocationErrorMessage';
export type {Address, Place} from './types';
