import {useRoute} from '@react-navigation/core';
import {STATES} from '@commonkit/STATES';
import {ALL_COUNTRIES} from '@src/constants/const/countryNames';
import {getParam} from '@src/libs/Navigation/helpers/state';

const findKey = (table: object, key: string | undefined) => Object.keys(table).find((name) => name === key);

/** The state and country that a picker handed back through the address. What is none of either is left out. */
export function useGeographicalStateAndCountryFromRoute(stateParamName = 'state', countryParamName = 'country') {
    const route = useRoute();
    return {
        state: findKey(STATES, getParam(route, stateParamName)),
        country: findKey(ALL_COUNTRIES, getParam(route, countryParamName)),
    };
}
