/*
 * Drives a running service through client commands, direct changes to its store and harvests at
 * chosen times, then compares what cards may still spend and what their programme owes. The
 * expected amounts all come from one ledger of purchases: a pacewise limit loses what is
 * unapproved, a monthly one what was bought in the current month, a fixed one everything. Each
 * test starts a service of its own, which is stopped afterwards.
 */
import {groupBy, sumBy} from 'es-toolkit';
import {afterEach, beforeEach, expect, test} from 'vitest';
import CONST from '@src/constants/CONST';
import {startService, type RunningService} from '..';
import {cardsHeldBy, findCard} from '../commands/cards/records';
import {harvest} from '../harvester';
import {fieldsAt} from '../store/records';
import {TestClient} from '../TestClient';
import {changeLedger, reportOf, settingsKey, settleReport} from '.';

const ILSE = 'ilse@harborandpine.studio';
const [FUND, SMART, MONTHLY, FIXED] = [910_001, 81_000_001, 81_000_002, 81_000_003];
const HARBOR = '7A10C0FFEE0D1E01';
const OFFICE_MOVE = '4200000000000002';

let running: RunningService;
let ilse: TestClient;
const leftOn = (cardID: number) => findCard(running.world, cardID)?.availableSpend;
/**
 * Bypasses the approval command and writes the decided state directly. The merge comes first
 * because approved spend is counted only from reports that are no longer undecided.
 */
const approve = (reportID: string) =>
    running.world.change((change) => {
        change.merge(`report_${reportID}`, {stateNum: 2, statusNum: 3});
        settleReport({service: running, change}, reportID);
    });

beforeEach(async () => {
    running = await startService({quiet: true});
    ilse = await TestClient.signIn(running, ILSE);
});
afterEach(() => running.stop());

test('an approval renews a pacewise limit, also on a replacement, and never a fixed one', async () => {
    const {world, codes} = running;
    // The pacewise card has 491_250 left, while the fixed one has lost both its purchases and has
    // 114_510 left.
    expect([leftOn(SMART), leftOn(FIXED)]).toEqual([500_000 - 8750, 150_000 - 24_775 - 10_715]);
    await ilse.send('ResendValidateCode');
    await ilse.send('RequestReplacementTallivoCard', {cardID: SMART, reason: 'stolen', validateCode: codes.get(ILSE) ?? ''});
    const cardID = cardsHeldBy(world, 5101).at(-1)?.cardID ?? 0;
    await ilse.send('UpdateTallivoCardLimit', {cardID, limit: 100_000});
    // The 8750 was bought with the stolen card, but lineOf joins the two, so it weighs on the
    // replacement: 91_250 is left.
    expect(findCard(world, cardID)).toMatchObject({state: 4, availableSpend: 100_000 - 8750});

    approve(OFFICE_MOVE);
    expect(findCard(world, cardID)).toMatchObject({availableSpend: 100_000, unapprovedSpend: 0});
    await ilse.send('UpdateTallivoCardLimitType', {cardID, limitType: 'fixed'});
    // A fixed limit counts approved purchases too. The 31_260 was already approved at the start,
    // which is why only 8750 was missing then; now 59_990 is left.
    expect(leftOn(cardID)).toBe(100_000 - 8750 - 31_260);
});

test('limit, type and name of a damaged card are those of its replacement, whichever of them an admin changes', async () => {
    await ilse.send('ResendValidateCode');
    await ilse.send('RequestReplacementTallivoCard', {cardID: SMART, reason: 'damaged', validateCode: running.codes.get(ILSE) ?? ''});
    const {cardID = 0, lastFourPAN = ''} = cardsHeldBy(running.world, 5101).at(-1) ?? {};
    // The limit goes to the damaged card and the name to its replacement, so each change has to
    // cross over to the other.
    await ilse.send('UpdateTallivoCardLimit', {cardID: SMART, limit: 10_000});
    await ilse.send('UpdateTallivoCardTitle', {cardID, cardTitle: 'Boxes'});
    expect(findCard(running.world, SMART)?.nameValuePairs).toMatchObject({unapprovedExpenseLimit: 10_000, cardTitle: 'Boxes'});
    await ilse.send('ActivatePhysicalTallivoCard', {cardID, cardLastFourDigits: lastFourPAN});
    expect([findCard(running.world, SMART)?.state, leftOn(cardID)]).toEqual([CONST.TALLIVO_CARD.STATE.CLOSED, 10_000 - 8750]);
});

test("a pacewise limit is renewed in the card's own workspace only", async () => {
    const [reportID, own] = ['4200000000000002', '00000000000000A0'];
    const lead = (policyID: string) => ilse.send('ChangeReportPolicy', {reportID, policyID});
    await ilse.send('CreateWorkspace', {policyID: own, policyName: 'Hers', adminsChatReportID: '93', expenseChatReportID: '94'});
    // Approvals are matched by the report's present workspace, and spend is worked out anew each
    // time. The limit therefore shrinks again when the report leaves a second time.
    for (const [policyID, left] of [[own, 500_000 - 8750] as const, [HARBOR, 500_000] as const, [own, 500_000 - 8750] as const]) {
        await lead(policyID);
        approve(reportID);
        expect([reportOf(running.world, reportID)?.policyID, leftOn(SMART)]).toEqual([policyID, left]);
    }
});

test('a new month pays the balance by a withdrawal that is found, earns cash back and renews a monthly limit', async () => {
    const programme = () => running.world.shared(settingsKey(FUND));
    // Cash back comes from settled purchases only and is rounded down: 1% of 35_490 gives 354.
    // Once the 61_410 is paid too, 1% of 96_900 gives 969.
    expect(programme()).toMatchObject({currentBalance: 61_410, remainingLimit: 2_500_000 - 61_410, earnedCashback: 354});
    const due = String(programme().monthlySettlementDate);
    harvest(running.service);
    harvest(running.service, Date.parse(due.slice(0, 10)));
    expect(programme()).toMatchObject({currentBalance: 0, remainingLimit: 2_500_000, earnedCashback: 969});
    expect(String(programme().monthlySettlementDate) > due).toBe(true);
    expect(leftOn(MONTHLY)).toBe(80_000);

    const filters = {operator: 'eq', left: 'withdrawalType', right: 'tallivo-card'};
    const {lodexData} = await ilse.send('Search', {hash: '1', jsonQuery: JSON.stringify({groupBy: 'withdrawal-id', filters})});
    const expenses = Object.values(fieldsAt(lodexData[0]?.value, 'data')).filter((record) => fieldsAt(record).withdrawalID);
    const byWithdrawal = Object.values(groupBy(expenses, (expense) => String(fieldsAt(expense).withdrawalID)));
    const sums = byWithdrawal.map((group) => -sumBy(group, (expense) => Number(fieldsAt(expense).amount)));
    // One withdrawal was there from the start and the other is the one just made. Sets leave the
    // order of the groups open.
    expect(new Set(sums)).toEqual(new Set([24_775 + 10_715, 61_410]));
});

test('a balance waits for an open account of an admin, for which the admins are asked once each time', async () => {
    const balance = () => running.world.shared(settingsKey(FUND)).currentBalance;
    const questions = () =>
        running.world.vault
            .entries('shared', 'reportActions_')
            .flatMap(([, entries]) =>
                Object.values(fieldsAt(entries)).filter((entry) => JSON.stringify(entry).includes('could not be paid')),
            );
    const setState = (state: string) =>
        running.world.change((change) => change.mergeOwn(5101, 'bankAccountList', {7001: {accountData: {state}}}));
    // Read before any harvest, since an unpaid balance moves the settlement date on to the next
    // day.
    const dueDay = Date.parse(String(running.world.shared(settingsKey(FUND)).monthlySettlementDate).slice(0, 10));
    harvest(running.service);
    setState('DELETED');
    [0, 1].forEach((days) => harvest(running.service, dueDay + days * 86_400_000));
    // The monthly limit begins again although the balance is still owed.
    expect([balance(), leftOn(MONTHLY)]).toEqual([61_410, 80_000]);
    expect(questions()).toHaveLength(running.world.adminsOfFund(FUND).size);
    setState('OPEN');
    harvest(running.service, dueDay + 2 * 86_400_000);
    expect(balance()).toBe(0);

    // Replaces the whole list of purchases, so that 5 is owed again. With nothing owed, a deleted
    // account would raise no question.
    running.world.change((change) =>
        changeLedger({service: running, change}, FUND, {purchases: [{cardID: MONTHLY, amount: 5, day: '2030-01-01', isSettled: false}]}),
    );
    setState('DELETED');
    harvest(running.service, dueDay + 40 * 86_400_000);
    // The payment in between cleared lostAccountID, so losing the same account again asks each
    // admin a second time.
    expect([balance(), questions().length]).toEqual([5, 2 * running.world.adminsOfFund(FUND).size]);
});
