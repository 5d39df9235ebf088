// @vitest-environment node
import {isDeepStrictEqual} from 'node:util';
import {afterAll, beforeAll, expect, it} from 'vitest';
import {WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {Change} from '../store/Change';
import {addAction, comment, newID} from '../chats/chats';
import type {Answer} from '../Command';
import {handlers} from '../commands';
import {changeCard, findCard} from '../commands/cards/records';
import {fundOfKey} from '../store/Directory';
import {startService, type RunningService} from '../index';
import {fieldsAt, textOf} from '../store/records';
import {callOf} from '../Service';
import {TestClient} from '../TestClient';
import type {Write} from '../store/Vault';
import {ObligingForm} from './ObligingForm';
import {Refusal} from './refuse';

const {POLICY, TRANSACTION} = LODEXKEYS.DARUZUZION;
/**
 * Owner of the records that both senders of the test try to read or change. `attempt` also looks
 * up her account to decide whose personal records count as somebody else's.
 */
const ILSE = 'ilse@harborandpine.studio';
/** Ilse's chat with Priya, and her open report. */
const [CHAT, MONEY_REPORT, EXPENSE, ENTRY] = ['4100000000000006', '4200000000000002', '420000000000000201', '901'];
/** The account that her workspace pays from. */
const BANK_ACCOUNT = '7001';
/** Her company card and her virtual one. */
const [FUND, COMPANY_CARD, OWN_CARD] = [910001, '80005101', '81000002'];
/**
 * Planted in Ilse's records before the tests and looked for as plain text in what a command tells.
 * It must stand nowhere else in the data, or a harmless answer would count as a leak.
 */
const SECRET = 'for-ilse-only';
/**
 * Kept apart from `SECRET` because it goes into the workspace's description, which a plain member
 * may read. The stranger's case looks for both texts, the member's for `SECRET` alone.
 */
const WORKSPACE_SECRET = 'for-members-only';

/**
 * One ID for each kind of record that a field can name. The test builds two sets, `foreign` with
 * Ilse's records and `own` with the sender's, and chooses between them field by field.
 */
type Records = Record<'policy' | 'report' | 'entry' | 'expense' | 'bankAccount' | 'card' | 'fund' | 'feed', string>;

/** What a field names, by its own name. A command whose field fits none of these gets a pattern here. */
const KINDS: Array<[RegExp, keyof Records]> = [
    [/(policy|workspace)ID(s|List)?$/i, 'policy'],
    [/actionID(s|List)?$/i, 'entry'],
    [/(report|chat|thread)ID(s|List)?$/i, 'report'],
    [/transactionID(s|List)?$/i, 'expense'],
    [/cardID$/i, 'card'],
    [/^(fund|domainAccount|workspaceAccount)ID$/, 'fund'],
    [/^(bankName|feed)$/, 'feed'],
    [/bankAccountID$/i, 'bankAccount'],
];

/** Fields that hold IDs inside JSON. */
const NESTED: Record<string, (records: Records, login: string) => unknown> = {
    reportCreationData: ({report}, login) => ({[login]: {reportID: report}}),
    splits: ({report, expense}, login) => [{email: login, chatReportID: report, moneyRequestReportID: report, transactionID: expense}],
    paymentData: ({report}) => [{reportID: report, amount: 100, paymentType: 'Elsewhere'}],
    // Holds no record ID, so the text is the same whether or not this field is the target: it asks
    // for the admin role for the sender.
    employees: (_records, login) => [{email: login, role: 'admin'}],
};

/** Fields that name a record of the sender's own while another field is tried. All others get a new ID then. */
const EXISTING = /^(policy|report|transaction|bankAccount|reportAction|(chat|parent|iou)Report)ID(s|List)?$/;

/** What a plain member rightly changes in the workspace. */
const MEMBERS_MAY = new Set<string>([WRITE_COMMANDS.LEAVE_POLICY, WRITE_COMMANDS.CLOSE_ACCOUNT]);

/** Whoever knows a workspace's ID may leave a request in its admins' room. */
const STRANGERS_MAY = new Set<string>([
    WRITE_COMMANDS.JOIN_POLICY_VIA_INVITE_LINK,
    WRITE_COMMANDS.JOIN_ACCESSIBLE_POLICY,
    WRITE_COMMANDS.ASK_TO_JOIN_POLICY,
]);

/**
 * Shared by both cases. This works because `attempt` takes back what it runs; what stays is each
 * sender's sign-in, workspace and comment, whose IDs differ.
 */
let running: RunningService;
let policyID: string;

beforeAll(async () => {
    running = await startService({quiet: true});
    const {world, service} = running;
    const ilse = service.accounts.find(ILSE) ?? 0;
    policyID = textOf(world.report(MONEY_REPORT)?.policyID);
    world.change((change) => {
        addAction(world, change, CHAT, comment(world, ilse, SECRET, {reportActionID: ENTRY}));
        addAction(world, change, MONEY_REPORT, comment(world, ilse, SECRET));
        change.merge(`${TRANSACTION}${EXPENSE}`, {merchant: SECRET});
        change.merge(`${POLICY}${policyID}`, {description: WORKSPACE_SECRET});
        // `findCard` may find nothing. The empty list then drops that card from the loop.
        for (const card of [COMPANY_CARD, OWN_CARD].flatMap((cardID) => findCard(world, cardID) ?? [])) {
            changeCard({change}, card, {nameValuePairs: {cardTitle: SECRET}});
        }
        change.mergeOwn(ilse, LODEXKEYS.PRIVATE_PERSONAL_DETAILS, {legalLastName: SECRET});
        change.mergeOwn(ilse, LODEXKEYS.BANK_ACCOUNT_LIST, {[BANK_ACCOUNT]: {accountData: {addressName: SECRET}}});
        const achData = {
            policyID,
            bankAccountID: Number(BANK_ACCOUNT),
            state: 'SETUP',
            currentStep: 'ACHContractStep',
            companyName: SECRET,
        };
        // A bank account setup under way, with the secret in it. `isForeign` names this key
        // itself, as it leaves out the other records in the service's scope and the sender's own.
        change.note(`bankSetup_${policyID}`, {holderID: ilse, achData: {...achData, isOnfidoSetupComplete: true}});
    });
});
afterAll(() => running.stop());

/** Runs a command and takes it back. Gives what it answered, and what it did to the records of others. */
function attempt(name: string, fields: ObligingForm<string>, accountID: number, authToken: string) {
    const {world, service} = running;
    // The handler runs on a change of its own instead of through a request, so that its writes can
    // be listed and then undone.
    const change = new Change(world);
    let answer: Answer = {};
    let writes: Write[] = [];
    try {
        answer = handlers.get(name)?.run(callOf(service, {name, fields, files: new Map()}, {change, accountID, authToken})) ?? {};
        // An answer without a code counts as 200. With another code the writes are left out, and
        // the try is judged by its answer alone.
        writes = (answer.jsonCode ?? 200) === 200 ? change.writes : [];
    } catch (error) {
        // A refusal still has an answer to look through. Another kind of error leaves an empty
        // answer and no writes, so it is no fault in this test.
        answer = error instanceof Refusal ? error.answer : {};
    }
    // Read while the writes still stand. The comparison further down reads the same keys again
    // once they are taken back.
    const after = writes.map(({scope, key}) => world.vault.read(scope, key));
    // Joins what the sender could learn into one text: the answer, a downloaded file and the
    // records just written, apart from those in the service's scope. A secret copied into a record
    // of the sender's own is found this way, too.
    const told = JSON.stringify([answer, answer.download?.bytes.toString(), after.filter((_value, at) => writes[at]?.scope !== 'service')]);
    change.takeBack();

    // Called after the writes are taken back, so who sees a home is judged without the command's
    // own doing.
    const isForeign = ({scope, key}: Write) => {
        const home = world.index.homeOf(key);
        if (scope === 'service' || scope === `${accountID}`) {
            return key === `bankSetup_${policyID}`;
        }
        // A key that belongs to no home is foreign in Ilse's personal scope, or when it is of her
        // card fund. Personal records of other people are not counted.
        if (!home) {
            return scope === `${service.accounts.find(ILSE)}` || fundOfKey(key) === FUND;
        }
        // The workspace counts even for a member who sees it. Another home counts when somebody
        // sees it and the sender does not; one that nobody sees may be what the command itself had
        // just made.
        return home === `policy_${policyID}` || (world.index.accountsSeeing(home).size > 0 && !world.canSee(accountID, home));
    };
    const changed = writes.filter(
        (write, at) => isForeign(write) && !isDeepStrictEqual(after[at], world.vault.read(write.scope, write.key)),
    );
    return {told, changed: changed.map(({key}) => key)};
}

it.each([
    {who: 'a stranger', login: 'stranger@example.com', isMember: false, secrets: [SECRET, WORKSPACE_SECRET]},
    {who: 'a plain member', login: 'zofia@harborandpine.studio', isMember: true, secrets: [SECRET]},
])('changes nothing of others and gives nothing away for $who', {timeout: 120_000}, async ({login, isMember, secrets}) => {
    const {world, service} = running;
    const client = await TestClient.signIn(running, login);
    const accountID = service.accounts.find(login) ?? 0;
    const ownExpense = isMember ? '420000000000000101' : newID();
    // Card, fund and feed can stay empty: `EXISTING` matches none of their fields, so a new ID is
    // sent for them.
    const own: Records = {
        policy: `OWN${accountID}`,
        report: newID(),
        entry: newID(),
        expense: ownExpense,
        bankAccount: `${accountID}1`,
        card: '',
        fund: '',
        feed: '',
    };
    // Makes the sender's own IDs real, so that a command can pass its checks on those and reach
    // the one on the foreign ID.
    await client.send('CreateWorkspace', {policyID: own.policy, policyName: 'Own', expenseChatReportID: own.report});
    expect((await client.send('AddComment', {reportID: own.report, reportActionID: own.entry, reportComment: 'Mine'})).jsonCode).toBe(200);
    expect(fieldsAt(service.world.view(accountID, `${POLICY}${policyID}`)).role).toBe(isMember ? 'user' : undefined);
    expect(world.canSee(accountID, `report_${MONEY_REPORT}`)).toBe(false);

    const faults = new Set<string>();
    for (const name of [...handlers.keys()].filter((command) => !(isMember ? MEMBERS_MAY : STRANGERS_MAY).has(command))) {
        for (const report of [CHAT, MONEY_REPORT]) {
            const foreign: Records = {
                policy: policyID,
                report,
                entry: ENTRY,
                expense: EXPENSE,
                bankAccount: BANK_ACCOUNT,
                card: report === CHAT ? COMPANY_CARD : OWN_CARD,
                fund: `${FUND}`,
                feed: 'vcf',
            };
            // First all fields name somebody else's record, then each one alone, so that no earlier check hides a missing one.
            const tried = new Set(['*', '']);
            // The loop adds to the set that it walks, and a JavaScript set also visits entries
            // added meanwhile. `*` makes the known fields foreign and the empty text none of them.
            // If these passes read `policyID` and `cardID`, two more passes follow, one for each.
            for (const target of tried) {
                const form = new ObligingForm((field) => {
                    const isTarget = target === '*' || target === field;
                    const kind = KINDS.find(([pattern]) => pattern.test(field))?.[1];
                    // A field that names no record is left to `ObligingForm` and gets no pass of
                    // its own.
                    if (!kind && !NESTED[field]) {
                        return undefined;
                    }
                    tried.add(field);
                    if (!kind) {
                        return JSON.stringify(NESTED[field]?.(isTarget ? foreign : own, login));
                    }
                    return isTarget ? foreign[kind] : (EXISTING.test(field) && own[kind]) || newID();
                });
                const {told, changed} = attempt(name, form, accountID, client.authToken);
                if (changed.length) {
                    faults.add(`${name} with ${target} changes ${changed[0]}`);
                } else if (secrets.some((secret) => told.includes(secret))) {
                    faults.add(`${name} with ${target} gives records away`);
                }
            }
        }
    }
    expect([...faults]).toEqual([]);
});
