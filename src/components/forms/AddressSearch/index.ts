export {AddressSearch} from './AddressSearch';
export {CurrentLocationButton} from './CurrentLocationButton';
export {BaseLocationErrorMessage} from './LocationErrorMessage';
