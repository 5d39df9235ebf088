/*
 * Draws one centred row in which an amount's text stands beside a symbol and, for a negative
 * amount, behind a minus. The props it names decide on the sign and the symbol, and the rest go on
 * to AmountTextInput. Typed text passes through fromLocaleAmount on its way out, so onChangeAmount
 * gets it with the writing of the user's language already undone. Nothing is stored here: number,
 * sign and selection belong to the caller.
 */
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {StyleProp} from '@src/styles';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {AmountTextInput} from './AmountTextInput';
import type {AmountTextInputProps} from './AmountTextInput';
import {amountTextStyle} from './amountTextStyle';
import {fromLocaleAmount} from '@src/libs/formats/localeAmounts';
import {SymbolButton} from './SymbolButton';

export type SymbolPosition = ValueOf<typeof CONST.TEXT_INPUT_SYMBOL_POSITION>;

export interface TextInputWithSymbolProps extends AmountTextInputProps {
    symbol?: string;
    symbolPosition?: SymbolPosition;
    onSymbolButtonPress?: () => void;
    isSymbolPressable?: boolean;
    hideSymbol?: boolean;
    symbolTextStyle?: StyleProp;
    /** Shows a minus in front of everything; it is no part of the text. */
    isNegative?: boolean;
}

/** An amount's field between its sign and its symbol. */
export function BaseTextInputWithSymbol({
    symbol = '',
    symbolPosition = CONST.TEXT_INPUT_SYMBOL_POSITION.PREFIX,
    onSymbolButtonPress,
    isSymbolPressable = true,
    hideSymbol = false,
    symbolTextStyle,
    isNegative = false,
    onChangeAmount,
    ...props
}: TextInputWithSymbolProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {preferredLocale} = useLocalize();
    const isPrefix = symbolPosition === CONST.TEXT_INPUT_SYMBOL_POSITION.PREFIX;
    // With "$" in front and visible, the minus joins it as "-$". With the symbol behind, hidden or
    // empty, the minus gets a Text of its own, so a negative amount shows it exactly once.
    const isSignOnSymbol = isNegative && isPrefix && !hideSymbol && !!symbol;
    // False when there is no symbol to show, which React renders as nothing on either side of the
    // field.
    const symbolButton = !hideSymbol && !!symbol && (
        <SymbolButton
            symbol={isSignOnSymbol ? `-${symbol}` : symbol}
            onSymbolButtonPress={onSymbolButtonPress}
            isSymbolPressable={isSymbolPressable}
            textStyle={symbolTextStyle}
        />
    );
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.justifyContentCenter, styles.mw100]}>
            {isNegative && !isSignOnSymbol && <Text style={[amountTextStyle, {color: theme.heading}]}>-</Text>}
            {isPrefix && symbolButton}
            <AmountTextInput {...props} onChangeAmount={(text) => onChangeAmount(fromLocaleAmount(text, preferredLocale))} />
            {!isPrefix && symbolButton}
        </View>
    );
}
