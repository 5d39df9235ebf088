import CONST from '@src/constants/CONST';
import {convertToFrontendAmountAsString} from '@src/libs/formats/CurrencyUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';

/** A limit as its field holds it; empty where there is none. */
export function getLimitText(amount: number | undefined, policy: Policy | undefined): string {
    return amount === CONST.DISABLED_MAX_EXPENSE_VALUE ? '' : convertToFrontendAmountAsString(amount, policy?.outputCurrency);
}
