/*
 * Lists the countries of ALL_COUNTRIES under their translated names, and leaves search, choice and
 * the way back to PlaceSelectionPage, which returns the chosen code as the country parameter.
 */
import {ALL_COUNTRIES} from '@src/constants/const/countryNames';
import {useLocalize} from '@src/hooks/useLocalize';
import type {PageProps} from '@src/libs/Navigation/types';
import {PlaceSelectionPage} from './PlaceSelectionPage';

const CODES = Object.keys(ALL_COUNTRIES) as Array<keyof typeof ALL_COUNTRIES>;

export function CountrySelectionPage({route}: PageProps) {
    const {translate} = useLocalize();
    // Without route parameters both are undefined, and no country is marked.
    const {country, backTo} = route.params ?? {};
    return (
        <PlaceSelectionPage
            testID="CountrySelectionPage"
            title={translate('common.country')}
            places={CODES.map((code) => ({code, name: translate(`allCountries.${code}`)}))}
            selectedCode={country}
            backTo={backTo}
            paramName="country"
        />
    );
}
