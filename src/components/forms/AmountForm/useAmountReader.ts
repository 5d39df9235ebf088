import {useRef} from 'react';
import {readAmount} from './readAmount';
import type {AmountLimits} from './readAmount';

/**
 * Reads an amount as `readAmount` does, but key by key, and so also one that is typed with its thousands apart. The comma of "1,234"
 * has to count as a point until the third digit after it tells that it was none.
 */
export function useAmountReader() {
    /** The point of this number was typed as a comma. */
    const doubtfulNumber = useRef<string>(undefined);
    /** What was typed behind a number that has no place for it: "1.250", where "1.25" is shown. */
    const surplus = useRef({shown: '', typed: ''});
    return (given: string, before: string, limits: AmountLimits) => {
        const added = given.startsWith(before) ? given.slice(before.length) : '';
        const typed = (surplus.current.shown === before ? surplus.current.typed : before) + added;
        // A currency without decimals leaves them out, unless a third one tells that the point parted thousands, as in "1.250"
        const isWhole = limits.decimals === 0 && !!added && typed.includes('.') && !before.includes('.');
        const [whole] = (isWhole && /^(?:[1-9]\d{0,2}(?:[.,]+\d{3})+\d*|\d+)(?=[\d.,]*$)/.exec(typed)) || [];
        if (whole) {
            const shown = whole.replaceAll(/[.,]/g, '');
            surplus.current = {shown, typed};
            return readAmount(shown, limits);
        }
        // One more separator tells that three decimals were thousands, in the writing of another country. Whether it parts thousands too is
        // as doubtful as of a comma: in French, "." and "," both come as points.
        const text = /^-?[1-9]\d{0,2}\.\d{3}[.,]$/.test(typed) ? `${typed.replaceAll(/[.,]/g, '')},` : given;
        // A change before its end is no more typing of the same amount
        const isAtEnd = text.startsWith(before) || before.startsWith(text);
        const isDoubtful = isAtEnd && before === doubtfulNumber.current;
        // An input method gives the whole amount at once
        const isGrouped = (isDoubtful && /^-?[1-9]\d*\.\d{3}$/.test(text)) || /^-?[1-9]\d{0,2}(,\d{3})+$/.test(text);
        const number = readAmount(text, limits) ?? (isGrouped ? readAmount(text.replaceAll(/[.,]/g, ''), limits) : undefined);
        surplus.current = number === undefined ? {shown: before, typed} : {shown: '', typed: ''};
        if (number !== undefined) {
            const isComma = text.includes(',') && !text.includes('.');
            const isStillDoubtful = number.includes('.') && (isComma || isDoubtful);
            doubtfulNumber.current = isStillDoubtful ? number : undefined;
        }
        return number;
    };
}
