// @vitest-environment node
import {beforeAll, expect, test, vi} from 'vitest';
import type {Report} from '@src/types/lodex/reports/Report';
import type {RunningService} from '../../../../service';
import {openClientOf} from '../../../../tests/companyClient';
import {seeded} from '../../../../tests/seeded';
import {startTestService} from '../../../../tests/signedInClient';
import {leavesOf} from '../../../../tests/storeLeaves';

/**
 * Four people of a company act at random, each in a client of their own and only as that offers it: they spend, decide, pay, and change who
 * belongs to the workspace and who approves. Some are offline meanwhile. Whenever it is calm, each client must show what the service would
 * give a new one. For more of it:
 *
 *     COMPANY_SEEDS=1,2,3,4 npm run unit -- expenses/company
 */
const SEEDS = (process.env.COMPANY_SEEDS ?? '1,2').split(',').map(Number);
const ROUNDS = 25;
const LOGINS = ['ilse', 'omar', 'ngozi', 'tomas'].map((name) => `${name}@harborandpine.studio`);

const COMPARED = /^(report_|transactions_|transactionViolations_|reportNextStep_|policy_)/;
/** What only this device knows, and what a refusal leaves for the user to read. */
const OWN = /\/(errors|errorFields|isLoading\w*|isOptimisticReport|lastReadTime|notificationPreference)(\/|$)/;

const open = (service: RunningService, login: string) =>
    openClientOf(service, login, async () => ({
        ...(await import('./create')),
        ...(await import('./edit')),
        ...(await import('./hold')),
        ...(await import('./pay')),
        ...(await import('./workflow')),
        ...(await import('@src/libs/actions/reports/changeReportWorkspace')),
        ...(await import('@src/libs/actions/workspaces')),
        ...(await import('@src/libs/expenses/findExpenseEntry')),
        ...(await import('@src/libs/expenses/TransactionUtils')),
        ...(await import('@src/libs/people/PersonalDetailsUtils')),
        ...(await import('@src/libs/reports/ReportUtils')),
        ...(await import('@src/libs/reports/PrimaryReportActionUtils')),
        ...(await import('@src/libs/reports/SecondaryReportActionUtils')),
        ...(await import('@src/libs/workspaces/PolicyUtils')),
    }));
type Client = Awaited<ReturnType<typeof open>>;
type Steps = Record<string, () => unknown>;

let service: RunningService;
let clients: Client[];
let policyIDs: string[];
let random = seeded(0);
let story: string[] = [];

const oneOf = <Item>(items: readonly Item[]) => items[Math.floor(random() * items.length)] as Item;
const accountOf = (client: Client, login: string) => client.personalDetailsForLogin(login)?.accountID ?? client.generateAccountID(login);
const newMoney = () => ({currency: oneOf(['USD', 'USD', 'EUR']), amount: 100 + Math.floor(random() * 9000)});

function spend(client: Client): Steps {
    const policyID = oneOf(policyIDs);
    const chat = client.getPolicyExpenseChat(client.accountID, policyID);
    if (!chat || client.isReportArchived(chat.reportID) || client.getPolicy(policyID)?.pendingAction === 'delete') {
        return {};
    }
    const participant = {reportID: chat.reportID, isPolicyExpenseChat: true};
    const fields = {...newMoney(), merchant: `Shop ${story.length}`, created: '2026-03-04', reimbursable: random() < 0.8};
    return {spend: () => client.createRequestedExpense({participantParams: {participant}, transactionParams: fields})};
}

const workOnReport = (client: Client, report: Report): Steps => ({
    submit: () => client.submitReport(report),
    approve: () => client.approveMoneyRequest(report, random() < 0.5),
    pay: () => client.payMoneyRequest('Elsewhere', report, {full: random() < 0.5}),
    unapprove: () => client.unapproveExpenseReport(report),
    cancelPayment: () => client.cancelPayment(report),
    retract: () => client.retractReport(report),
    changeWorkspace: () => {
        const target = client.getPolicy(policyIDs.find((id) => id !== report.policyID));
        return target && client.changeReportWorkspace(report, target);
    },
});

function act(client: Client): Steps {
    const reports = Object.values(client.getAllReports()).filter((report) => !!report && client.isExpenseReport(report)) as Report[];
    const report = oneOf(reports.toSorted((one, other) => one.reportID.localeCompare(other.reportID)));
    const expense = report && oneOf(client.getReportTransactions(report.reportID));
    if (!expense) {
        return {};
    }
    const {transactionID} = expense;
    const entry = client.findExpenseEntry(expense);
    const threadID = entry?.childReportID;
    const offered = [client.getReportPrimaryAction({report}), ...client.getSecondaryReportActions({report})];
    const context = {threadReportID: threadID, report, policy: client.getPolicy(report.policyID), violations: []};
    const edit = {transactionID, transactionThreadReportID: threadID, ...newMoney()};
    return {
        ...Object.fromEntries(Object.entries(workOnReport(client, report)).filter(([name]) => offered.some((offer) => offer === name))),
        ...(client.canEditFieldOfMoneyRequest(entry, 'amount') && {edit: () => client.updateMoneyRequestAmountAndCurrency(edit)}),
        ...(offered.includes('hold') && {hold: () => client.putOnHold(transactionID, 'Why?')}),
        ...(client.getTransactionThreadPrimaryAction(expense, context) === 'removeHold' && {
            unhold: () => client.unholdRequest(transactionID),
        }),
    };
}

function govern(client: Client): Steps {
    const [policyID = ''] = policyIDs;
    const policy = client.getPolicy(policyID);
    const members = policy?.employeeList ?? {};
    const {login} = oneOf(clients.filter((other) => other !== client && other.login !== policy?.owner));
    const leave = {leave: () => client.leaveWorkspace(policyID)};
    if (!policy || !client.isPolicyAdmin(policy) || policy.pendingAction === 'delete') {
        return members[client.login] && random() < 0.3 ? leave : {};
    }
    const accountID = accountOf(client, login);
    const role = oneOf(['admin', 'user'] as const);
    const change: Steps = members[login]
        ? {
              remove: () => client.removeMembers(policyID, [login]),
              role: () => client.updateWorkspaceMembersRole(policyID, [login], [accountID], role),
              approver: () => client.setWorkspaceApprovalMode(policyID, login, oneOf(['ADVANCED', 'BASIC', 'OPTIONAL'] as const)),
          }
        : {invite: () => client.addMembersToWorkspace({[login]: accountID}, '', policyID, [], role)};
    return {...change, currency: () => client.updateGeneralSettings(policyID, policy.name, oneOf(['USD', 'EUR']))};
}

async function takeStep(client: Client) {
    const luck = random();
    const [name, run] = oneOf(Object.entries((luck < 0.4 ? spend : luck < 0.75 ? act : govern)(client))) ?? [];
    if (run) {
        story.push(`${client.login}: ${name}`);
        await run();
        await new Promise(setImmediate);
    }
}

async function untilCalm() {
    for (let round = 0; round < 2; round++) {
        for (const client of clients) {
            await client.untilAnswered();
        }
    }
}

/** As users put away what was refused. */
async function dismissRefused(client: Client) {
    await client.dismissRefusedRecords();
    for (const policyID of policyIDs) {
        const refused = Object.entries(client.getPolicy(policyID)?.employeeList ?? {}).filter(([, {errors}]) => errors);
        refused.forEach(([login]) => client.clearMemberError(policyID, login));
    }
    await new Promise(setImmediate);
}

async function findDifferences(client: Client): Promise<string[]> {
    const keys = [...(await client.Lodex.getAllKeys())].filter((key) => COMPARED.test(key));
    const shown = leavesOf(new Map(keys.map((key) => [key, client.Lodex.getCached(key as never)])));
    const fresh = leavesOf(new Map([...(await client.readFreshStart())].filter(([key]) => COMPARED.test(key))));
    return [...new Set([...shown.keys(), ...fresh.keys()])]
        .filter((path) => (shown.get(path) || undefined) !== (fresh.get(path) || undefined) && !OWN.test(path))
        .map((path) => `${client.login} sees ${path} as ${JSON.stringify(shown.get(path))}, not ${JSON.stringify(fresh.get(path))}`);
}

beforeAll(async () => {
    service = await startTestService({seed: 'empty'});
    clients = [];
    for (const login of LOGINS) {
        clients.push(await open(service, login));
    }
    return service.stop;
});

test.each(SEEDS)('everybody sees what the service knows, after each round from seed %i', async (seed) => {
    random = seeded(seed);
    vi.spyOn(Math, 'random').mockImplementation(seeded(seed + 1000));
    story = [];
    const [owner, ...others] = clients as [Client, ...Client[]];
    policyIDs = ['Studio', 'Shop'].map((policyName) => owner.createWorkspace({policyName, shouldAddOnboardingTasks: false}).policyID);
    const invited = Object.fromEntries(others.map(({login}) => [login, accountOf(owner, login)]));
    policyIDs.forEach((policyID) => owner.addMembersToWorkspace(invited, '', policyID, [], 'admin'));
    await untilCalm();
    for (let round = 0; round < ROUNDS; round++) {
        const away = random() < 0.5 ? oneOf(clients) : undefined;
        story.push(`${away?.login ?? 'nobody'} is offline`);
        await away?.goOffline();
        for (const client of [away, away, oneOf(clients), away, oneOf(clients)]) {
            await takeStep(client ?? oneOf(clients));
            await untilCalm();
        }
        await away?.comeBack();
        await untilCalm();
        for (const client of clients) {
            await dismissRefused(client);
            // What others have done may still be on its way
            await expect.poll(() => findDifferences(client), {message: story.slice(-30).join('\n')}).toEqual([]);
        }
    }
});
