/*
 * Draws an amount field for a currency by passing everything on to the general number field with a
 * symbol. The currency code settles the symbol and, unless the caller gives them, the decimals.
 */
import CONST from '@src/constants/CONST';
import {getAmountPrefix, getCurrencyDecimals} from '@src/libs/formats/CurrencyUtils';
import {useRule} from '@src/hooks/useRule';
import {NumberWithSymbolForm} from './NumberWithSymbolForm';
import type {NumberWithSymbolFormProps} from './NumberWithSymbolForm';

/**
 * Left out are the props that are renamed or worked out from the currency here, so a caller cannot
 * set them twice.
 */
export interface AmountFormProps extends Omit<
    NumberWithSymbolFormProps,
    'hasThousandths' | 'symbol' | 'symbolPosition' | 'hideSymbol' | 'onSymbolButtonPress' | 'isSymbolPressable' | 'maxLength' | 'decimals'
> {
    /** Code of the currency. */
    currency?: string;
    /** Most digits before the point. */
    amountMaxLength?: number;
    /** Most digits after the point; the currency's own unless given. */
    decimals?: number;
    onCurrencyButtonPress?: () => void;
    isCurrencyPressable?: boolean;
    hideCurrencySymbol?: boolean;
}

/** The amount of a form, with its currency in front. */
export function AmountForm({
    currency = CONST.CURRENCY.USD,
    amountMaxLength,
    decimals,
    onCurrencyButtonPress,
    isCurrencyPressable = true,
    hideCurrencySymbol = false,
    ...props
}: AmountFormProps) {
    const consult = useRule();
    // The caller's props come first, so the values worked out here win. A given 0 counts as a
    // number of decimals; the currency is asked only when none is given.
    return (
        <NumberWithSymbolForm
            {...props}
            hasThousandths={CONST.CURRENCIES_WITH_THREE_DECIMALS.includes(currency)}
            symbol={consult(() => getAmountPrefix(currency))}
            symbolPosition={CONST.TEXT_INPUT_SYMBOL_POSITION.PREFIX}
            hideSymbol={hideCurrencySymbol}
            onSymbolButtonPress={onCurrencyButtonPress}
            isSymbolPressable={isCurrencyPressable}
            maxLength={amountMaxLength}
            decimals={decimals ?? consult(() => getCurrencyDecimals(currency))}
        />
    );
}
