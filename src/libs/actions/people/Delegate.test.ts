// @vitest-environment node
import {beforeAll, expect, test} from 'vitest';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {createRequestedExpense} from '@src/libs/actions/expenses/create';
import {updateMoneyRequestMerchant} from '@src/libs/actions/expenses/edit';
import {putTransactionsOnHold} from '@src/libs/actions/expenses/hold';
import {payMoneyRequest} from '@src/libs/actions/expenses/pay';
import {approveMoneyRequest, submitReport, unapproveExpenseReport} from '@src/libs/actions/expenses/workflow';
import {addActions, openReport} from '@src/libs/actions/reports/ReportChatActions';
import {completeTask, createTask} from '@src/libs/actions/reports/Task';
import {DateUtils} from '@src/libs/formats/DateUtils';
import {getAllReports, getReport} from '@src/libs/reports/ReportUtils';
import {setIsOffline} from '@src/libs/server/Network/networkState';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {TestClient} from '../../../../service/TestClient';
import {getService, loginOf, startSignedInClient, switchPerson, untilAnswered, untilShown} from '../../../../tests/signedInClient';
import {connect} from './Delegate';

const PRIYA_CHAT = '4100000000000006';
const [ZOFIAS, PARTLY_HELD, APPROVED] = ['4200000000000001', '4200000000000002', '4200000000000201'] as const;
const [PRIYA, AMELIE] = [5107, 5104];
/** In no chat or workspace with anybody, and without a name. */
const KIM = 'kim@elsewhere.example';

const {PERSONAL_DETAILS_LIST} = LODEXKEYS;
const {REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;

const report = (reportID: string) => getReport(reportID) as Report;
/**
 * Looked up at each call and not once at load, because the service starts only in the setup. Gives
 * 0 when the service knows no such login.
 */
const kimsID = () => getService().service.accounts.find(KIM) ?? 0;
const say = (text: string) => addActions(PRIYA_CHAT, undefined, CONST.DEFAULT_TIME_ZONE, text);

type Entries = Record<string, ReportAction | null | undefined>;

/**
 * Flattens families of entries into one list. A missing family counts as empty, and entries set to
 * null are dropped.
 */
const entriesIn = (families: unknown[]): ReportAction[] =>
    families.flatMap((entries) => Object.values((entries ?? {}) as Entries)).filter((entry) => !!entry);
/**
 * What the client has in its cache, so entries the service hasn't answered for yet are among them.
 */
const shownEntries = () => entriesIn(Object.values(Lodex.getCached(REPORT_ACTIONS) ?? {}));
/**
 * What the service's own store holds. Read beside the shown entries, it tells whether the delegate
 * was saved and not merely displayed.
 */
const keptEntries = () =>
    entriesIn(
        getService()
            .world.vault.entries('shared', REPORT_ACTIONS)
            .map(([, entries]) => entries),
    );

/**
 * IDs of the entries that were there before Kim did anything, filled as the last step of the
 * setup.
 */
let oldIDs: Set<string>;

/** Lets Kim act for Ilse. */
beforeAll(async () => {
    const service = await startSignedInClient();
    const ilse = await TestClient.signIn(service, loginOf('ilse'));
    // Adding a delegate takes a code, so one is asked for first and then read straight from the
    // service.
    await ilse.send('ResendValidateCode');
    await ilse.send('AddDelegate', {delegateEmail: KIM, role: 'all', validateCode: service.codes.get(loginOf('ilse')) ?? ''});
    await switchPerson(KIM);
    // The client is signed in as Kim by now, so the cached credentials and session handed over are
    // Kim's own, and the cached access is Kim's view of whom to act for.
    await connect({
        email: loginOf('ilse'),
        delegatedAccess: Lodex.getCached(LODEXKEYS.ACCOUNT)?.delegatedAccess,
        credentials: Lodex.getCached(LODEXKEYS.CREDENTIALS),
        session: Lodex.getCached(LODEXKEYS.SESSION),
    });
    await untilAnswered();
    // Taken once the switch has been answered, so whatever connecting itself wrote counts as old.
    oldIDs = new Set(keptEntries().map(({reportActionID}) => reportActionID));
    return service.stop;
});

// Each row holds a name, what to run, and the action names that must carry the delegate. The rows
// share one client and build on each other, so their order matters: the end of the task looks for
// the 'Sweep' made one row earlier, and the end of an approval needs the approval before it.
test.each<[string, () => unknown, signed: string[]]>([
    ['a message', () => say('For her'), ['ADDCOMMENT']],
    ['a task', () => createTask({title: 'Sweep', shareDestination: PRIYA_CHAT}), ['ADDCOMMENT']],
    ['its end', () => completeTask(Object.values(getAllReports()).find((one) => one?.reportName === 'Sweep')!), ['TASKCOMPLETED']],
    [
        'a request, but not its report',
        () =>
            createRequestedExpense({
                participantParams: {participant: {accountID: PRIYA}},
                transactionParams: {merchant: 'Stamps', amount: 300, currency: 'USD', created: '2026-03-04'},
            }),
        ['IOU'],
    ],
    ['an edit', () => updateMoneyRequestMerchant(`${ZOFIAS}01`, `${ZOFIAS}015`, 'Tram'), ['MODIFIEDEXPENSE']],
    ['the reason of a hold', () => putTransactionsOnHold([`${ZOFIAS}01`], 'Wait'), ['ADDCOMMENT']],
    ['an approval', () => approveMoneyRequest(report(ZOFIAS), true), ['APPROVED']],
    ['the end of an approval', () => unapproveExpenseReport(report(ZOFIAS)), ['UNAPPROVED']],
    ['the hand-in of a report', () => submitReport(report(PARTLY_HELD)), ['SUBMITTED']],
    ['a payment', () => payMoneyRequest('Elsewhere', report(APPROVED)), ['IOU']],
])('%s names the delegate, both before the service has answered and after', async (_what, run, signed) => {
    // Leaves out what earlier rows have added, so that each row is judged by its own entries
    // alone.
    const known = new Set(keptEntries().map(({reportActionID}) => reportActionID));
    // New entries without a delegate are skipped and don't fail the row. That is how the request
    // can expect a single 'IOU' although its report may get an unsigned entry as well.
    const read = (entries: ReportAction[]) =>
        entries.flatMap(({reportActionID, actionName, delegateAccountID}) =>
            known.has(reportActionID) || !delegateAccountID ? [] : {actionName, delegateAccountID},
        );
    const wanted = signed.map((actionName) => ({actionName, delegateAccountID: kimsID()}));
    // While offline the writes wait in the queue, so the first check sees only what the client has
    // made up by itself.
    await setIsOffline(true);
    await run();
    await untilShown();
    expect(read(shownEntries())).toEqual(wanted);
    await setIsOffline(false);
    await untilAnswered();
    // Checked again after the answer, on both sides: the reply must neither drop the delegate from
    // an entry nor leave a second signed one.
    expect([read(shownEntries()), read(keptEntries())]).toEqual([wanted, wanted]);
});

test('what the owner had written before stays theirs, also where a delegate has moved it', () => {
    const old = keptEntries().filter(({reportActionID}) => oldIDs.has(reportActionID));
    // The length is checked as well, since an empty list would satisfy the second half without
    // proving anything.
    expect([old.length > 0, old.filter(({delegateAccountID}) => delegateAccountID)]).toEqual([true, []]);
});

test("a delegate's device tells nothing of the owner's time zone", () => {
    const timezone = {automatic: true, selected: 'Pacific/Kiritimati'};
    // `toBe` compares identity, so the very same object must come back although its `automatic`
    // flag is set.
    expect(DateUtils.getCurrentTimezone(timezone)).toBe(timezone);
});

test('the owner reads who a delegate is, and others their name at most', async () => {
    // Signs the client in as the person, opens the chat Kim wrote in and gives what is then known
    // of Kim. Absent values come out as undefined, which `toEqual` ignores, so `{}` means neither
    // login nor name is known.
    const readKim = async (person: string) => {
        await switchPerson(person);
        openReport(PRIYA_CHAT);
        await untilAnswered();
        const {login, displayName} = Lodex.getCached(PERSONAL_DETAILS_LIST)?.[kimsID()] ?? {};
        return {login, displayName};
    };
    expect(await readKim('priya')).toEqual({});
    // Kim has had no name until now. It is put straight into the service's store, and the next
    // readings pick it up.
    getService().world.change((change) => change.merge(PERSONAL_DETAILS_LIST, {[kimsID()]: {displayName: 'Kim Lee'}}));
    const whole = {displayName: 'Kim Lee', login: KIM};
    // There is one client that changes its person, so the two readings have to follow each other
    // and can't run side by side.
    expect([await readKim('priya'), await readKim('ilse')]).toEqual([{displayName: 'Kim Lee'}, whole]);
    await (await TestClient.signIn(getService(), loginOf('ilse'))).send('RemoveDelegate', {delegateEmail: KIM});
    expect([await readKim('priya'), await readKim('ilse')], 'once they can act no more').toEqual([{displayName: 'Kim Lee'}, whole]);
});

test('whoever finds an entry, or is asked into its thread, reads the name of the delegate with it', async () => {
    // Finds the message from the first row of the table above by its text, so this test needs that
    // row to have run.
    const [entry] = keptEntries().filter(
        ({delegateAccountID, message}) => delegateAccountID && JSON.stringify(message).includes('For her'),
    );
    const [priya] = await Promise.all(['priya', 'amelie'].map((name) => TestClient.signIn(getService(), loginOf(name))));
    const jsonQuery = JSON.stringify({type: 'chat', filters: {operator: 'eq', left: 'keyword', right: 'For her'}});
    expect(JSON.stringify(await priya?.send('Search', {hash: 1, jsonQuery}))).toContain('Kim Lee');
    const told: string[] = [];
    // Collects the updates meant for Amelie only, and starts before the invitation so that nothing
    // sent with it is missed.
    getService().world.onUpdate((accountID, {data}) => accountID === AMELIE && told.push(JSON.stringify(data)));
    // Opens report '901' as the thread under the entry found, which the next command then invites
    // Amelie to.
    await priya?.send('OpenReport', {reportID: '901', parentReportActionID: entry?.reportActionID ?? '', emailList: loginOf('priya')});
    await priya?.send('InviteToRoom', {reportID: '901', inviteeEmails: loginOf('amelie')});
    expect(told.join('')).toContain('Kim Lee');
});
