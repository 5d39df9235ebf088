/** A point with a name, as the service knows it. */
export interface Place {
    lat: number;
    lng: number;
    /** The whole address as one line. */
    address: string;
    name: string;
}

/** A place with its postal address in parts. */
export interface Address extends Place {
    street: string;
    /** Unit or apartment. */
    street2: string;
    city: string;
    /** A state, province or region; in the USA and Canada its short form. */
    state: string;
    zipCode: string;
    /** Two letters, or empty where the country is unknown to the client. */
    country: string;
}

export interface AddressComponent {
    long_name?: string;
    short_name?: string;
    types: string[];
}

/** A proposal while the user types. */
export interface Prediction {
    description: string;
    place_id: string;
    /** The parts of the description; the country stands last. */
    terms: Array<{value: string}>;
}

export interface PlaceDetails {
    address_components?: AddressComponent[];
    lat: number;
    lng: number;
    name: string;
    formatted_address: string;
    /** The address as markup whose spans name its parts. */
    adr_address: string;
}
