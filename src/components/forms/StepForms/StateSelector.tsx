/*
 * Shows the chosen state as a menu row and sends the user to another page to change it. Pressing
 * the row navigates with the present value and a way back in the address. The choice returns as a
 * route parameter, which is passed on to onInputChange. Coming back without one calls onBlur
 * instead, so the form can treat the field as visited.
 */
import type {Ref} from 'react';
import {STATES} from '@commonkit/STATES';
import CONST from '@src/constants/CONST';
import {getUrlWithBackToParam, withQuery} from '@src/constants/navigation/route';
import ROUTES from '@src/constants/ROUTES';
import {useGeographicalStateAndCountryFromRoute} from '@src/hooks/navigation/useGeographicalStateAndCountryFromRoute';
import {useHandedParam} from '@src/hooks/navigation/useHandedParam';
import {useLocalize} from '@src/hooks/useLocalize';
import {useReturnToScreen} from '@src/hooks/navigation/useReturnToScreen';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import Navigation from '@src/libs/Navigation/Navigation';
import type {StyleProp} from '@src/styles';
import {MenuItemWithTopDescription} from '@src/components/lists/MenuItemWithTopDescription';

interface StateSelectorProps {
    /** A postal code of a state, such as "CA". */
    value?: string;
    /**
     * Gets the code, such as "CA", and not the state's name.
     */
    onInputChange?: (state: string) => void;
    onBlur?: () => void;
    errorText?: string;
    label?: string;
    wrapperStyle?: StyleProp;
    /** The page where the state is chosen. */
    stateSelectorRoute?: string;
    ref?: Ref<HTMLDivElement>;
}

/**
 * As a type guard it also lets the code form part of a typed translation key further down.
 */
const isState = (code: string): code is keyof typeof STATES => code in STATES;

/** A form's row for a state of the USA. The page where it is chosen hands it back through the address. */
export function StateSelector({
    value = '',
    onInputChange,
    onBlur,
    errorText = '',
    label,
    wrapperStyle,
    stateSelectorRoute = ROUTES.SETTINGS_ADDRESS_STATE,
    ref,
}: StateSelectorProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {state: chosenState} = useGeographicalStateAndCountryFromRoute();
    useHandedParam('state', chosenState, (state) => onInputChange?.(state));
    // Runs when the user is back from the page. With a state in the route the choice itself is the
    // news, so onBlur is held back.
    const {leaveScreen} = useReturnToScreen(() => {
        if (!chosenState) {
            onBlur?.();
        }
    });

    // A value that is no known code gives an empty title, and the description then takes the
    // normal text size.
    const title = isState(value) ? translate(`allStates.${value}.stateName`) : '';
    return (
        <MenuItemWithTopDescription
            ref={ref}
            shouldShowRightIcon
            title={title}
            description={label || translate('common.state')}
            descriptionTextStyle={!title && styles.textNormal}
            wrapperStyle={wrapperStyle}
            errorText={errorText}
            brickRoadIndicator={errorText ? CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR : undefined}
            onPress={() => {
                // Notes the departure, so that the next return to this screen is recognised as
                // coming from the chooser.
                leaveScreen();
                Navigation.navigate(
                    getUrlWithBackToParam(withQuery(stateSelectorRoute, {state: value, label}), Navigation.getActiveRoute()),
                );
            }}
        />
    );
}
