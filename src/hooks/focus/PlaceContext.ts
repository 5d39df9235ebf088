import {createContext} from 'react';

/** The places of the rows around something, each in its own list. */
export const PlaceContext = createContext('');
