export {AddressForm} from './AddressForm';
export {AddressPage} from './AddressPage';
export type {AddressPageProps} from './AddressPage';
export {CountrySelectionPage} from './CountrySelectionPage';
export {CountrySelector} from './CountrySelector';
export {StateSelectionPage} from './StateSelectionPage';
