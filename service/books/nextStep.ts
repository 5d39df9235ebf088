import {format, parseISO} from 'date-fns';
import CONST from '@src/constants/CONST';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportNextStep} from '@src/types/lodex/reports/ReportNextStep';
import type {World} from '../store/World';
import {turnOf} from './approval';
import {dayBy, expensesOf, isHeld, isUnfinished, isWayLost, policyOf, violationsOf} from './records';
import {periodAround} from './reportingPeriod';

const {MESSAGE_KEY, ETA_KEY, ICONS} = CONST.NEXT_STEP;
const {AUTO_REPORTING_FREQUENCIES: FREQUENCY, AUTO_REPORTING_OFFSET: OFFSET} = CONST.POLICY;

/** Whether the workspace submits a report on its schedule, so that nobody has to. */
export function isSubmittedByItself(world: World, report: Report): boolean {
    const policy = policyOf(world, report.policyID);
    return !!policy?.autoReporting && !!policy.harvesting?.enabled && policy.autoReportingFrequency !== FREQUENCY.MANUAL;
}

function submitTime(world: World, report: Report): ReportNextStep['eta'] {
    const policy = policyOf(world, report.policyID);
    const {autoReportingFrequency, autoReportingOffset = OFFSET.LAST_DAY_OF_MONTH} = policy ?? {};
    switch (autoReportingFrequency) {
        case FREQUENCY.WEEKLY:
            return {etaKey: ETA_KEY.END_OF_WEEK};
        case FREQUENCY.SEMI_MONTHLY:
            return {etaKey: ETA_KEY.SEMI_MONTHLY};
        case FREQUENCY.TRIP:
            return {etaKey: ETA_KEY.END_OF_TRIP};
        case FREQUENCY.MONTHLY:
            return typeof autoReportingOffset === 'number'
                ? {dateTime: format(periodAround(parseISO(dayBy(world, report.ownerAccountID)), policy)[1], CONST.DATE.FNS_FORMAT_STRING)}
                : {etaKey: autoReportingOffset};
        default:
            // Where reports are submitted at once, one that was handed back has the rest of the day
            return {etaKey: ETA_KEY.TODAY};
    }
}

/** Names the sentence and whom it is about; each reader's client words it in the reader's language. */
export function nextStepOf(world: World, report: Report): ReportNextStep {
    const turn = turnOf(world, report);
    if (!turn) {
        return {type: 'neutral', icon: ICONS.CHECKMARK, messageKey: MESSAGE_KEY.NO_FURTHER_ACTION};
    }
    // Of several who could act, none is named.
    const actorAccountID = turn.accountIDs.length === 1 ? turn.accountIDs[0] : undefined;
    const waiting = (messageKey: ReportNextStep['messageKey']) => ({type: 'neutral', icon: ICONS.HOURGLASS, messageKey, actorAccountID});
    switch (turn.task) {
        case 'addBankAccount':
            return waiting(MESSAGE_KEY.WAITING_FOR_SUBMITTER_ACCOUNT);
        case 'approve':
            return waiting(MESSAGE_KEY.WAITING_TO_APPROVE);
        case 'pay':
            return waiting(MESSAGE_KEY.WAITING_TO_PAY);
        case 'add':
            return waiting(MESSAGE_KEY.WAITING_TO_ADD_TRANSACTIONS);
        default: {
            const expenses = expensesOf(world, report.reportID);
            const unheld = expenses.filter((expense) => !isHeld(expense));
            // A held expense stays behind, so nothing about it stops the others once one of them is ready
            const leaving = unheld.every(isUnfinished) ? expenses : unheld;
            const violations = leaving.flatMap(({transactionID}) => violationsOf(world, transactionID));
            const isAutomatic = isSubmittedByItself(world, report);
            if (violations.some(({type}) => type === CONST.VIOLATION_TYPES.VIOLATION) || (isAutomatic && leaving.some(isWayLost))) {
                return waiting(MESSAGE_KEY.WAITING_TO_FIX_ISSUES);
            }
            return isAutomatic
                ? {...waiting(MESSAGE_KEY.WAITING_FOR_AUTOMATIC_SUBMIT), eta: submitTime(world, report)}
                : waiting(MESSAGE_KEY.WAITING_TO_SUBMIT);
        }
    }
}
