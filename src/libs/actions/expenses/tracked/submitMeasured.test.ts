// @vitest-environment node
import {beforeAll, expect, test} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {
    addSubrate,
    clearSubrates,
    createDraftTransactionAndNavigateToParticipantSelector,
    setDestination,
    setMoneyRequestDateAttribute,
} from '@src/libs/actions/expenses/draft';
import {chooseParticipants, createFromDrafts} from '@src/libs/actions/expenses/flow';
import {reconnectApp} from '@src/libs/actions/platform/App';
import {getTransaction, getTransactionDetails} from '@src/libs/expenses/TransactionUtils';
import {getReport} from '@src/libs/reports/ReportUtils';
import {setIsOffline} from '@src/libs/server/Network/networkState';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {getService, startSignedInClient, untilAnswered, untilShown} from '../../../../../tests/signedInClient';
import {createPerDiemExpense} from '../create';
import {updateMoneyRequestDistance} from '../edit';
import {moveExpensesToReport} from '../moveExpensesToReport';
import {trackExpense} from '.';

const HARBOR = '7A10C0FFEE0D1E01';
const [WORKSPACE_CHAT, OWN_CHAT, DRAFT] = ['4100000000000005', '4100000000000008', '4200000000000200'];
const [RATE, GERMANY, POLAND] = [`${HARBOR}-rate`, `${HARBOR}-germany`, `${HARBOR}-poland`];
const WORKSPACE = {accountID: 0, reportID: WORKSPACE_CHAT, policyID: HARBOR, isPolicyExpenseChat: true};

// Vitest runs a function returned from beforeAll as the teardown, so returning stop ends the
// client after the last test.
beforeAll(async () => (await startSignedInClient()).stop);

/**
 * Changes the workspace on the service side, then reconnects from the last update that the client
 * has applied, so that the client learns of the change as it would from somebody else's edit. The
 * wait at the end matters: the tests read the policy right afterwards.
 */
async function countIn(unit: 'km' | 'mi', rate: number, more: object = {}) {
    // The extra fields come last and so win over the defaults: {enabled: false} switches the rate
    // off, and {rate: 30} replaces the price passed as an argument.
    const car = {rate, enabled: true, attributes: {taxClaimablePercentage: 1}, ...more};
    const distance = {attributes: {unit, taxEnabled: true}, rates: {[RATE]: car, [`${HARBOR}-van`]: {enabled: false}}};
    const taxRates = {defaultExternalID: 'id_STANDARD', taxes: {id_FOOD: {isDisabled: true}}};
    getService().world.change((change) => change.merge(`policy_${HARBOR}`, {taxRates, customUnits: {[`${HARBOR}-distance`]: distance}}));
    reconnectApp(Number(Lodex.getCached(LODEXKEYS.LODEX_UPDATES_LAST_UPDATE_ID_APPLIED_TO_CLIENT)));
    await untilAnswered();
}

/** The expense that an action makes. */
async function make(run: () => void): Promise<string> {
    // The new expense is found by comparing the transaction keys before and after the action. The
    // result is a usable ID only if the action adds exactly one transaction, so actions must not
    // overlap.
    const list = () => Object.keys(Lodex.getCached(LODEXKEYS.DARUZUZION.TRANSACTION) ?? {});
    const before = new Set(list());
    run();
    await untilAnswered();
    return list()
        .filter((key) => !before.has(key))
        .join(',')
        .replace(LODEXKEYS.DARUZUZION.TRANSACTION, '');
}

/**
 * 10 miles at 70 cents make the amount of 700. The workspace is passed along only for its own
 * rate; a drive under the other rate ID is tracked without one. Fields in the second argument come
 * last and can replace or extend these.
 */
const drive = (customUnitRateID: string, way: object = {distance: 10}) =>
    make(() =>
        trackExpense({
            participantParams: {participant: {}},
            policyParams: {policy: customUnitRateID === RATE ? getPolicy(HARBOR) : undefined},
            transactionParams: {merchant: '', amount: 700, currency: 'USD', created: '2026-12-01', customUnitRateID, ...way},
        }),
    );

async function trip(): Promise<string> {
    const transactionID = await make(() =>
        createPerDiemExpense({
            report: getReport(WORKSPACE_CHAT),
            participantParams: {participant: WORKSPACE},
            transactionParams: {
                currency: 'EUR',
                created: '2026-12-01',
                customUnit: {
                    customUnitID: `${HARBOR}-perDiem`,
                    customUnitRateID: GERMANY,
                    subRates: [{id: `${GERMANY}-1`, name: 'Full day', rate: 2800, quantity: 2}],
                    attributes: {dates: {start: '2026-12-01 08:00:00', end: '2026-12-02 18:00:00'}},
                },
            },
        }),
    );
    // The expense is created in the workspace chat and then moved to no report, which leaves it as
    // a tracked one for the test to submit.
    moveExpensesToReport([transactionID], undefined);
    await untilAnswered();
    return transactionID;
}

/**
 * The wait comes before addSubrate because that call is handed the draft as it is in the store,
 * which must already have the new destination and no old subrates. One day at 14500 then makes the
 * filed amount of 14500.
 */
async function goToPoland(transactionID: string) {
    setDestination(transactionID, `${HARBOR}-perDiem`, POLAND);
    clearSubrates(transactionID);
    setMoneyRequestDateAttribute(transactionID, '2026-12-05 08:00:00', '2026-12-05 18:00:00');
    await untilShown();
    addSubrate(Lodex.getCached(`transactionsDraft_${transactionID}`), '0', 1, `${POLAND}-1`, 'Full day', 14500);
}

/**
 * 10 miles are 16.09 km, and 16.09 × 43 cents is 691.87, rounded to 692. The tax is a fifth of
 * that, 138.4, rounded to 138. The stored amounts are negative on the report.
 */
const IN_KM: Partial<Transaction> = {
    amount: -692,
    merchant: '16.09 km @ $0.43 / km',
    taxAmount: -138,
    comment: {customUnit: {customUnitRateID: RATE, quantity: 16.09, distanceUnit: 'km'}},
};

interface Case {
    name: string;
    track: () => Promise<string>;
    /** The workspace's rate, once the drive is over. */
    rate?: object;
    /**
     * Without a value the test submits.
     */
    action?: 'categorize' | 'submit';
    change?: (transactionID: string) => Promise<void>;
    filed: Partial<Transaction>;
}

/**
 * The first three drives end up alike, whether they were tracked with the workspace's rate or
 * without it. The fourth shows that a drive which already carries the workspace's rate is still
 * counted at 43 cents per km after that rate is disabled.
 */
const CASES: Case[] = [
    {name: 'a drive in miles that was only for oneself', track: () => drive('_FAKE_P2P_ID_'), filed: IN_KM},
    {name: 'the same, to be categorised', track: () => drive('_FAKE_P2P_ID_'), action: 'categorize', filed: IN_KM},
    {name: 'a drive in the miles that the workspace had', track: () => drive(RATE), action: 'categorize', filed: IN_KM},
    {name: 'a drive at a rate that is switched off by now', track: () => drive(RATE), rate: {enabled: false}, filed: IN_KM},
    {
        name: 'a trip with another destination and other days',
        track: trip,
        change: goToPoland,
        filed: {
            amount: -14500,
            currency: 'PLN',
            merchant: 'Poland, 2026-12-05',
            created: '2026-12-05',
            comment: {customUnit: {customUnitRateID: POLAND, subRates: [{id: `${POLAND}-1`, name: 'Full day', rate: 14500, quantity: 1}]}},
        },
    },
];

// The expense is tracked while the workspace counts in miles at 70 cents, and filed after it has
// changed to kilometres at 43, so the expected values show which of the two is used.
test.each(CASES)('$name goes onto a report as its confirmation shows it', async ({track, rate, action = 'submit', change, filed}) => {
    await countIn('mi', 70);
    const transactionID = await track();
    await countIn('km', 43, rate);
    await createDraftTransactionAndNavigateToParticipantSelector(transactionID, OWN_CHAT, action, undefined);
    // A function rather than a value, since choosing participants and changing the trip both alter
    // the draft, and each step needs the latest one.
    const readDraft = () => Lodex.getCached(`transactionsDraft_${transactionID}`)!;
    if (action === 'submit') {
        await chooseParticipants({action, iouType: 'submit', transactionID, reportID: OWN_CHAT}, [readDraft()], [WORKSPACE]);
    }
    await change?.(transactionID);
    // Offline, the first check sees what the client works out by itself. The same check after
    // reconnecting shows that the service's answer agrees with it.
    await setIsOffline(true);
    await untilShown();
    await createFromDrafts({
        action,
        iouType: 'submit',
        drafts: [readDraft()],
        participants: [WORKSPACE],
        report: getReport(WORKSPACE_CHAT),
        policy: getPolicy(HARBOR),
    });
    await untilShown();
    expect(getTransaction(transactionID)).toMatchObject(filed);
    await setIsOffline(false);
    await untilAnswered();
    expect(getTransaction(transactionID)).toMatchObject(filed);
});

/**
 * The outcome for a drive that takes over the workspace's rate: its rate ID, and no violation.
 */
const NOTHING_BROKEN = {rateID: RATE, isAsked: false};

// The drives are 20 miles, or 32.19 km, and 69.09 miles, or 111.20 km. At 43 cents per km they
// cost 1384 and 4782, at 30 cents 966 and 3336, with a fifth of each as tax. Without a workspace
// rate they keep 70 cents per mile, so 1400 and 4836, and have no tax. Unlike the stored amounts
// in the cases above, these are positive, as getTransactionDetails returns them.
test.each([
    {
        name: 'at the rate of the workspace, as if each were submitted',
        rate: {rate: 43},
        filed: [
            {amount: 1384, currency: 'USD', merchant: '32.19 km @ $0.43 / km', taxAmount: 277, ...NOTHING_BROKEN},
            {amount: 4782, currency: 'USD', merchant: '111.20 km @ $0.43 / km', taxAmount: 956, ...NOTHING_BROKEN},
        ],
    },
    {
        name: 'in the currency of the workspace, at its usual tax rate where the one for drives is disabled',
        rate: {rate: 30, currency: 'EUR', attributes: {taxClaimablePercentage: 1, taxRateExternalID: 'id_FOOD'}},
        filed: [
            {amount: 966, currency: 'EUR', merchant: '32.19 km @ €0.30 / km', taxAmount: 193, ...NOTHING_BROKEN},
            {amount: 3336, currency: 'EUR', merchant: '111.20 km @ €0.30 / km', taxAmount: 667, ...NOTHING_BROKEN},
        ],
    },
    {
        name: 'with their price and a question where the workspace has no rate',
        rate: {enabled: false},
        filed: [
            {amount: 1400, currency: 'USD', merchant: '20.00 mi @ $0.70 / mi', taxAmount: 0, rateID: '_FAKE_P2P_ID_', isAsked: true},
            {amount: 4836, currency: 'USD', merchant: '69.09 mi @ $0.70 / mi', taxAmount: 0, rateID: '_FAKE_P2P_ID_', isAsked: true},
        ],
    },
])('drives that were only for oneself come onto a report $name', async ({rate, filed}) => {
    // Currency and enabled are spelled out because countIn merges into the existing policy, where
    // a currency set by one case would otherwise carry over to the next.
    await countIn('km', 43, {currency: 'USD', enabled: true, ...rate});
    const stop = (lat: number) => ({address: `${lat} N`, lat, lng: -74});
    // The two awaits run one after the other, which make() needs to tell the new transactions
    // apart. The stops lie one degree of latitude apart, about 111 km.
    const [typed, byStops] = [
        await drive('_FAKE_P2P_ID_'),
        await drive('_FAKE_P2P_ID_', {waypoints: {waypoint0: stop(40), waypoint1: stop(41)}}),
    ];
    // Doubles the typed distance from 10 to 20 miles before the move, so the expected amounts hold
    // only if the edited distance is the one that is converted.
    updateMoneyRequestDistance({transactionID: typed, transactionThreadReportID: undefined, distance: 20});
    await untilAnswered();
    const read = () =>
        [typed, byStops].map((transactionID) => {
            const {
                amount,
                currency,
                merchant,
                taxAmount,
                customUnitRateID: rateID,
            } = getTransactionDetails(getTransaction(transactionID)) ?? {};
            // The question to the user shows up in the store as a customUnitOutOfPolicy violation
            // on the transaction.
            const isAsked = !!Lodex.getCached(`transactionViolations_${transactionID}`)?.some(({name}) => name === 'customUnitOutOfPolicy');
            return {amount, currency, merchant, taxAmount, rateID, isAsked};
        });
    await setIsOffline(true);
    // Both drives go in a single call, so the expected rows also cover moving several at once.
    moveExpensesToReport([typed, byStops], getReport(DRAFT));
    await untilShown();
    expect(read()).toEqual(filed);
    await setIsOffline(false);
    await untilAnswered();
    expect(read()).toEqual(filed);
});
