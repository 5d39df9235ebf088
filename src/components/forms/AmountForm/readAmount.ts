import {
    addLeadingZero,
    handleNegativeAmountFlipping,
    replaceCommasWithPeriod,
    stripCommaFromAmount,
    stripSpacesFromAmount,
    validateAmount,
} from '@src/libs/formats/AmountInputUtils';

export interface AmountLimits {
    decimals: number;
    /** Most digits before the point. */
    maxLength?: number;
    /** Whether a typed minus flips the sign beside the field. */
    allowFlippingAmount?: boolean;
    toggleNegative?: () => void;
    /** Whether the text itself may begin with a minus. */
    shouldAllowNegative?: boolean;
}

/** The number text that a typed text stands for, or undefined when it must not be taken. */
export function readAmount(text: string, limits: AmountLimits) {
    const {decimals, maxLength, allowFlippingAmount = false, toggleNegative, shouldAllowNegative} = limits;
    const compact = stripSpacesFromAmount(text);
    const withPoint = compact.includes('.') ? stripCommaFromAmount(compact) : replaceCommasWithPeriod(compact);
    // The other sign may begin a fraction too: its first digit must not count as a whole number
    const number = addLeadingZero(handleNegativeAmountFlipping(withPoint, allowFlippingAmount, toggleNegative), shouldAllowNegative);
    return validateAmount(number, decimals, maxLength, shouldAllowNegative) ? number : undefined;
}
