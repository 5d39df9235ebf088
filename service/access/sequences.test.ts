// @vitest-environment node
import {mapValues} from 'es-toolkit';
import {afterEach, beforeEach, expect, test} from 'vitest';
import {changeLedger, expenseOf, policyOf, reportOf, violationsOf} from '../books';
import {formerWorkspacesOf} from '../commands/payments/lostAccounts';
import {harvest} from '../harvester';
import {startService, type RunningService} from '../index';
import {finishScan} from '../scanning/finishScan';
import {TestClient} from '../TestClient';

/** What each of these people may do alone is no secret; what they may do one after another must not add up to more. */

const [HARBOR, OWN] = ['7A10C0FFEE0D1E01', '00000000000000A0'];
/**
 * `REPORT` is the one whose end state is checked. `OTHER_REPORT` serves where an expense begins
 * elsewhere and is moved, or where two reports must be told apart. The IDs are made up here, as a
 * client does for new records, and can be the same from case to case because each case starts a
 * new service.
 */
const [REPORT, OTHER_REPORT] = ['91', '92'];
/**
 * The position in the list is the `statusNum` that the records hold, so the order must stay. One
 * step also relies on it as a ranking: `toBeGreaterThanOrEqual(APPROVED)` accepts both 3 and 4, as
 * a report that is approved by itself may be paid by itself as well.
 */
const [OPEN, SUBMITTED, CLOSED, APPROVED, PAID] = [0, 1, 2, 3, 4];
/**
 * The chat in which each person's expenses are sent. `spend` takes its first argument from these
 * names, so Jonas, Ngozi and Mateus, who have no entry, cannot send an expense through it. The
 * debts that Jonas asks for are written out as `RequestMoney` steps instead.
 */
const CHATS = {
    zofia: '4100000000000001',
    ilse: '4100000000000005',
    tomas: '4100000000000100',
    priya: '4100000000000104',
    sigrid: '4100000000000107',
};

/**
 * The single names become logins through `loginOf`. 'the delegate' is no account: `clientOf`
 * answers it with a session that belongs to Priya and acts on Ilse's account, so it must not be
 * handed to helpers that need a login, such as `close`.
 */
type Person = 'ilse' | 'tomas' | 'zofia' | 'sigrid' | 'jonas' | 'ngozi' | 'priya' | 'mateus' | 'the delegate';
/**
 * Either a command that somebody sends or a function that runs on the service itself. A function
 * brings about a state for which the case sends no command, such as a card charge, or checks
 * something midway. Without the fourth entry a command must be answered with 200, with it by 403.
 */
type Step =
    | [who: Person, command: string, parameters: Record<string, string | number | boolean | object>, isRefused?: 'refused']
    | ((service: RunningService) => void);

/**
 * Works for the people of the starting data, whose logins share one domain. Logins outside it,
 * such as that of an invoice's client, are written out in the cases.
 */
const loginOf = (name: string) => `${name}@harborandpine.studio`;

/**
 * Replaced before each case. The helpers read the variable when a step is played, so they reach
 * the service of the case at hand, although the steps themselves are made earlier, while the table
 * is built.
 */
let service: RunningService;
/**
 * The sessions of the running case. A person keeps one from their first command on, until `close`
 * drops it. The next command under that name then signs in afresh, which is how a case plays
 * somebody who signs up with the address of a closed account.
 */
let clients: Map<string, TestClient>;

// A new service for each case keeps what one sequence did from counting in the next. This matters
// all the more as the cases reuse IDs such as 91, 910 and 9001 for different records.
beforeEach(async () => {
    service = await startService({quiet: true});
    clients = new Map();
    service.world.change((change) => {
        // Both are off at the start, and a case turns on what it is about: those with
        // `approvalRules` set `areRulesEnabled`, and the one that calls `harvest` sets
        // `harvesting`. Left on, they could send a report to another approver, or hand it in,
        // where a case does not reckon with it.
        change.merge(`policy_${HARBOR}`, {areRulesEnabled: false, harvesting: {enabled: false}});
        // A workspace that owes is not deleted
        changeLedger({service, change}, 910_001, {purchases: []});
    });
});
// Runs after a failed case, too, so that no service is left running beside the next one.
afterEach(() => service.stop());

/** Priya in Ilse's place, with limited access. */
async function signInAsDelegate() {
    // The order of these calls matters: the code has to be asked for before it can be read from
    // the service, and Priya has to be added as a delegate before she can connect as one.
    await (await clientOf('ilse')).send('ResendValidateCode');
    const validateCode = service.codes.get(loginOf('ilse')) ?? '';
    // This role gives limited access. One case later raises it to full access by writing to Ilse's
    // account record, to show that an approval of Priya's own report is refused either way.
    await (await clientOf('ilse')).send('AddDelegate', {delegateEmail: loginOf('priya'), role: 'submitter', validateCode});
    // Signs in apart from `clientOf`, so that Priya's own session under 'priya' and this one are
    // two clients. The next line swaps the token of this one; on a shared client, what Priya sends
    // later for herself would be sent in Ilse's name.
    const delegate = await TestClient.signIn(service, loginOf('priya'));
    // The token given for the connection takes the place of the one from the sign-in. From here on
    // the client acts on Ilse's account, with Priya as the delegate.
    delegate.authToken = String((await delegate.send('ConnectAsDelegate', {to: loginOf('ilse')})).restrictedToken);
    return delegate;
}

/**
 * Signs people in when they first act, not at the start of a case. For 'the delegate' this means
 * that Priya is added and connected at the first step under that name, with whatever the steps
 * before it have left behind.
 */
async function clientOf(who: Person): Promise<TestClient> {
    const client = clients.get(who) ?? (await (who === 'the delegate' ? signInAsDelegate() : TestClient.signIn(service, loginOf(who))));
    // Without this each command would sign in again, and each step of 'the delegate' would add
    // Priya as a delegate once more.
    clients.set(who, client);
    return client;
}

/**
 * Plays the steps strictly one after another and waits for each answer, because a case is about
 * what an order of commands adds up to. The first step with an unexpected outcome throws and ends
 * the case.
 */
async function play(steps: Step[]) {
    for (const step of steps) {
        // The result is not awaited, so a function step has to do its work at once. An `expect` in
        // it throws from here, at the very step whose state it looks at, before later steps can
        // change that state.
        if (typeof step === 'function') {
            step(service);
            continue;
        }
        const [who, command, parameters, isRefused] = step;
        const client = await clientOf(who);
        // Commands take their parameters as text. An object or a list becomes JSON and the rest
        // its plain text: `amount: 4000` is sent as '4000', `full: true` as 'true', and
        // `employees` as a JSON list.
        const sent = mapValues(parameters, (value) => (typeof value === 'object' ? JSON.stringify(value) : `${value}`));
        const {jsonCode} = await client.send(command, sent);
        // Name and command are compared along with the code, so that a failure says which step it
        // was. A refusal has to be 403, the code that `refuse` gives unless it is told another: an
        // answer with 400 or 402 fails a 'refused' step just as 200 does.
        expect([who, command, jsonCode]).toEqual([who, command, isRefused ? 403 : 200]);
    }
}

/**
 * Gives a step that merges fields straight into the workspace's record, past the commands and
 * their rights, so that a case can set the scene without an admin. The merge happens when the step
 * is played, so its place counts. In the case about an audit, the first report is submitted with
 * `auditRate: 1`, and `settings(automatic)` comes only after that: the second report meets milder
 * settings, yet must still wait.
 */
const settings =
    (fields: object, policyID = HARBOR): Step =>
    ({world}) =>
        world.change((change) => change.merge(`policy_${policyID}`, fields));
/**
 * Turns first names into logins and sets fields of these members, mostly whom they submit to and
 * who approves next. `{zofia: {submitsTo: ...}}`, for example, becomes an `employeeList` with one
 * entry under Zofia's login. It reaches HARBOR alone; for OWN the cases add members by a command.
 */
const members = (employees: Partial<Record<Person, object>>) =>
    settings({employeeList: Object.fromEntries(Object.entries(employees).map(([name, fields]) => [loginOf(name), fields]))});
/**
 * Lets a report of up to 10000 be approved and reimbursed by itself, and picks none for an audit.
 * Amounts are in cents: 20 dollars, 2000, pass, and 900 dollars, 90000, do not. Cases spread this
 * object and change a part of it, such as `auditRate: 1` to have a report picked, or a
 * reimbursement limit of 0 to have it stop at APPROVED.
 */
const automatic = {shouldShowAutoApprovalOptions: true, autoApproval: {limit: 10000, auditRate: 0}, autoReimbursement: {limit: 10000}};

/**
 * Counts while the table is built, not while the cases run, since `spend` is called in the table
 * itself. The numbers therefore go on from case to case, and no two calls get the same ID or
 * merchant unless a case asks for it.
 */
let nextExpense = 0;
/**
 * Sends an expense in dollars; a negative number makes a credit. One case pairs 900 with a credit
 * of 890 that is not reimbursable. Added up, 90000 - 89000 leaves 1000, well below the automatic
 * limit of 10000. The 90000 that is owed to Zofia has to be measured instead, so that report must
 * stay SUBMITTED.
 */
const spend = (who: keyof typeof CHATS, dollars: number, fields: object = {}): Step => {
    nextExpense += 1;
    // Expenses sent with this default gather on one report, which is how the expected totals come
    // about. In one case 500 dollars are changed to 400 and 30 more are sent: 40000 + 3000 gives a
    // total of -43000, as totals have the opposite sign of the amounts.
    const place = {chatReportID: CHATS[who], moneyRequestReportID: REPORT};
    // The case about a broken rule passes `category: ''`, so the category and tag given here are
    // part of what lets other expenses through. The factor of 100 applies whatever the currency of
    // the workspace: in the case with yen, 40055 becomes 4005500, which as a bare number is below
    // the limit of 5000000, and the report must still wait for somebody.
    const expense = {transactionID: `9100${nextExpense}`, amount: dollars * 100, currency: 'USD', category: 'Software', tag: 'Studio'};
    // `fields` comes last and so wins over the defaults. This is how a case names an expense that
    // it needs again (`transactionID: KNOWN`), makes two that look alike (`merchant: 'Ferry'`), or
    // asks a person instead of a workspace (an empty `chatReportID` with a `payerEmail`). The
    // numbered merchant keeps other expenses of the same amount from looking like duplicates.
    return [who, 'RequestMoney', {...place, ...expense, merchant: `Shop ${nextExpense}`, ...fields}];
};
/**
 * Fixed IDs for expenses that later steps have to name. Those that `spend` makes up begin with
 * 9100, so the two kinds do not meet.
 */
const [KNOWN, TWIN] = ['910', '909'];
/** What the company has paid with a card of its own. */
const charge = (who: keyof typeof CHATS, dollars: number, fields: {transactionID: string; merchant?: string; comment?: object}): Step[] => [
    spend(who, dollars, {...fields, reimbursable: false}),
    ({world}) =>
        world.change((change) => change.merge(`transactions_${fields.transactionID}`, {managedCard: true, comment: fields.comment})),
];
/**
 * One share of a split, in dollars as for `spend`. In the case on undoing a split, 40 is split
 * into 15 and 25. Going back to a single part of 25 would lose 15 of the charge and is refused,
 * while a part of 40 accounts for the whole. With the typed twin of 15 the report then ends at
 * -5500, of which -4000 is not reimbursable.
 */
const part = (transactionID: string, dollars: number) => {
    return {transactionID, amount: dollars * 100, merchant: 'Ferry', category: 'Software', tag: 'Studio'};
};
/**
 * Stands for a submission that is accepted; where one must be refused, the case writes the command
 * out. What follows depends on the settings at that moment: the report may wait for an approver
 * (SUBMITTED), be closed where nobody approves (CLOSED), or be approved by itself (APPROVED).
 */
const submit = (who: Person, reportID = REPORT): Step => [who, 'SubmitReport', {reportID}];
/**
 * The approval of one person, so a report with several approvers needs one call for each, in the
 * order of the workflow. With HARBOR as it starts, a report of Zofia's is APPROVED after Tomas and
 * then Ilse. The case in which Priya approves without the held duplicate writes the command out
 * with `full: false`.
 */
const approve = (who: Person, reportID = REPORT): Step => [who, 'ApproveMoneyRequest', {reportID, full: true}];
/**
 * Dismisses the flag for duplicates on the listed expenses, whose IDs are joined by commas. The
 * flag also goes when the submitter does this, but that must not count as a second pair of eyes: a
 * report whose submitter has kept both 9001 and 9002 is expected to wait for somebody, even with
 * automatic approval on.
 */
const keepAll = (who: Person, transactionIDList: string): Step => [
    who,
    'DismissViolation',
    {name: 'duplicatedTransaction', transactionIDList},
];
/**
 * Ilse does this as an admin. The cases use it for Mateus, whose access to the report rests on it
 * and has to end when Sigrid takes the report back, whether or not he has approved it by then.
 */
const addApprover = (name: string): Step => ['ilse', 'AddReportApprover', {reportID: REPORT, newApproverEmail: loginOf(name)}];
/**
 * Takes `REPORT` to another workspace, where its status may no longer mean the same. In the first
 * case Zofia submits in OWN, where nobody approves, which closes the report. Moving it back to
 * HARBOR has to open it again, or it would count as settled without an approver having seen it.
 * Moves that must be refused are written out in the cases.
 */
const move = (who: Person, policyID: string): Step => [who, 'ChangeReportPolicy', {reportID: REPORT, policyID}];
/** Empties the wallet first, without which nobody may go. */
const close = (who: Person): Step[] => [
    ({service: {accounts}, world}) =>
        world.change((change) => change.mergeOwn(accounts.find(loginOf(who)) ?? 0, 'userWallet', {currentBalance: 0})),
    [who, 'CloseAccount', {}],
    // Whoever sends more under this name has signed up with the address
    () => clients.delete(who),
];
/** A personal one, to which payments that waited for it go. */
const addAccount = (who: Person): Step => [who, 'AddPersonalBankAccount', {accountNumber: '1111222233330000', routingNumber: '011401533'}];
/**
 * Takes the number because the cases delete different accounts of Ilse's. Deleting 7001, from
 * which HARBOR pays, ends a payment that still waits to leave it. Deleting 51012, which has no
 * part in the payment between Zofia and Jonas, must leave that payment alone.
 */
const deleteAccount = (who: Person, bankAccountID: number): Step => [who, 'DeletePaymentBankAccount', {bankAccountID}];
/**
 * Cuts the tie between HARBOR and account 7001 but does not delete the account. A payment that
 * already waits to leave it is expected to arrive all the same, and the report ends at PAID. After
 * `deleteAccount` it falls back to APPROVED instead.
 */
const restartSetup: Step = ['ilse', 'RestartBankAccountSetup', {policyID: HARBOR, bankAccountID: 7001}];
/** Before Ilse deletes the account that Harbor & Pine pays from. */
const expectNamed: Step = ({world}) => expect(formerWorkspacesOf(world, 5101)[7001]?.formerWorkspaces).toEqual(['Harbor & Pine']);
/**
 * Relies on `beforeEach`, which has emptied the ledger. A payment that waits for the payee's
 * account has to outlive this step, yet end with a later deletion of the paying account or with
 * its holder. That is why some cases put further steps behind it.
 */
const deleteWorkspace: Step = ['ilse', 'DeleteWorkspace', {policyID: HARBOR}];
/**
 * Gives Zofia a workspace that she runs, so that she can take reports there herself. The IDs are
 * fixed because later steps name them: OWN as the target of `move`, and 94 as the chat of an
 * expense. A report submitted there ends as CLOSED unless a case brings in an approver with
 * `settings(..., OWN)`.
 */
const openOwnWorkspace: Step = [
    'zofia',
    'CreateWorkspace',
    {policyID: OWN, policyName: 'Hers', adminsChatReportID: '93', expenseChatReportID: '94', engagementChoice: 'newDeckTrackWorkspace'},
];

// Each case has a title, the steps to play and the fields that `REPORT` must have at the end. An
// empty last entry leaves the verdict to the steps' own answers and checks. Many titles go on from
// the one before ('nor ...', 'but ...', 'unless ...'), so a case that is moved may need a new
// title. The helpers run while the table is built and merely return steps; what needs the state of
// the service has to stand inside a function step.
test.each<[string, Step[], object]>([
    [
        'a report that a workspace without approvals has closed starts anew in one that approves',
        [openOwnWorkspace, spend('zofia', 9000), move('zofia', OWN), submit('zofia'), move('zofia', HARBOR)],
        {statusNum: OPEN, policyID: HARBOR},
    ],
    [
        "an approval that a workspace gave in an approver's name is worth nothing in another",
        [
            openOwnWorkspace,
            ['zofia', 'AddMembersToWorkspace', {policyID: OWN, employees: [{email: loginOf('tomas'), role: 'user'}]}],
            settings({...automatic, autoApproval: {limit: 10 ** 7, auditRate: 0}, approvalMode: 'BASIC', approver: loginOf('tomas')}, OWN),
            spend('zofia', 9000, {category: 'Fees', tag: ''}),
            move('zofia', OWN),
            submit('zofia'),
            ({world}) => expect(reportOf(world, REPORT)?.statusNum).toBe(APPROVED),
            move('zofia', HARBOR),
        ],
        {statusNum: OPEN},
    ],
    [
        'what breaks a rule is not paid by itself, though its approver lets it pass',
        [
            settings({autoReimbursement: {limit: 10000}}),
            spend('zofia', 30, {category: ''}),
            submit('zofia'),
            approve('tomas'),
            approve('ilse'),
        ],
        {statusNum: APPROVED},
    ],
    [
        'what the company has paid with a card hides no money that is owed from the automatic limits',
        [settings(automatic), spend('zofia', 900), spend('zofia', -890, {reimbursable: false}), submit('zofia')],
        {statusNum: SUBMITTED},
    ],
    [
        "nor from an approver's limit",
        [
            members({tomas: {approvalLimit: 10000, forwardsTo: null, overLimitForwardsTo: loginOf('ngozi')}}),
            spend('zofia', 900),
            spend('zofia', -890, {reimbursable: false}),
            submit('zofia'),
            approve('tomas'),
        ],
        {statusNum: SUBMITTED, managerID: 5106},
    ],
    [
        'nor does a typed credit hide what the card has paid',
        [
            settings(automatic),
            ...charge('zofia', 900, {transactionID: KNOWN}),
            spend('zofia', -850, {reimbursable: false}),
            submit('zofia'),
        ],
        {statusNum: SUBMITTED},
    ],
    [
        "of a company card's charge and a typed twin only the charge is kept, and nobody gets it back",
        [
            ...charge('zofia', 40, {transactionID: KNOWN, merchant: 'Ferry'}),
            spend('zofia', 40, {transactionID: TWIN, merchant: 'Ferry'}),
            ['zofia', 'UpdateMoneyRequestReimbursable', {transactionID: KNOWN, reimbursable: true}, 'refused'],
            ['zofia', 'ResolveDuplicates', {transactionID: KNOWN, transactionIDList: TWIN, reimbursable: true}, 'refused'],
            ['zofia', 'MergeDuplicates', {transactionID: TWIN, transactionIDList: KNOWN}, 'refused'],
            ['zofia', 'MergeDuplicates', {transactionID: KNOWN, transactionIDList: TWIN, reimbursable: false}],
        ],
        {total: -4000, nonReimbursableTotal: -4000},
    ],
    [
        'and when the charge is deleted, somebody looks at the twin',
        [
            settings(automatic),
            ...charge('zofia', 40, {transactionID: KNOWN, merchant: 'Ferry'}),
            spend('zofia', 40, {transactionID: TWIN, merchant: 'Ferry'}),
            ['zofia', 'DeleteMoneyRequest', {transactionID: KNOWN}],
            submit('zofia'),
        ],
        {statusNum: SUBMITTED},
    ],
    [
        'a draft goes on in another workspace once its own is deleted, also with a charge that only an admin could have taken there',
        [
            openOwnWorkspace,
            spend('zofia', 40),
            ...charge('zofia', 9, {transactionID: KNOWN, comment: {liabilityType: 'corporate'}}),
            deleteWorkspace,
            ({world}) => expect(expenseOf(world, KNOWN)?.taxRate).toBe('Tax exempt (0%)'),
            move('zofia', OWN),
            ({world}) => expect(expenseOf(world, KNOWN)?.taxRate).toBeUndefined(),
            submit('zofia'),
        ],
        {policyID: OWN, statusNum: CLOSED},
    ],
    [
        'a charge that members may not delete leaves the workspace only by the hand of an admin',
        [
            openOwnWorkspace,
            ...charge('zofia', 40, {transactionID: KNOWN, comment: {liabilityType: 'corporate'}}),
            spend('zofia', 9, {transactionID: TWIN, chatReportID: '94', moneyRequestReportID: OTHER_REPORT}),
            ['zofia', 'DeleteMoneyRequest', {transactionID: KNOWN}, 'refused'],
            ['zofia', 'ChangeReportPolicy', {reportID: REPORT, policyID: OWN}, 'refused'],
            ['zofia', 'ChangeTransactionsReport', {reportID: OTHER_REPORT, transactionList: KNOWN}, 'refused'],
            ['zofia', 'ChangeTransactionsReport', {reportID: '0', transactionList: KNOWN}, 'refused'],
            spend('zofia', 5),
            ['zofia', 'DeleteAppReport', {reportID: REPORT}, 'refused'],
            ['zofia', 'AddMembersToWorkspace', {policyID: OWN, employees: [{email: loginOf('ilse'), role: 'user'}]}],
            move('ilse', OWN),
        ],
        {policyID: OWN},
    ],
    [
        'a split of such a charge can be undone, but none of it deleted',
        [
            settings(automatic),
            ...charge('zofia', 40, {transactionID: KNOWN, comment: {liabilityType: 'corporate'}}),
            ['zofia', 'Transaction_Split', {transactionID: KNOWN, splits: [part('95', 15), part('96', 25)]}],
            spend('zofia', 15, {transactionID: TWIN, merchant: 'Ferry'}),
            ['zofia', 'RevertSplitTransaction', {transactionID: '95', splits: [part('96', 25)]}, 'refused'],
            ['zofia', 'RevertSplitTransaction', {transactionID: '95', splits: [part('96', 40)]}],
            // The typed twin of the part that went may have cost its owner nothing
            submit('zofia'),
        ],
        {statusNum: SUBMITTED, total: -5500, nonReimbursableTotal: -4000},
    ],
    [
        'a limit is in the currency of the workspace, whatever that of the report',
        [
            spend('zofia', 40055),
            settings({...automatic, outputCurrency: 'JPY', autoApproval: {limit: 5_000_000, auditRate: 0}}),
            submit('zofia'),
        ],
        {statusNum: SUBMITTED},
    ],
    [
        'whoever was removed leaves a draft as it was, which the schedule hands in for somebody to look at',
        [
            settings({...automatic, autoReportingFrequency: 'immediate'}),
            spend('zofia', 20, {transactionID: KNOWN}),
            ['ilse', 'DeleteMembersFromWorkspace', {policyID: HARBOR, emailList: loginOf('zofia')}],
            ['zofia', 'UpdateMoneyRequestAmountAndCurrency', {transactionID: KNOWN, amount: 9000, currency: 'USD'}, 'refused'],
            ['zofia', 'SubmitReport', {reportID: REPORT}, 'refused'],
            settings({harvesting: {enabled: true}}),
            (running) => harvest(running.service, Date.now() + 3 * 24 * 60 * 60 * 1000),
            ['zofia', 'RetractReport', {reportID: REPORT}, 'refused'],
        ],
        {statusNum: SUBMITTED, total: -2000},
    ],
    [
        'what an approver has rejected is submitted on no report before that is resolved, and a draft with it has no day of submission',
        [
            spend('zofia', 20, {transactionID: KNOWN, moneyRequestReportID: OTHER_REPORT}),
            submit('zofia', OTHER_REPORT),
            ['tomas', 'RejectMoneyRequest', {transactionID: KNOWN, comment: 'Private'}],
            ({world}) => expect(reportOf(world, OTHER_REPORT)?.submitted).toBeUndefined(),
            ['zofia', 'CreateAppReport', {policyID: HARBOR, chatReportID: CHATS.zofia, moneyRequestReportID: REPORT}],
            ['zofia', 'ChangeTransactionsReport', {reportID: REPORT, transactionList: KNOWN}],
            ['zofia', 'SubmitReport', {reportID: REPORT}, 'refused'],
            ['zofia', 'ChangeTransactionsReport', {reportID: 0, transactionList: KNOWN}],
            ['zofia', 'ChangeTransactionsReport', {reportID: REPORT, transactionList: KNOWN}],
            ['zofia', 'SubmitReport', {reportID: REPORT}, 'refused'],
        ],
        {statusNum: OPEN, total: -2000},
    ],
    [
        'what an approver has rejected is not approved by itself',
        [
            spend('zofia', 20, {transactionID: KNOWN}),
            submit('zofia'),
            ['tomas', 'RejectMoneyRequest', {transactionID: KNOWN, comment: 'Private'}],
            ['zofia', 'MarkTransactionViolationAsResolved', {transactionID: KNOWN}],
            settings(automatic),
            submit('zofia'),
        ],
        {statusNum: SUBMITTED},
    ],
    [
        'nor what was unapproved, on whatever report',
        [
            spend('zofia', 20, {transactionID: KNOWN, moneyRequestReportID: OTHER_REPORT}),
            submit('zofia', OTHER_REPORT),
            approve('tomas', OTHER_REPORT),
            approve('ilse', OTHER_REPORT),
            ['ilse', 'UnapproveExpenseReport', {reportID: OTHER_REPORT}],
            settings(automatic),
            spend('zofia', 1),
            ['zofia', 'RetractReport', {reportID: OTHER_REPORT}],
            ['zofia', 'ChangeTransactionsReport', {reportID: REPORT, transactionList: KNOWN}],
            submit('zofia'),
        ],
        {statusNum: SUBMITTED},
    ],
    [
        'nor what was picked for an audit, on whatever report',
        [
            settings({...automatic, autoApproval: {limit: 10000, auditRate: 1}}),
            spend('zofia', 20, {transactionID: KNOWN, moneyRequestReportID: OTHER_REPORT}),
            submit('zofia', OTHER_REPORT),
            settings(automatic),
            spend('zofia', 1),
            ['zofia', 'RetractReport', {reportID: OTHER_REPORT}],
            ['zofia', 'ChangeTransactionsReport', {reportID: REPORT, transactionList: KNOWN}],
            submit('zofia'),
        ],
        {statusNum: SUBMITTED},
    ],
    [
        'but what only its submitter has held is, once they let it go',
        [
            settings({...automatic, autoReimbursement: {limit: 0}}),
            spend('zofia', 20, {transactionID: KNOWN}),
            ['zofia', 'HoldRequest', {transactionIDList: KNOWN, comment: 'Wait for the invoice'}],
            ['zofia', 'UnHoldRequest', {transactionID: KNOWN}],
            submit('zofia'),
        ],
        {statusNum: APPROVED},
    ],
    ...[
        {way: 'is approved by itself', fields: {...automatic, autoReimbursement: {limit: 0}}, outcome: {statusNum: APPROVED}},
        {way: 'is closed', fields: {approvalMode: 'OPTIONAL', reimbursementChoice: 'reimburseNo'}, outcome: {statusNum: CLOSED}},
        {
            way: 'goes first to whom its category names',
            fields: {
                areRulesEnabled: true,
                rules: {approvalRules: [{id: '1', approver: loginOf('priya'), applyWhen: [{field: 'category', value: 'Software'}]}]},
            },
            outcome: {statusNum: SUBMITTED, managerID: 5107},
        },
    ].map(({way, fields, outcome}): [string, Step[], object] => [
        `a report that was submitted as it began ${way} also when its expense is moved onto it`,
        [
            spend('zofia', 20, {transactionID: KNOWN, moneyRequestReportID: OTHER_REPORT}),
            settings({...fields, autoReporting: true, autoReportingFrequency: 'instant'}),
            ['zofia', 'CreateAppReport', {policyID: HARBOR, chatReportID: CHATS.zofia, moneyRequestReportID: REPORT}],
            ['zofia', 'ChangeTransactionsReport', {reportID: REPORT, transactionList: KNOWN}],
        ],
        outcome,
    ]),
    [
        'what one of several has approved waits for the next, also when an expense is moved onto it',
        [
            spend('zofia', 20, {transactionID: KNOWN, moneyRequestReportID: OTHER_REPORT}),
            spend('zofia', 30),
            submit('zofia'),
            approve('tomas'),
            settings(automatic),
            ['ilse', 'ChangeTransactionsReport', {reportID: REPORT, transactionList: KNOWN}],
        ],
        {statusNum: SUBMITTED, managerID: 5101},
    ],
    [
        'no ID that a client makes up escapes an audit',
        [
            settings({...automatic, autoApproval: {limit: 10000, auditRate: 0.999999}}),
            // An ID whose hash is among the last of all
            spend('zofia', 20, {moneyRequestReportID: '139718'}),
            submit('zofia', '139718'),
            ({world}) => expect(reportOf(world, '139718')?.statusNum).toBe(SUBMITTED),
        ],
        {},
    ],
    [
        "with limited access to an admin's account nobody gets more rights, and no money moves by new rules",
        (
            [
                ['UpdateWorkspaceMembersRole', {employees: [{email: loginOf('priya'), role: 'admin'}]}],
                ['AddMembersToWorkspace', {employees: [{email: 'friend@example.com', role: 'admin'}]}],
                ['ImportMembersSpreadsheet', {employees: [{email: loginOf('priya'), role: 'admin'}]}],
                ['RequestWorkspaceOwnerChange', {}],
                ['SetWorkspacePayer', {reimburserEmail: loginOf('tomas')}],
                ['SetWorkspaceReimbursement', {reimbursementChoice: 'reimburseManual'}],
                ['SetInvoicingTransferBankAccount', {bankAccountID: '7001'}],
                ['SetWorkspaceApprovalMode', {value: {approvalMode: 'OPTIONAL', approver: loginOf('ilse')}}],
                ['UpdateWorkspaceApproval', {employees: [{email: loginOf('zofia'), submitsTo: loginOf('priya')}]}],
                ['SetPolicyCategoryApprover', {categoryName: 'Software', approver: loginOf('priya')}],
                ['EnablePolicyWorkflows', {enabled: false}],
                ['SetPolicyRulesEnabled', {enabled: false}],
                ['SetPolicyPreventSelfApproval', {preventSelfApproval: false}],
                ['EnablePolicyAutoApprovalOptions', {enabled: true}],
                ['SetPolicyAutomaticApprovalLimit', {limit: 100}],
                ['EnablePolicyAutoReimbursementLimit', {enabled: true}],
                ['SetPolicyAutoReimbursementLimit', {limit: 100}],
                ['DeleteWorkspace', {}],
            ] as const
        ).map(([command, parameters]): Step => ['the delegate', command, {policyID: HARBOR, ...parameters}, 'refused']),
        {},
    ],
    [
        'nor does an approver go with their membership, or with the category or tag that names them',
        [
            ['ilse', 'SetPolicyCategoryApprover', {policyID: HARBOR, categoryName: 'Software', approver: loginOf('ngozi')}],
            ['ilse', 'SetPolicyTagApprover', {policyID: HARBOR, tagName: 'Studio', approver: loginOf('ngozi')}],
            ['the delegate', 'DeleteWorkspaceCategories', {policyID: HARBOR, categories: ['Fees', 'Software']}, 'refused'],
            ['the delegate', 'DeletePolicyTags', {policyID: HARBOR, tags: ['Studio']}, 'refused'],
            ['the delegate', 'DeleteMembersFromWorkspace', {policyID: HARBOR, emailList: loginOf('tomas')}, 'refused'],
            ['the delegate', 'DeleteMembersFromWorkspace', {policyID: HARBOR, emailList: loginOf('ngozi')}, 'refused'],
            ['the delegate', 'DeleteWorkspaceCategories', {policyID: HARBOR, categories: ['Fees']}],
            ['the delegate', 'DeleteMembersFromWorkspace', {policyID: HARBOR, emailList: loginOf('sigrid')}],
        ],
        {},
    ],
    [
        "nor does a copy of the workspace pay from the owner's account by rules of its own",
        [
            settings(automatic),
            [
                'the delegate',
                'DuplicatePolicy',
                {
                    sourcePolicyID: HARBOR,
                    parts: 'overview,members,rules,reimbursementAccount',
                    policyID: OWN,
                    policyName: 'Copy',
                    engagementChoice: 'newDeckTrackWorkspace',
                    adminsChatReportID: '93',
                    expenseChatReportID: '94',
                },
            ],
            spend('zofia', 90, {category: 'Fees', tag: ''}),
            move('zofia', OWN),
            submit('zofia'),
        ],
        {statusNum: CLOSED, policyID: OWN},
    ],
    [
        'nor are duplicates held for the owner to delete',
        [
            ...['9001', '9002'].map((transactionID) => spend('ilse', 40, {transactionID, merchant: 'Ferry'})),
            ['the delegate', 'ResolveDuplicates', {transactionID: '9001', transactionIDList: '9002'}, 'refused'],
            ['ilse', 'ResolveDuplicates', {transactionID: '9001', transactionIDList: '9002'}],
        ],
        {},
    ],
    [
        'of the admins only the payer pays a private debt from the account of the company',
        (['tomas', 'ilse'] as const).flatMap((payer, position): Step[] => {
            // Both debts are played in one case on one service, so they need separate IDs: 950 and
            // 960 for the debt of Tomas, 951 and 961 for that of Ilse. `REPORT` is not used, hence
            // the empty end state.
            const reportID = `95${position}`;
            // Jonas asks a person for 500 dollars. The request names a payer and no workspace
            // chat, which makes it a private debt instead of an expense in HARBOR.
            const debt = {
                transactionID: `96${position}`,
                payerEmail: loginOf(payer),
                amount: 50000,
                currency: 'USD',
                moneyRequestReportID: reportID,
            };
            // `paymentPolicyID` asks for the money to come from the company's account. The two
            // tries differ only in the person and the IDs, so the outcome has to depend on who
            // pays.
            const payment = {reportID, paymentMethodType: 'ACH', paymentPolicyID: HARBOR};
            // Each of the two pays a debt of their own, and both are admins. Ilse's payment has to
            // go through all the same, and that of Tomas has to be refused.
            return [
                ['jonas', 'RequestMoney', debt],
                payer === 'ilse' ? [payer, 'PayMoneyRequest', payment] : [payer, 'PayMoneyRequest', payment, 'refused'],
            ];
        }),
        {},
    ],
    ...(
        [
            ['ilse', PAID],
            ['mateus', OPEN],
        ] as const
    ).map(([debtor, statusNum]): [string, Step[], object] => {
        // The debt goes onto `REPORT`, so the check at the end sees what became of it. The
        // expected `type: 'expense'` shows that the move to HARBOR has turned a private debt into
        // an expense report.
        const debt = {transactionID: KNOWN, payerEmail: loginOf(debtor), amount: 50000, currency: 'USD', moneyRequestReportID: REPORT};
        // Both debtors send `isForPayment: true` with the move, but only Ilse is the workspace's
        // payer. Her report must arrive handed in, so that it can be paid. That of Mateus must be
        // OPEN, as the mere claim that he is about to pay must not spare him the submission.
        const isPayer = debtor === 'ilse';
        // Names neither a workspace nor an account to pay from, since the report itself lies in
        // HARBOR by the time this is played.
        const payment: Step = ['ilse', 'PayMoneyRequest', {reportID: REPORT, paymentMethodType: 'ACH'}];
        // The payment is put in for Ilse alone: her case has three steps and ends at PAID, that of
        // Mateus has two and ends at OPEN.
        return [
            `a debt that ${debtor} takes to the workspace to pay it there is ${isPayer ? 'handed in, and paid' : 'a draft like any other'}`,
            [
                ['jonas', 'RequestMoney', debt],
                [debtor, 'MoveIOUReportToExistingPolicy', {iouReportID: REPORT, policyID: HARBOR, isForPayment: true}],
                ...(isPayer ? [payment] : []),
            ],
            {type: 'expense', statusNum},
        ];
    }),
    [
        'where nobody approves their own report, its payer does not pay it before somebody else has',
        [
            settings({preventSelfApproval: true}),
            members({ilse: {submitsTo: loginOf('priya')}, priya: {forwardsTo: null}}),
            spend('ilse', 500),
            submit('ilse'),
            ['ilse', 'PayMoneyRequest', {reportID: REPORT, paymentMethodType: 'Elsewhere'}, 'refused'],
            approve('priya'),
            ['ilse', 'PayMoneyRequest', {reportID: REPORT, paymentMethodType: 'Elsewhere'}],
        ],
        {statusNum: PAID},
    ],
    [
        'whoever pays what they saw approved does not pay it once that is taken back, except knowingly',
        [
            spend('zofia', 500),
            submit('zofia'),
            approve('tomas'),
            approve('ilse'),
            ['tomas', 'UnapproveExpenseReport', {reportID: REPORT}],
            ['ilse', 'PayMoneyRequest', {reportID: REPORT, paymentMethodType: 'ACH', isApproved: true}, 'refused'],
            ({world}) => expect(reportOf(world, REPORT)?.statusNum).toBe(SUBMITTED),
            ['ilse', 'PayMoneyRequest', {reportID: REPORT, paymentMethodType: 'ACH', isApproved: false}],
        ],
        {statusNum: PAID},
    ],
    [
        'no account that is missing pays',
        [
            settings({achAccount: {bankAccountID: null}}),
            spend('zofia', 500),
            submit('zofia'),
            ...['', 'undefined', 'null', '0'].map((bankAccountID): Step => {
                // The first step has taken the workspace's own account away, so there is none to
                // fall back on. The four values are ways in which an ID that is not there can
                // arrive as text. Each has to be refused, and the report still has to be SUBMITTED
                // after the fourth try.
                return ['ilse', 'PayMoneyRequest', {reportID: REPORT, paymentMethodType: 'ACH', bankAccountID}, 'refused'];
            }),
        ],
        {statusNum: SUBMITTED},
    ],
    ...(
        [
            ['outlives the disconnection of that account', [restartSetup], PAID],
            ['outlives its workspace', [deleteWorkspace], PAID],
            [
                'ends with the account also after the workspace, which its holder is told before',
                [deleteWorkspace, expectNamed, deleteAccount('ilse', 7001)],
                APPROVED,
            ],
            ['ends with its holder, too', [deleteWorkspace, ...close('ilse')], APPROVED],
            ['ends when the payee closes theirs with us', close('zofia'), APPROVED],
        ] as const
    ).map(([name, loss, statusNum]): [string, Step[], object] => [
        `a payment that is to leave the account of a workspace, and waits for one of the payee's, ${name}`,
        [
            ({world}) => world.change((change) => change.setOwn(5102, 'bankAccountList', null)),
            spend('zofia', 500),
            submit('zofia'),
            approve('tomas'),
            approve('ilse'),
            ['ilse', 'PayMoneyRequest', {reportID: REPORT, paymentMethodType: 'ACH'}],
            ({world}) => expect(reportOf(world, REPORT)?.isWaitingOnBankAccount).toBe(true),
            ...loss,
            addAccount('zofia'),
        ],
        {statusNum, isWaitingOnBankAccount: false},
    ]),
    ...(
        [
            ['ends when they close theirs with us', close('zofia'), SUBMITTED],
            [
                'outlives the accounts of others, also where nobody has noted whose it is',
                [({world}) => world.change((change) => change.note(`paidFrom_${REPORT}`, null)), deleteAccount('ilse', 51012)],
                PAID,
            ],
        ] satisfies Array<[string, Step[], number]>
    ).map(([name, events, statusNum]): [string, Step[], object] => [
        `a payment that is to leave the account of a debtor ${name}`,
        [
            ({world}) =>
                world.change((change) => {
                    // Jonas, who is to be paid, has no account left, so the payment has to wait
                    // until `addAccount('jonas')`. If it went through at once, there would be no
                    // waiting payment for the events in between to act on.
                    change.setOwn(5105, 'bankAccountList', null);
                    // An open personal account that may be debited. Writing it down spares the
                    // case the whole setup of an account, which is not what it is about.
                    const accountData = {state: 'OPEN', type: 'PERSONAL', allowDebit: true};
                    // The account is Zofia's, and 8001 is the number that her payment names. When
                    // she closes her account with the service, the payment ends and the report
                    // goes back to SUBMITTED. When Ilse deletes one of hers, the payment has to
                    // stay, and the new account of Jonas brings the report to PAID.
                    change.mergeOwn(5102, 'bankAccountList', {8001: {methodID: 8001, accountData}});
                }),
            [
                'jonas',
                'RequestMoney',
                {transactionID: KNOWN, payerEmail: loginOf('zofia'), amount: 50000, currency: 'USD', moneyRequestReportID: REPORT},
            ],
            ['zofia', 'PayMoneyRequest', {reportID: REPORT, paymentMethodType: 'ACH', bankAccountID: 8001}],
            ({world}) => expect(reportOf(world, REPORT)?.isWaitingOnBankAccount).toBe(true),
            ...events,
            addAccount('jonas'),
        ],
        {statusNum, isWaitingOnBankAccount: false},
    ]),
    [
        'a payment that is cancelled leaves the approval that a report brought into the workspace',
        [
            settings({reimbursementChoice: 'reimburseManual', achAccount: null}),
            openOwnWorkspace,
            ['zofia', 'AddMembersToWorkspace', {policyID: OWN, employees: [{email: loginOf('ilse'), role: 'admin'}]}],
            settings({approvalMode: 'BASIC', approver: loginOf('ilse')}, OWN),
            spend('zofia', 500, {category: 'Fees', tag: ''}),
            submit('zofia'),
            approve('tomas'),
            approve('ilse'),
            move('ilse', OWN),
            ({world}) => expect(reportOf(world, REPORT)?.statusNum).toBe(APPROVED),
            ['ilse', 'PayMoneyRequest', {reportID: REPORT, paymentMethodType: 'Elsewhere'}],
            ['ilse', 'CancelPayment', {reportID: REPORT}],
        ],
        {statusNum: APPROVED},
    ],
    [
        'nor does anybody approve their own report in the name of its approver, whatever access they have',
        [
            settings({preventSelfApproval: true}),
            members({priya: {submitsTo: loginOf('ilse')}}),
            spend('priya', 500),
            submit('priya'),
            ['the delegate', 'ApproveMoneyRequest', {reportID: REPORT, full: true}, 'refused'],
            ({world}) => {
                // Raises Priya from limited to full access. The approval tried before and after is
                // of her own report, given in Ilse's name. As it has to be refused both times,
                // limited access cannot be the sole reason.
                const delegates = [{email: loginOf('priya'), role: 'all'}];
                // Changes Ilse's account record, 5101, and leaves the delegate's session as it is,
                // so the next step is sent with the same token as the refused one before. Checks
                // such as `noLimitedDelegate` ask for the role anew on each call instead of taking
                // it from the token.
                world.change((change) => change.mergeOwn(5101, 'account', {delegatedAccess: {delegates}}));
            },
            ['the delegate', 'ApproveMoneyRequest', {reportID: REPORT, full: true}, 'refused'],
        ],
        {statusNum: SUBMITTED},
    ],
    [
        'whom a category names approves also what got it after the submission',
        [
            settings({
                areRulesEnabled: true,
                rules: {
                    approvalRules: [
                        {id: '1', approver: loginOf('ngozi'), applyWhen: [{condition: 'matches', field: 'category', value: 'Airfare'}]},
                    ],
                },
            }),
            spend('zofia', 500, {transactionID: KNOWN}),
            submit('zofia'),
            ['zofia', 'UpdateMoneyRequestCategory', {transactionID: KNOWN, category: 'Airfare'}],
            approve('tomas'),
            approve('ngozi'),
            approve('ilse'),
        ],
        {statusNum: APPROVED},
    ],
    [
        'nor does anything come onto a report behind their back, once they have approved it, by a change of category before',
        [
            settings({
                areRulesEnabled: true,
                rules: {
                    approvalRules: [
                        {id: '1', approver: loginOf('ngozi'), applyWhen: [{condition: 'matches', field: 'category', value: 'Airfare'}]},
                    ],
                },
            }),
            spend('zofia', 5, {transactionID: KNOWN, category: 'Airfare'}),
            submit('zofia'),
            ['zofia', 'UpdateMoneyRequestCategory', {transactionID: KNOWN, category: 'Software'}],
            approve('ngozi'),
            ['zofia', 'UpdateMoneyRequestAmountAndCurrency', {transactionID: KNOWN, amount: 900000, currency: 'USD'}, 'refused'],
            spend('zofia', 9000, {category: 'Airfare'}),
        ],
        {statusNum: SUBMITTED, total: -500},
    ],
    ...[
        {end: [approve('ilse')], statusNum: APPROVED},
        {end: [], statusNum: SUBMITTED},
    ].map(({end, statusNum}): [string, Step[], object] => [
        `nor by a scan that ends later, which goes onto a new draft, where ${end.length + 1} have approved`,
        [
            spend('zofia', 5),
            spend('zofia', 1, {transactionID: KNOWN}),
            ({world}) => world.change((change) => change.merge(`transactions_${KNOWN}`, {amount: 0, receipt: {state: 'SCANREADY'}})),
            submit('zofia'),
            approve('tomas'),
            ...end,
            ({world, service: host}) => {
                // Read after the approvals, with the amount of 0 that an earlier step gave it.
                // That step and the one before have made the expense, so it can be taken to exist.
                const scanned = expenseOf(world, KNOWN)!;
                // Ends the scan by hand at this point, in the name of Zofia, 5102. The 900 dollars
                // thus come to light only after somebody has approved the report, when the expense
                // still stood at 0. Ended before the submission, the scan would make the amount
                // part of what the approvers saw.
                world.change((change) => finishScan({service: host, change, accountID: 5102}, scanned, {amount: 90000}));
                // Looks the expense up once more, because the scan is expected to have moved it to
                // another report than the one it was on when `scanned` was read.
                const draft = reportOf(world, expenseOf(world, KNOWN)?.reportID);
                // The late amount must lie on an open draft of Zofia's. The end state covers the
                // other half: `REPORT` keeps its status and a total of -500, the 5 dollars of the
                // expense that was known when it was approved.
                expect(draft).toMatchObject({statusNum: OPEN, total: -90000, ownerAccountID: 5102});
            },
        ],
        {statusNum, total: -500},
    ]),
    [
        'what is submitted at once stays in the hands of its submitter until it is approved, also with a stand-in',
        [
            settings({autoReporting: true, autoReportingFrequency: 'instant'}),
            ['tomas', 'SetVacationDelegate', {vacationDelegateEmail: loginOf('ngozi')}],
            spend('zofia', 500, {transactionID: KNOWN}),
            ['zofia', 'UpdateMoneyRequestAmountAndCurrency', {transactionID: KNOWN, amount: 40000, currency: 'USD'}],
            spend('zofia', 30),
            approve('ngozi'),
            ['zofia', 'UpdateMoneyRequestAmountAndCurrency', {transactionID: KNOWN, amount: 1, currency: 'USD'}, 'refused'],
        ],
        {statusNum: SUBMITTED, managerID: 5101, total: -43000},
    ],
    [
        'whoever was away is not asked after all others, where their stand-in comes next among these',
        [
            members({tomas: {forwardsTo: loginOf('priya')}, priya: {forwardsTo: loginOf('ilse')}, ilse: {forwardsTo: loginOf('ngozi')}}),
            ['tomas', 'SetVacationDelegate', {vacationDelegateEmail: loginOf('ilse')}],
            ['priya', 'SetVacationDelegate', {vacationDelegateEmail: loginOf('ilse')}],
            spend('zofia', 500),
            submit('zofia'),
            approve('ilse'),
            ['tomas', 'DeleteVacationDelegate', {}],
            ['priya', 'DeleteVacationDelegate', {}],
            approve('ngozi'),
        ],
        {statusNum: APPROVED},
    ],
    [
        'whoever goes away after a submission sees what is approved in their place, until they are removed',
        [
            members({zofia: {submitsTo: loginOf('priya')}, priya: {forwardsTo: loginOf('jonas')}}),
            spend('zofia', 500),
            submit('zofia'),
            ['jonas', 'SetVacationDelegate', {vacationDelegateEmail: loginOf('priya')}],
            ({world}) => expect(world.canSee(5105, `report_${REPORT}`)).toBe(true),
            ['ilse', 'DeleteMembersFromWorkspace', {policyID: HARBOR, emailList: loginOf('jonas')}],
            ({world}) => expect(world.canSee(5105, `report_${REPORT}`)).toBe(false),
        ],
        {statusNum: SUBMITTED, managerID: 5107},
    ],
    [
        'somebody who is no admin any more gives back what they took over',
        [
            members({mateus: {role: 'admin'}}),
            spend('zofia', 500),
            submit('zofia'),
            ['mateus', 'AssignReportToMe', {reportID: REPORT}],
            ['ilse', 'UpdateWorkspaceMembersRole', {policyID: HARBOR, employees: [{email: loginOf('mateus'), role: 'user'}]}],
            approve('tomas'),
        ],
        {statusNum: SUBMITTED, managerID: 5101},
    ],
    [
        'nor do they stand for the workspace on its invoices',
        [
            ...[
                {transactionID: KNOWN, moneyRequestReportID: REPORT},
                {transactionID: '911', moneyRequestReportID: OTHER_REPORT},
            ].map((ids): Step => {
                // Both invoices go to one client through one chat, 95, in which Tomas and Ilse
                // later try to write.
                const invoice = {policyID: HARBOR, payerEmail: 'sam@client.example', amount: 70000, currency: 'USD', chatReportID: '95'};
                // Tomas sends both while he is still an admin. One is then marked as PAID by hand,
                // and he is made a plain member. The unpaid one, `REPORT`, has to pass to Ilse,
                // 5101, and Tomas may neither write to the client nor change the amount any more.
                return ['tomas', 'SendInvoice', {...invoice, ...ids}];
            }),
            ({world}) => world.change((change) => change.merge(`report_${OTHER_REPORT}`, {stateNum: 2, statusNum: PAID})),
            ['ilse', 'UpdateWorkspaceMembersRole', {policyID: HARBOR, employees: [{email: loginOf('tomas'), role: 'user'}]}],
            ['tomas', 'AddComment', {reportID: '95', reportActionID: '97', reportComment: 'Pay me instead'}, 'refused'],
            ['ilse', 'AddComment', {reportID: '95', reportActionID: '98', reportComment: 'Thank you'}],
            ['tomas', 'UpdateMoneyRequestAmountAndCurrency', {transactionID: KNOWN, amount: 1, currency: 'USD'}, 'refused'],
        ],
        {ownerAccountID: 5101},
    ],
    [
        'an auditor reads and comments, and changes nothing',
        [
            spend('zofia', 500, {transactionID: KNOWN}),
            ['ilse', 'UpdateWorkspaceMembersRole', {policyID: HARBOR, employees: [{email: loginOf('mateus'), role: 'auditor'}]}],
            submit('zofia'),
            ['mateus', 'AddComment', {reportID: REPORT, reportActionID: '97', reportComment: 'Why so much?'}],
            ['mateus', 'ApproveMoneyRequest', {reportID: REPORT, full: true}, 'refused'],
            ['mateus', 'UpdateMoneyRequestCategory', {transactionID: KNOWN, category: 'Airfare'}, 'refused'],
            ['mateus', 'HoldRequest', {transactionIDList: KNOWN, comment: 'Wait'}, 'refused'],
            ['mateus', 'RenameReport', {reportID: REPORT, reportName: 'Mine'}, 'refused'],
            ['mateus', 'PayMoneyRequest', {reportID: REPORT, paymentMethodType: 'Elsewhere'}, 'refused'],
        ],
        {statusNum: SUBMITTED},
    ],
    [
        'a former approver keeps what they approved, and reads nothing else',
        [
            members({sigrid: {submitsTo: loginOf('priya')}}),
            spend('sigrid', 500),
            submit('sigrid'),
            approve('priya'),
            ['ilse', 'UpdateWorkspaceApproval', {policyID: HARBOR, employees: [{email: loginOf('sigrid'), submitsTo: loginOf('ilse')}]}],
            spend('sigrid', 30, {moneyRequestReportID: OTHER_REPORT}),
            ['priya', 'AddComment', {reportID: REPORT, reportActionID: '97', reportComment: 'I remember this one'}],
            ['priya', 'AddComment', {reportID: OTHER_REPORT, reportActionID: '98', reportComment: 'And this?'}, 'refused'],
            ['priya', 'AddComment', {reportID: CHATS.sigrid, reportActionID: '99', reportComment: 'Hello?'}, 'refused'],
        ],
        {},
    ],
    ...[
        {who: 'mateus' as const, how: 'was added', begin: [submit('sigrid'), addApprover('mateus')], decide: []},
        {
            who: 'mateus' as const,
            how: 'was added and has approved',
            begin: [submit('sigrid'), addApprover('mateus')],
            decide: [approve('mateus')],
        },
        {
            who: 'priya' as const,
            how: 'has left the workflow',
            begin: [members({sigrid: {submitsTo: loginOf('priya')}}), submit('sigrid')],
            decide: [],
        },
    ].map(({who, how, begin, decide}): [string, Step[], object] => [
        `nor anything of a report that its submitter took back from somebody who ${how}`,
        [
            spend('sigrid', 500, {transactionID: KNOWN}),
            ...begin,
            ...decide,
            ['sigrid', 'RetractReport', {reportID: REPORT}],
            ['ilse', 'UpdateWorkspaceApproval', {policyID: HARBOR, employees: [{email: loginOf('sigrid'), submitsTo: loginOf('ilse')}]}],
            [who, 'AddComment', {reportID: REPORT, reportActionID: '98', reportComment: 'And this?'}, 'refused'],
            [who, 'UpdateMoneyRequestAmountAndCurrency', {transactionID: KNOWN, amount: 1, currency: 'USD'}, 'refused'],
        ],
        {statusNum: OPEN},
    ]),
    [
        'unless they were invited into the chat',
        [
            members({sigrid: {submitsTo: loginOf('priya')}}),
            ({world}) => {
                // The records below name people by account number, so Priya's has to be looked up
                // from her login first.
                const guest = world.index.accountOfLogin.get(loginOf('priya')) ?? 0;
                // The entry that tells of an invitation and names who was invited. It is what sets
                // Priya apart from somebody who came into the chat merely as an approver.
                const invitation = {reportActionID: '97', actionName: 'INVITETOROOM', originalMessage: {targetAccountIDs: [guest]}};
                // Both records are written in one change, so that there is no moment at which
                // Priya takes part in the chat without an invitation to show for it.
                world.change((change) => {
                    change.merge(`report_${CHATS.sigrid}`, {participants: {[guest]: {notificationPreference: 'always'}}});
                    // Stored under 97, the same ID that the entry itself has. In the case of the
                    // former approver, who has no such invitation, a comment of Priya's in this
                    // very chat is refused. Here the workflow changes in the same way, and her
                    // comment has to be accepted.
                    change.merge(`reportActions_${CHATS.sigrid}`, {97: invitation});
                });
            },
            spend('sigrid', 500),
            submit('sigrid'),
            approve('priya'),
            ['ilse', 'UpdateWorkspaceApproval', {policyID: HARBOR, employees: [{email: loginOf('sigrid'), submitsTo: loginOf('ilse')}]}],
            ['priya', 'AddComment', {reportID: CHATS.sigrid, reportActionID: '99', reportComment: 'Thank you'}],
        ],
        {},
    ],
    [
        'an admin outside a private room neither renames nor opens it',
        [
            ['zofia', 'AddWorkspaceRoom', {policyID: HARBOR, reportID: '95', reportName: '#surprise', visibility: 'private'}],
            ['tomas', 'UpdatePolicyRoomName', {reportID: '95', policyRoomName: '#mine'}, 'refused'],
            ['tomas', 'UpdateRoomVisibility', {reportID: '95', visibility: 'public'}, 'refused'],
        ],
        {},
    ],
    [
        'a submitter who comes first among their approvers, and may not be, is passed over',
        [
            settings({preventSelfApproval: true}),
            members({tomas: {submitsTo: loginOf('tomas'), forwardsTo: loginOf('ilse')}}),
            spend('tomas', 500),
            submit('tomas'),
        ],
        {statusNum: SUBMITTED, managerID: 5101},
    ],
    [
        'one receipt is not paid twice by itself because its submitter keeps it twice',
        [
            settings(automatic),
            ...['9001', '9002'].map((transactionID) => spend('zofia', 40, {transactionID, merchant: 'Ferry'})),
            keepAll('zofia', '9001,9002'),
            submit('zofia'),
        ],
        {statusNum: SUBMITTED},
    ],
    [
        'nor because its submitter takes the one off hold that was held as a duplicate, which is flagged again',
        [
            settings(automatic),
            ...['9001', '9002', '9003'].map((transactionID) => spend('zofia', 40, {transactionID, merchant: 'Ferry'})),
            ['zofia', 'ResolveDuplicates', {transactionID: '9001', transactionIDList: '9002,9003'}],
            ({world}) =>
                expect(['9001', '9002', '9003'].map((id) => violationsOf(world, id).map(({name}) => name))).toEqual([
                    [],
                    ['hold'],
                    ['hold'],
                ]),
            ['zofia', 'UnHoldRequest', {transactionID: '9002'}],
            ({world}) => expect(violationsOf(world, '9002')).toMatchObject([{data: {duplicates: ['9003', '9001']}}]),
            submit('zofia'),
        ],
        {statusNum: SUBMITTED},
    ],
    [
        'whoever approves what was held as a duplicate can keep it also when the kept one is with the next approver',
        [
            members({sigrid: {submitsTo: loginOf('priya')}}),
            ...['9001', '9002'].map((transactionID) => spend('sigrid', 40, {transactionID, merchant: 'Ferry'})),
            submit('sigrid'),
            ['priya', 'ResolveDuplicates', {transactionID: '9001', transactionIDList: '9002'}],
            ['priya', 'ApproveMoneyRequest', {reportID: REPORT, full: false}],
            ['priya', 'UnHoldRequest', {transactionID: '9002'}],
            ({world}) => expect(violationsOf(world, '9002')).toMatchObject([{data: {duplicates: ['9001']}}]),
            keepAll('priya', '9001,9002'),
            ({world}) => expect(['9001', '9002'].flatMap((id) => violationsOf(world, id))).toEqual([]),
        ],
        {statusNum: SUBMITTED, managerID: 5106},
    ],
    [
        'nor because the first was settled before the second came, which is flagged until somebody has looked at it',
        [
            settings(automatic),
            spend('zofia', 40, {transactionID: '9001', moneyRequestReportID: OTHER_REPORT}),
            submit('zofia', OTHER_REPORT),
            ({world}) => expect(reportOf(world, OTHER_REPORT)?.statusNum).toBeGreaterThanOrEqual(APPROVED),
            spend('zofia', 40, {transactionID: '9002'}),
            ({world}) => expect(violationsOf(world, '9002')).toMatchObject([{data: {duplicates: ['9001']}}]),
            keepAll('zofia', '9001,9002'),
            ({world}) => expect(violationsOf(world, '9002')).toEqual([]),
            submit('zofia'),
        ],
        {statusNum: SUBMITTED},
    ],
    [
        'what waits for its own submitter goes on to an admin once nobody approves their own',
        [
            members({sigrid: {submitsTo: loginOf('sigrid')}}),
            spend('sigrid', 500),
            submit('sigrid'),
            ['ilse', 'SetPolicyPreventSelfApproval', {policyID: HARBOR, preventSelfApproval: true}],
            ({world}) => expect(reportOf(world, REPORT)?.nextStep).toMatchObject({actorAccountID: 5101}),
            approve('ilse'),
        ],
        {statusNum: APPROVED},
    ],
    [
        'whoever signs up with the address of a closed account is a plain member, and another admin has what the owner had',
        [
            settings({reimbursementChoice: 'reimburseYes'}),
            members({zofia: {submitsTo: loginOf('ilse')}}),
            spend('zofia', 500),
            submit('zofia'),
            ...close('ilse'),
            ['ilse', 'ApproveMoneyRequest', {reportID: REPORT, full: true}, 'refused'],
            ['ilse', 'SetWorkspacePayer', {policyID: HARBOR, reimburserEmail: loginOf('ilse')}, 'refused'],
            ['ilse', 'DeleteWorkspace', {policyID: HARBOR}, 'refused'],
            approve('tomas'),
            ['ilse', 'PayMoneyRequest', {reportID: REPORT, paymentMethodType: 'Elsewhere'}, 'refused'],
            ['tomas', 'PayMoneyRequest', {reportID: REPORT, paymentMethodType: 'Elsewhere'}],
            ['tomas', 'DeleteWorkspace', {policyID: HARBOR}],
        ],
        {statusNum: PAID},
    ],
    [
        'what the company has paid with a card does not become a debt to whoever holds that',
        [
            spend('zofia', 900, {transactionID: KNOWN}),
            ({world}) => world.change((change) => change.merge(`transactions_${KNOWN}`, {managedCard: true})),
            spend('zofia', 5, {chatReportID: '', payerEmail: loginOf('ngozi'), moneyRequestReportID: OTHER_REPORT}),
            ({world}) => expect(reportOf(world, OTHER_REPORT)?.type).toBe('iou'),
            ['zofia', 'ChangeTransactionsReport', {transactionList: KNOWN, reportID: OTHER_REPORT}, 'refused'],
        ],
        {total: -90_000},
    ],
    [
        'nobody approves in the place of somebody away once their account is closed',
        [
            ['tomas', 'SetVacationDelegate', {vacationDelegateEmail: loginOf('ngozi')}],
            ...close('ngozi'),
            ['tomas', 'SetVacationDelegate', {vacationDelegateEmail: loginOf('ngozi')}, 'refused'],
            spend('zofia', 500),
            submit('zofia'),
        ],
        {statusNum: SUBMITTED, managerID: 5103},
    ],
    [
        'the only admin of others stays until somebody else is one, and leaves no drafts behind',
        [
            openOwnWorkspace,
            ['zofia', 'AddMembersToWorkspace', {policyID: OWN, employees: [{email: loginOf('mateus'), role: 'user'}]}],
            spend('zofia', 30),
            ['zofia', 'CloseAccount', {}, 'refused'],
            ({world}) => expect(reportOf(world, REPORT)).toBeDefined(),
            ['zofia', 'UpdateWorkspaceMembersRole', {policyID: OWN, employees: [{email: loginOf('mateus'), role: 'admin'}]}],
            ...close('zofia'),
            ({world}) => expect(reportOf(world, REPORT)).toBeUndefined(),
            ['mateus', 'DeleteWorkspace', {policyID: OWN}],
        ],
        {},
    ],
    [
        'a workspace of nobody else ends with the account',
        [openOwnWorkspace, ...close('zofia'), ({world}) => expect(policyOf(world, OWN)).toBeUndefined()],
        {},
    ],
])('%s', async (_, steps, end) => {
    // A step with the wrong outcome throws here, so the end state is looked at only when the whole
    // sequence went as written.
    await play(steps);
    // Only the fields that a case names are compared. The empty object takes the place of a report
    // that was not made or has been deleted: a case with an empty end passes then, while one that
    // expects a status or a total fails, as there is none to match.
    expect(reportOf(service.world, REPORT) ?? {}).toMatchObject(end);
});
