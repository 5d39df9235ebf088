/*
 * Turns a dismissed violation into its translated sentence. An empty string comes back for a
 * reason other than 'manual' and for violations besides RTER and duplicated transactions, so
 * callers must cope with empty text.
 */
import CONST from '@src/constants/CONST';
import {translateLocal} from '@src/libs/formats/Localize';
import type {OriginalMessages} from '@src/types/lodex/reports/OriginalMessage';

/** What somebody did about a violation, other than mending it. */
export function getDismissedViolationText({reason, violationName}: OriginalMessages['DISMISSEDVIOLATION']): string {
    if (reason !== 'manual') {
        return '';
    }
    if (violationName === CONST.VIOLATIONS.RTER) {
        return translateLocal('violationDismissal.rter.manual');
    }
    return violationName === CONST.VIOLATIONS.DUPLICATED_TRANSACTION
        ? translateLocal('violationDismissal.duplicatedTransaction.manual')
        : '';
}
