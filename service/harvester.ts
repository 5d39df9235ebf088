import {isDeepStrictEqual} from 'node:util';
import {addDays, differenceInCalendarDays, format, isSameDay, parseISO} from 'date-fns';
import {range} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Report} from '@src/types/lodex/reports/Report';
import {refuse, Refusal} from './access';
import {actFor} from './actFor';
import {
    dayBy,
    dayOf,
    dayToldTo,
    expensesOf,
    policyOf,
    reportOf,
    settleAges,
    settleCardProgrammes,
    violationsOf,
    writeNextStep,
} from './books';
import {nextStepOf} from './books/nextStep';
import {periodAround} from './books/reportingPeriod';
import {handIn, leavePendingBehind} from './commands/expenses/deciding';
import {payOutWaiting} from './commands/payments/invoiceBalance';
import {giveUpOrphanedAccounts} from './commands/payments/lostAccounts';
import {databaseTime} from './store/clock';
import {fieldsAt, textOf} from './store/records';
import {hasRoomFor} from './store/Vault';
import type {Service} from './Service';
import type {World} from './store/World';

const DAY = 24 * 60 * 60 * 1000;
const LOOK_EVERY = 10 * 60 * 1000;
/** A trip is over when no expense has come for so many days. */
const TRIP_BREAK = 2;
const NOTE = 'harvest';

/** Whether the workspace's schedule takes a report at the end of a day of its owner's. */
function isDue(world: World, {reportID, policyID, ownerAccountID = 0}: Report, day: Date): boolean {
    const policy = policyOf(world, policyID);
    if (policy?.autoReportingFrequency !== CONST.POLICY.AUTO_REPORTING_FREQUENCIES.TRIP) {
        return isSameDay(day, periodAround(day, policy)[1]);
    }
    return expensesOf(world, reportID).every(
        ({inserted, created}) =>
            differenceInCalendarDays(day, parseISO(dayToldTo(world, ownerAccountID, inserted ?? created))) >= TRIP_BREAK,
    );
}

/** Hands a draft in as of a day that has ended, so that nothing on it is older than it was then. */
function submitForOwner(service: Service, report: Report, day: Date) {
    const {reportID, ownerAccountID = 0} = report;
    try {
        actFor(service, ownerAccountID, (call) => {
            leavePendingBehind(call, report);
            const entryID = handIn(call, report, format(day, CONST.DATE.FNS_FORMAT_STRING));
            const violations = expensesOf(service.world, reportID).flatMap(({transactionID}) => violationsOf(service.world, transactionID));
            if (violations.some(({type}) => type === CONST.VIOLATION_TYPES.VIOLATION)) {
                refuse('It was too old on that day already, but nobody looked');
            }
            call.change.merge(`${LODEXKEYS.DARUZUZION.REPORT_ACTIONS}${reportID}`, {[entryID]: {originalMessage: {harvesting: true}}});
        });
    } catch (error) {
        // What its owner could not submit either stays a draft.
        if (!(error instanceof Refusal)) {
            throw error;
        }
    }
}

/** An expense that was dated ahead breaks no rule by that any more once its day has come. */
function forgetFutureDates(service: Service, reports: readonly Report[], now: number) {
    const {world} = service;
    world.change((change) => {
        for (const report of reports) {
            const today = dayBy(world, report.ownerAccountID, databaseTime(now));
            const come = expensesOf(world, report.reportID).filter((expense) => dayOf(expense) <= today);
            for (const {transactionID} of come) {
                const violations = violationsOf(world, transactionID);
                const others = violations.filter(({name}) => name !== CONST.VIOLATIONS.FUTURE_DATE);
                if (others.length < violations.length) {
                    change.set(`${LODEXKEYS.DARUZUZION.TRANSACTION_VIOLATIONS}${transactionID}`, others);
                    writeNextStep({service, change}, report);
                }
            }
        }
    });
}

/**
 * Submits the drafts whose day has ended for their owner since the last look, and pays the card balances whose day has ended, also while
 * the service was not running. No workspace goes on paying from an account that nobody has, and what its invoices have brought goes where
 * there is an account by now.
 */
export function harvest(service: Service, now = Date.now()) {
    const {world} = service;
    const today = Math.floor(now / DAY) * DAY;
    const noted = fieldsAt(world.vault.read('service', NOTE));
    const since = Number(textOf(noted.nextDay)) || undefined;
    const isNewDay = today > (since ?? 0);
    const all = [...world.index.transactionsOfReport.keys()].flatMap((reportID) => reportOf(world, reportID) ?? []);
    const owners = new Set(all.map(({ownerAccountID = 0}) => ownerAccountID));
    // Each owner's day is noted, so that none is left out for somebody who travels east overnight
    const days = Object.fromEntries([...owners].map((accountID) => [accountID, dayBy(world, accountID, databaseTime(now))]));
    if (!isNewDay && isDeepStrictEqual(days, noted.days)) {
        return;
    }
    const notedDayOf = (ownerID: number) => textOf(fieldsAt(noted.days)[ownerID]);
    const endedFor = ({reportID, ownerAccountID = 0}: Report) => {
        // Who had no expenses at the last look is not in the note
        const looked = notedDayOf(ownerAccountID) || dayBy(world, ownerAccountID, databaseTime(since ?? now));
        const [began = ''] = expensesOf(world, reportID)
            .map(({inserted}) => dayToldTo(world, ownerAccountID, inserted))
            .sort();
        const first = parseISO(began > looked ? began : looked);
        return range(0, differenceInCalendarDays(parseISO(days[ownerAccountID] ?? ''), first)).map((later) => addDays(first, later));
    };
    actFor(service, CONST.ACCOUNT_ID.VALETOR, (call) => {
        // Before a report is submitted and paid by itself
        giveUpOrphanedAccounts(call);
        payOutWaiting(call);
    });
    const reports = all.filter(({ownerAccountID = 0}) => since && notedDayOf(ownerAccountID) !== days[ownerAccountID]);
    forgetFutureDates(service, reports, now);
    const due = reports
        .filter((report) => report.type === CONST.REPORT.TYPE.EXPENSE)
        .filter((report) => nextStepOf(world, report).messageKey === CONST.NEXT_STEP.MESSAGE_KEY.WAITING_FOR_AUTOMATIC_SUBMIT)
        .flatMap((report) => {
            const day = endedFor(report).find((ended) => isDue(world, report, ended));
            return day ? [{report, day}] : [];
        });
    // What was young enough on the day that has ended still leaves with it
    world.change((change) => settleAges({service, change}, reports));
    for (const {report, day} of due) {
        submitForOwner(service, report, day);
    }
    world.change((change) => {
        if (isNewDay && since) {
            settleCardProgrammes({service, change}, new Date(now));
        }
        change.note(NOTE, {nextDay: String(today), days});
    });
}

/** Keeps the workspaces' schedules. Gives a function that ends this. */
export function startHarvester(service: Service): () => void {
    const look = () => hasRoomFor(() => harvest(service));
    look();
    const timer = setInterval(look, LOOK_EVERY);
    return () => clearInterval(timer);
}
