/*
 * Shows a form's country as a row and opens the country page when it is pressed. The present value
 * travels there in the address, together with the route to come back to. The answer arrives as the
 * country parameter of this screen's own route, from where useHandedParam passes it to
 * onInputChange. The row itself stores nothing: its title follows from the value that the form
 * gives it.
 */
import type {Ref} from 'react';
import CONST from '@src/constants/CONST';
import {ALL_COUNTRIES} from '@src/constants/const/countryNames';
import {getUrlWithBackToParam, withQuery} from '@src/constants/navigation/route';
import ROUTES from '@src/constants/ROUTES';
import {useGeographicalStateAndCountryFromRoute} from '@src/hooks/navigation/useGeographicalStateAndCountryFromRoute';
import {useHandedParam} from '@src/hooks/navigation/useHandedParam';
import {useLocalize} from '@src/hooks/useLocalize';
import {useReturnToScreen} from '@src/hooks/navigation/useReturnToScreen';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import Navigation from '@src/libs/Navigation/Navigation';
import {MenuItemWithTopDescription} from '@src/components/lists/MenuItemWithTopDescription';

interface CountrySelectorProps {
    /** Two letters. */
    value?: string;
    onInputChange?: (country: string) => void;
    onBlur?: () => void;
    errorText?: string;
    ref?: Ref<HTMLDivElement>;
}

/**
 * Narrows a plain string for the type checker, so that it can stand in a translation key. A code
 * that is not in the table leaves the title blank.
 */
const isCountry = (code: string): code is keyof typeof ALL_COUNTRIES => code in ALL_COUNTRIES;

/** A form's row for a country. The page where it is chosen hands it back through the address. */
export function CountrySelector({value = '', onInputChange, onBlur, errorText = '', ref}: CountrySelectorProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {country: chosenCountry} = useGeographicalStateAndCountryFromRoute();
    useHandedParam('country', chosenCountry, (country) => onInputChange?.(country));
    // Coming back without a country counts as leaving the input untouched, so the form hears of a
    // blur. With a country, onInputChange reports instead.
    const {leaveScreen} = useReturnToScreen(() => {
        if (!chosenCountry) {
            onBlur?.();
        }
    });

    const title = isCountry(value) ? translate(`allCountries.${value}`) : '';
    return (
        <MenuItemWithTopDescription
            ref={ref}
            shouldShowRightIcon
            title={title}
            description={translate('common.country')}
            descriptionTextStyle={!title && styles.textNormal}
            errorText={errorText}
            brickRoadIndicator={errorText ? CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR : undefined}
            onPress={() => {
                leaveScreen();
                // The active route goes along as backTo, and the page appends its answer to it:
                // choosing Norway leads back here with country set to NO.
                Navigation.navigate(
                    getUrlWithBackToParam(withQuery(ROUTES.SETTINGS_ADDRESS_COUNTRY, {country: value}), Navigation.getActiveRoute()),
                );
            }}
        />
    );
}
