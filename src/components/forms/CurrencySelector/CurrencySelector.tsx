/*
 * Shows a currency as a menu row and sends the user to another page to choose. A press doesn't
 * change the value here: a new currency arrives through the value prop, and an effect then reports
 * it to onInputChange. The way back from the other page is handled by a hook that is given onBlur.
 */
import {useEffect, useEffectEvent} from 'react';
import type {Ref} from 'react';
import CONST from '@src/constants/CONST';
import ROUTES, {getUrlWithBackToParam} from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useReturnToScreen} from '@src/hooks/navigation/useReturnToScreen';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {getCurrencySymbol} from '@src/libs/formats/CurrencyUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {MenuItemWithTopDescription} from '@src/components/lists/MenuItemWithTopDescription';

export interface CurrencySelectorProps {
    value?: string;
    /**
     * Gets an empty string, not undefined, when there is no currency.
     */
    onInputChange?: (value: string | undefined) => void;
    /** Called when the user comes back from choosing. */
    onBlur?: () => void;
    /**
     * Any text here also turns on the error indicator of the row.
     */
    errorText?: string;
    /**
     * An empty label falls back to the translated default, just as a missing one does.
     */
    label?: string;
    /** Where a press leads. */
    currencySelectorRoute?: string;
    shouldShowCurrencySymbol?: boolean;
    ref?: Ref<HTMLDivElement>;
}

function getTitle(currency: string, shouldShowSymbol: boolean) {
    // An empty currency skips the lookup. If EUR has the symbol €, the title is "EUR - €"; without
    // a symbol it is the bare code.
    const symbol = currency && shouldShowSymbol ? getCurrencySymbol(currency) : undefined;
    return symbol ? `${currency} - ${symbol}` : currency;
}

/** The row that shows a currency and leads to the page where it is chosen. */
export function CurrencySelector({
    value = '',
    onInputChange = () => {},
    onBlur = () => {},
    errorText = '',
    label,
    currencySelectorRoute = ROUTES.SETTINGS_CHANGE_CURRENCY,
    shouldShowCurrencySymbol = false,
    ref,
}: CurrencySelectorProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const {leaveScreen} = useReturnToScreen(onBlur);
    // Sees the latest onInputChange, so a parent may pass a new function on each render without
    // setting off the effect.
    const report = useEffectEvent((currency: string) => onInputChange(currency));
    // Runs after mounting too, so the initial value is reported as well.
    useEffect(() => report(value), [value]);

    return (
        <MenuItemWithTopDescription
            ref={ref}
            shouldShowRightIcon
            title={consult(() => getTitle(value, shouldShowCurrencySymbol))}
            description={label || translate('common.currency')}
            descriptionTextStyle={!value && styles.textNormal}
            errorText={errorText}
            brickRoadIndicator={errorText ? CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR : undefined}
            onPress={() => {
                leaveScreen();
                // Only this one route is given the way back, read at the time of the press; any
                // other is used as it stands.
                Navigation.navigate(
                    currencySelectorRoute === ROUTES.CURRENCY_SELECTION
                        ? getUrlWithBackToParam(currencySelectorRoute, Navigation.getActiveRoute())
                        : currencySelectorRoute,
                );
            }}
        />
    );
}
