import CONST from '@src/constants/CONST';
import type {StatementPeriodEndDay} from '@src/types/lodex/cards/CardFeeds';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {policyOf, reportOf} from '../../books';
import type {World} from '../../store/World';
import {entryOfFeed} from './feedRecords';
import {findPayingCard} from './records';

const DAY = 86_400_000;
const DAYS_PAST_FRIDAY: Record<number, number | undefined> = {6: 1, 0: 2};

/** A month that lacks the custom day closes on its last one. */
function closeOf(closeDate: StatementPeriodEndDay | undefined, year: number, month: number): number {
    const last = new Date(Date.UTC(year, month + 1, 0));
    if (typeof closeDate === 'number') {
        return Math.min(Date.UTC(year, month, closeDate), last.getTime());
    }
    const isByBusinessDay = closeDate === CONST.COMPANY_CARDS.STATEMENT_CLOSE_DATE.LAST_BUSINESS_DAY_OF_MONTH;
    return last.getTime() - (isByBusinessDay ? (DAYS_PAST_FRIDAY[last.getUTCDay()] ?? 0) * DAY : 0);
}

/** The first and the last day of the latest statement whose closing day is over. */
export function lastPeriodOf(closeDate: StatementPeriodEndDay | undefined, now: Date): [first: string, last: string] {
    const close = (monthsBack: number) => closeOf(closeDate, now.getUTCFullYear(), now.getUTCMonth() - monthsBack);
    const back = close(0) + DAY <= now.getTime() ? 0 : 1;
    const dayOf = (time: number) => new Date(time).toISOString().slice(0, 10);
    return [dayOf(close(back + 1) + DAY), dayOf(close(back))];
}

/** The same for the card that has paid an expense. Without a feed that says otherwise, it is the month before. */
export function lastStatementOf(world: World, {cardID = 0, bank = '', reportID}: Transaction) {
    // An earlier version has forgotten the cards that were taken back
    const fundID = findPayingCard(world, cardID)?.fundID ?? policyOf(world, reportOf(world, reportID)?.policyID)?.workspaceAccountID;
    return lastPeriodOf(entryOfFeed(world, {fundID: Number(fundID), bank})?.statementPeriodEndDay, new Date());
}
