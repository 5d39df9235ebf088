// @vitest-environment node
import {expect, onTestFinished, test, vi} from 'vitest';
import {expenseOf, expensesOf, reportOf, violationsOf} from './books';
import {sortedActions} from './chats/chats';
import {harvest} from './harvester';
import {startService} from './index';
import {fieldsAt} from './store/records';
import {TestClient} from './TestClient';

const HARBOR = '7A10C0FFEE0D1E01';
const OWN_WORKSPACE_CHAT = '4100000000000005';

// Each row has a schedule, the day whose end submits the draft, and sometimes the owner's time
// zone. 2 February 2099 is a Monday, so its week ends on Sunday the 8th. An offset of 31 is cut to
// the month's last day, the 28th; that is a Saturday, so the last business day is the 27th.
// Without harvesting no day is expected at all.
test.each([
    [{autoReportingFrequency: 'immediate'}, '2099-02-02'],
    [{autoReportingFrequency: 'weekly'}, '2099-02-08'],
    [{autoReportingFrequency: 'semimonthly'}, '2099-02-15'],
    [{autoReportingFrequency: 'monthly', autoReportingOffset: 31}, '2099-02-28'],
    [{autoReportingFrequency: 'monthly', autoReportingOffset: 'lastBusinessDayOfMonth'}, '2099-02-27'],
    [{autoReportingFrequency: 'immediate', harvesting: {enabled: false}}, undefined],
    // There the second ends ten hours after that of UTC
    [{autoReportingFrequency: 'monthly', autoReportingOffset: 2}, '2099-02-03', 'Pacific/Honolulu'],
])(
    'with %j a draft of 2 February is submitted at the end of %s without what is held or pending, and one that breaks a rule or lacks its amount or way never',
    async (schedule, dueDay, zone?) => {
        const running = await startService({quiet: true});
        // Registered right after the start, so that the service also stops when a later
        // expectation fails.
        onTestFinished(running.stop);
        const {service, world} = running;
        world.change((change) => {
            change.merge('personalDetailsList', {5103: {timezone: {selected: zone}}});
            change.merge(`policy_${HARBOR}`, {autoReporting: true, areRulesEnabled: false, ...schedule});
        });
        // Moves the noted day to 2 February 2099. Later looks count the ended days from this note,
        // and not from the real date.
        harvest(service, Date.parse('2099-02-02'));
        // Nobody knew of an expense of theirs when the service last looked
        const tomas = await TestClient.signIn(running, 'tomas@harborandpine.studio');
        // The first two digits of a transaction's ID name its report: 910, 911 and 912 go on
        // report 91, and 920 goes on 92. An empty category breaks a rule, which keeps 92 a draft;
        // 911 has none either, but is held further down and so left behind.
        for (const [transactionID, category] of Object.entries({910: 'Software', 911: '', 912: 'Software', 920: ''})) {
            const [moneyRequestReportID, expense] = [transactionID.slice(0, 2), {amount: 91, currency: 'USD', category, tag: 'Studio'}];
            await tomas.send('RequestMoney', {...expense, transactionID, chatReportID: '4100000000000100', moneyRequestReportID});
        }
        // A receipt that can't be read leaves the amount at 0. Reports 93 and 94 get one such
        // expense each, and both have to stay drafts.
        for (const transactionID of ['930', '940']) {
            const photo = {transactionID, amount: 0, receipt: new File(['?'], 'blurred.png'), receiptState: 'SCANREADY'};
            const place = {chatReportID: '4100000000000100', moneyRequestReportID: transactionID.slice(0, 2)};
            await tomas.send('RequestMoney', {...photo, ...place, currency: 'USD', category: 'Software', tag: 'Studio'});
            // The scan ends some time after the command is answered, so its failure has to be
            // waited for before the test goes on.
            await expect.poll(() => expenseOf(world, transactionID)?.receipt?.state).toBe('SCANFAILED');
        }
        // With its receipt gone, 940 lacks an amount and has no photograph either, unlike 930,
        // which keeps the failed one.
        await tomas.send('DetachReceipt', {transactionID: '940', reportActionID: '941'});
        // Neither stop brings a longitude or latitude, and findRoute gives no route for such
        // stops. This is the expense that lacks its way.
        const waypoints = JSON.stringify({waypoint0: {address: '1 Fjord Lane'}, waypoint1: {address: '2 Nowhere Street'}});
        const place = {chatReportID: '4100000000000100', moneyRequestReportID: '95'};
        const drive = {...place, transactionID: '950', waypoints, customUnitRateID: `${HARBOR}-rate`};
        await tomas.send('CreateDistanceRequest', {...drive, amount: 0, currency: 'USD', category: 'Software', tag: 'Studio'});
        await tomas.send('HoldRequest', {transactionIDList: '911', comment: 'Wait'});
        // Written straight into the world, past the commands. Together with the hold on 911 it
        // leaves 910 as the one expense that can go.
        world.change((change) => change.merge('transactions_912', {status: 'Pending'}));

        // From position 0 for the 2nd to position 26 for the 28th, so every due day in the table
        // is reached.
        const days = Array.from({length: 27}, (_, position) => `2099-02-${String(position + 2).padStart(2, '0')}`);
        // The search itself drives the schedule: it looks once for each day, in order, and stops
        // at the first look after which report 91 is no draft any more. Two minutes after 23:59 it
        // is 00:01 of the next day in UTC, so the day has ended there. In Honolulu it is then
        // 14:01 of the same day, which is why the 2nd is handed in one look later.
        const submittedOn = days.find((day) => {
            harvest(service, Date.parse(`${day}T23:59Z`) + 120_000);
            return reportOf(world, '91')?.statusNum !== 0;
        });
        // The four other reports are judged after the same looks as 91, so they show that the
        // schedule passed them over and not that it had not run.
        expect([submittedOn, ...['92', '93', '94', '95'].map((reportID) => reportOf(world, reportID)?.statusNum)]).toEqual([
            dueDay,
            0,
            0,
            0,
            0,
        ]);
        // When the draft has left, only 910 is still on it. Where no day is due, all three stay
        // together.
        expect(expensesOf(world, '91')).toHaveLength(dueDay ? 1 : 3);
        // Holds in both cases: what is left behind moves to one common report, or nothing has
        // moved from 91.
        expect(expenseOf(world, '912')?.reportID).toBe(expenseOf(world, '911')?.reportID);
        const entry = sortedActions(world, '91').find(({actionName}) => actionName === 'SUBMITTED');
        // The mark tells a submission by the schedule from one by the owner. Without a submission
        // there is no entry, and so no mark.
        expect(fieldsAt(entry?.originalMessage).harvesting).toBe(dueDay ? true : undefined);
    },
);

// Each in a year of its own, since the service's clock never goes back
test.each([
    ['2097', 'was handed in as it was made grows no older', {autoReporting: true, autoReportingFrequency: 'instant'}, []],
    ['2098', 'waits in a draft grows too old overnight', {harvesting: {enabled: false}}, ['maxAge']],
    [
        '2099',
        'leaves by itself is as old as on its last day',
        {maxExpenseAge: 1, autoReporting: true, autoReportingFrequency: 'immediate'},
        [],
    ],
])('in %s an expense that %s', async (year, _case, schedule, flagsInTheEnd) => {
    const running = await startService({quiet: true});
    onTestFinished(running.stop);
    // Only Date is replaced. Real timers keep running, so requests to the service can still
    // finish.
    vi.useFakeTimers({toFake: ['Date'], now: Date.parse(`${year}-02-02T12:00Z`)});
    onTestFinished(() => void vi.useRealTimers());
    const {service, world} = running;
    // Notes 2 February as the day of the last look before the schedule and the expenses exist.
    harvest(service);
    // The row comes last, so its own maxExpenseAge of 1 wins over the 2 that the other rows get.
    world.change((change) => change.merge(`policy_${HARBOR}`, {maxExpenseAge: 2, ...schedule}));
    const ilse = await TestClient.signIn(running, 'ilse@harborandpine.studio');
    const ferry = {transactionID: '932', amount: 93, currency: 'USD', created: `${year}-02-01`, category: 'Software'};
    await ilse.send('RequestMoney', {...ferry, chatReportID: OWN_WORKSPACE_CHAT, moneyRequestReportID: '95'});
    await ilse.send('TrackExpense', {...ferry, transactionID: '933', amount: 94});
    // Dated 1 February, the expense is two days old at the first look and three at the second, so
    // a limit of 2 is passed on the 4th. With the limit of 1, the look on the 3rd hands it in as
    // of the 2nd, when it was one day old, and it keeps that age.
    const flags = ['03', '04'].map((day) => {
        vi.setSystemTime(`${year}-02-${day}T00:05Z`);
        harvest(service);
        return violationsOf(world, '932').map(({name}) => name);
    });
    expect(flags).toEqual([[], flagsInTheEnd]);
    // What was kept back until now is as old as it is
    await ilse.send('ChangeTransactionsReport', {transactionList: '933', reportID: '95'});
    // By now it is three days old, which is over the limit in every row, also where the report it
    // joins has left already.
    expect(violationsOf(world, '933')).toMatchObject([{name: 'maxAge'}]);
});

test('an expense that is dated ahead holds its report back no longer than until its day', async () => {
    const running = await startService({quiet: true});
    onTestFinished(running.stop);
    vi.useFakeTimers({toFake: ['Date'], now: Date.parse('2099-02-02T12:00Z')});
    onTestFinished(() => void vi.useRealTimers());
    const {service, world} = running;
    harvest(service);
    // The immediate schedule would take a draft at the end of its first day, so what keeps report
    // 93 back is the date of its expense.
    const policy = {type: 'corporate', autoReporting: true, autoReportingFrequency: 'immediate', areRulesEnabled: false};
    world.change((change) => change.merge(`policy_${HARBOR}`, policy));
    const ilse = await TestClient.signIn(running, 'ilse@harborandpine.studio');
    const hotel = {transactionID: '930', amount: 93, currency: 'USD', created: '2099-02-05', category: 'Software', tag: 'Studio'};
    await ilse.send('RequestMoney', {...hotel, chatReportID: OWN_WORKSPACE_CHAT, moneyRequestReportID: '93'});
    await ilse.send('CreateAppReport', {policyID: HARBOR, chatReportID: OWN_WORKSPACE_CHAT, moneyRequestReportID: '94'});
    await ilse.send('RequestMoney', {
        ...hotel,
        transactionID: '931',
        amount: 31,
        chatReportID: OWN_WORKSPACE_CHAT,
        moneyRequestReportID: '94',
    });
    // Report 94 is no draft any more, so the schedule has nothing to submit there. It shows that
    // the rule about future dates is also lifted on reports that have left.
    world.change((change) => change.merge('report_94', {stateNum: 2, statusNum: 4}));

    const states = ['03', '04', '05'].map((day) => {
        vi.setSystemTime(`2099-02-${day}T00:05Z`);
        harvest(service);
        return [reportOf(world, '93')?.statusNum, violationsOf(world, '931').map(({name}) => name)];
    });
    // On the 5th the hotel's day has come. The look lifts futureDate before it picks the drafts
    // that are due, so one and the same look clears 931 and submits 93, without waiting for the
    // 5th to end.
    expect(states).toEqual([
        [0, ['futureDate']],
        [0, ['futureDate']],
        [1, []],
    ]);

    // What begins between midnight and the next look has its whole day
    vi.setSystemTime('2099-02-06T00:01Z');
    await ilse.send('RequestMoney', {...hotel, transactionID: '960', chatReportID: OWN_WORKSPACE_CHAT, moneyRequestReportID: '96'});
    harvest(service);
    // The last look noted the 5th, but counting starts on the day the first expense came, the 6th.
    // From the 6th to the 6th no day has ended, so the draft stays.
    expect(reportOf(world, '96')?.statusNum).toBe(0);
});

test('an approver who comes into a chat with a report that is submitted by itself gets the bills that were split there', async () => {
    const running = await startService({quiet: true});
    onTestFinished(running.stop);
    const {service, world} = running;
    const [zofiasChat, jonas] = ['4100000000000001', 'jonas@harborandpine.studio'];
    const policy = {
        approvalMode: 'BASIC',
        approver: jonas,
        autoReporting: true,
        autoReportingFrequency: 'immediate',
        areRulesEnabled: false,
    };
    // Here the time is handed to harvest and Date stays real. This look notes 2 March, so that the
    // one on 3 March finds a day that has ended.
    harvest(service, Date.parse('2099-03-02'));
    world.change((change) => change.merge(`policy_${HARBOR}`, {...policy, requiresCategory: false, requiresTag: false}));
    const zofia = await TestClient.signIn(running, 'zofia@harborandpine.studio');
    // The second share names no account. Both shares of 500 make up the 1000 of the bill.
    const splits = JSON.stringify([{accountID: service.accounts.find('zofia@harborandpine.studio'), amount: 500}, {amount: 500}]);
    const bill = {
        transactionID: '940',
        amount: 1000,
        currency: 'USD',
        created: '2026-03-04',
        merchant: 'Norr',
        reportID: zofiasChat,
        splits,
    };
    // A refused bill would also leave the approver without a record, and the next expectation
    // would then hold for the wrong reason.
    expect((await zofia.send('SplitBill', bill)).jsonCode).toBe(200);
    expect(running.record(jonas, 'transactions_940')).toBeUndefined();
    harvest(service, Date.parse('2099-03-03T00:05Z'));
    // The approver gets the whole bill of 1000, not a share of 500.
    expect(running.record(jonas, 'transactions_940')).toMatchObject({amount: 1000});
});

test('whoever gets a draft that left by itself is called to what its owner wrote there', async () => {
    const running = await startService({quiet: true});
    onTestFinished(running.stop);
    vi.useFakeTimers({toFake: ['Date'], now: Date.parse('2100-02-02T12:00Z')});
    onTestFinished(() => void vi.useRealTimers());
    const {service, world} = running;
    harvest(service);
    const policy = {autoReporting: true, autoReportingFrequency: 'immediate', areRulesEnabled: false};
    world.change((change) => change.merge(`policy_${HARBOR}`, policy));
    const tomas = await TestClient.signIn(running, 'tomas@harborandpine.studio');
    const ferry = {transactionID: '970', amount: 97, currency: 'USD', category: 'Software', tag: 'Studio'};
    await tomas.send('RequestMoney', {...ferry, chatReportID: '4100000000000100', moneyRequestReportID: '97'});
    // Written while the report is still a draft, before anybody has been handed it.
    await tomas.send('AddComment', {reportID: '97', reportActionID: '971', reportComment: 'Receipt to follow'});
    vi.setSystemTime('2100-02-03T00:05Z');
    harvest(service);
    const [{created} = {}] = sortedActions(world, '97').filter(({reportActionID}) => reportActionID === '971');
    // The manager is read after the look, so it is whoever the submitted report names. The time
    // has to be that of the comment and not that of the submission.
    expect(world.view(reportOf(world, '97')?.managerID ?? 0, 'report_97')).toMatchObject({lastMentionedTime: created});
});

test('what an approver leaves behind a month later is still named after the period with which the whole was handed in', async () => {
    const running = await startService({quiet: true});
    onTestFinished(running.stop);
    vi.useFakeTimers({toFake: ['Date'], now: Date.parse('2101-02-02T12:00Z')});
    onTestFinished(() => void vi.useRealTimers());
    const {service, world} = running;
    harvest(service);
    // The report's title is filled in from the first and last day of its reporting period.
    const defaultValue = '{report:autoreporting:start} {report:autoreporting:end}';
    const schedule = {autoReporting: true, autoReportingFrequency: 'monthly', autoReportingOffset: 'lastDayOfMonth'};
    world.change((change) =>
        change.merge(`policy_${HARBOR}`, {...schedule, areRulesEnabled: false, fieldList: {text_title: {defaultValue}}}),
    );
    const ilse = await TestClient.signIn(running, 'ilse@harborandpine.studio');
    for (const transactionID of ['980', '981']) {
        const ferry = {transactionID, amount: Number(transactionID), currency: 'USD', category: 'Software', tag: 'Studio'};
        await ilse.send('RequestMoney', {...ferry, chatReportID: OWN_WORKSPACE_CHAT, moneyRequestReportID: '98'});
    }
    // The first look after 28 February has ended. Both expenses leave in one report, while the
    // clock already stands in March.
    vi.setSystemTime('2101-03-01T00:05Z');
    harvest(service);
    await ilse.send('HoldRequest', {transactionIDList: '981', comment: 'Wait'});
    // An approval that is not full leaves the held 981 out, and it goes to report 99.
    await ilse.send('ApproveMoneyRequest', {reportID: '98', full: 'false', asideReportID: '99'});
    // Report 99 comes into being in March, yet bears February's dates. A name worked out from the
    // day of the approval would start with 2101-03-01.
    expect(['98', '99'].map((reportID) => reportOf(world, reportID))).toMatchObject([
        {statusNum: 3, reportName: '2101-02-01 2101-02-28'},
        {statusNum: 1, reportName: '2101-02-01 2101-02-28'},
    ]);
});

// The schedule's day is the 6th and the limit is 3 days. Dated the 3rd, an expense is three days
// old on that day and may leave; dated the 2nd, it is four days old, so the submission is refused
// and the draft stays with its maxAge. The outcome is the report's statusNum and the names of the
// broken rules.
test.each([
    [2102, 'was young enough on its day', '02-03', 'BASIC', [1, []]],
    [2103, 'was young enough on its day, where that closes it', '02-03', 'OPTIONAL', [2, []]],
    [2104, 'was too old on its day already', '02-02', 'BASIC', [0, ['maxAge']]],
])('in %i, days after the schedule, a draft that %s', async (year, _case, day, approvalMode, outcome) => {
    const running = await startService({quiet: true});
    onTestFinished(running.stop);
    vi.useFakeTimers({toFake: ['Date'], now: Date.parse(`${year}-02-04T12:00Z`)});
    onTestFinished(() => void vi.useRealTimers());
    const {service, world} = running;
    harvest(service);
    const schedule = {autoReporting: true, autoReportingFrequency: 'monthly', autoReportingOffset: 6};
    world.change((change) => change.merge(`policy_${HARBOR}`, {...schedule, approvalMode, maxExpenseAge: 3}));
    const ilse = await TestClient.signIn(running, 'ilse@harborandpine.studio');
    const ferry = {transactionID: '990', amount: 99, currency: 'USD', created: `${year}-${day}`, category: 'Software'};
    await ilse.send('RequestMoney', {...ferry, chatReportID: OWN_WORKSPACE_CHAT, moneyRequestReportID: '99'});
    // One look has to make up for the days from the 4th to the 19th, and takes the first that is
    // due, the 6th. Measured on the 20th, even the expense of the 3rd would be 17 days old, so the
    // first two rows fail if age is counted from the day of the look.
    vi.setSystemTime(`${year}-02-20T12:00Z`);
    harvest(service);
    expect([reportOf(world, '99')?.statusNum, violationsOf(world, '990').map(({name}) => name)]).toEqual(outcome);
});
