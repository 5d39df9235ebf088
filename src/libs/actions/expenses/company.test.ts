// @vitest-environment node
import {beforeAll, expect, test, vi} from 'vitest';
import type {RunningService} from '../../../../service';
import {timeNow} from '../../../../service/store/clock';
import {
    dismissRefused,
    findDifferences,
    findIdleRequests,
    findMiscounts,
    isStep,
    tellCommands,
    untilCalm,
} from '../../../../tests/company/checking';
import {connectOthers, handleCards} from '../../../../tests/company/cards';
import {happens, oneOf, startChance} from '../../../../tests/company/chance';
import {passTime, startClock} from '../../../../tests/company/clock';
import {workOnExpense} from '../../../../tests/company/expenses';
import {govern, goOnVacation} from '../../../../tests/company/governing';
import type {Member} from '../../../../tests/company/openMember';
import {ask, bank, bill, lendAccount, openAccount, withdraw} from '../../../../tests/company/paying';
import {canQuit, changeAddress, hire} from '../../../../tests/company/people';
import {payDebtsTo, workOnReport} from '../../../../tests/company/reports';
import {spend, workspacesOf} from '../../../../tests/company/spending';
import {findFalseBooks} from '../../../../tests/company/truths';
import {startTestService} from '../../../../tests/signedInClient';

/**
 * Four people of a company act at random, each in a client of their own and only as that offers it: they spend, ask each other for money,
 * decide, pay, and change who belongs to the workspaces, who approves there, and what expenses are coded with. Some are offline meanwhile,
 * are known by another address from now on, or close their account while they are owed money, and come back with a new one after a while.
 * Whenever it is calm, each client must show what the service would give a new one, count what a search finds, and ask for nothing that it
 * doesn't offer, the service's books must be in order, and nobody who was online may have been refused. For more of it:
 *
 *     COMPANY_SEEDS=1,2,3,4 npm run unit -- expenses/company
 */
const SEEDS = (process.env.COMPANY_SEEDS ?? '1,2').split(',').map(Number);
const ROUNDS = 25;
const LOGINS = ['ilse', 'omar', 'ngozi', 'tomas'].map((name) => `${name}@harborandpine.studio`);

vi.mock('node:crypto', async (load) => ({
    ...(await load<object>()),
    ...(await import('../../../../tests/company/chance')).chanceOfService,
}));

let service: RunningService;
let members: Member[];
let story: string[] = [];
let faults: string[] = [];
/** The addresses of those who have closed their accounts and are not back yet. */
const gone: string[] = [];
/** When those who have left closed their accounts, by account. */
const closings = new Map<number, string>();

const tell = () => [...story.slice(-30), ...tellCommands(service, members, 60)].join('\n');

async function act(member: Member, name: string, run: () => unknown, isOnline = true) {
    story.push(`${member.login}: ${name}`);
    const {entries} = service.service.journal;
    const newest = entries.at(-1);
    await run();
    await new Promise(setImmediate);
    await untilCalm(members);
    const steps = entries.slice(entries.lastIndexOf(newest!) + 1).filter(isStep);
    const refused = steps.filter(({jsonCode}) => jsonCode !== 200);
    if (isOnline && refused.length > 0) {
        faults.push(`${member.login} is offered "${name}", but refused: ${refused.map(({message}) => message).join()}`);
    }
}

async function takeStep(member: Member, isOnline: boolean) {
    const kind = happens(0.05)
        ? oneOf([goOnVacation, changeAddress])
        : oneOf([
              spend,
              workOnExpense,
              workOnExpense,
              workOnReport,
              workOnReport,
              govern,
              bill,
              ask,
              (one: Member) => bank(one, service),
              handleCards,
          ]);
    // As the member knows them: who has changed their address offline still goes by the old one
    const known = member.Lodex.getCached('personalDetailsList');
    const colleagues = members.map(({accountID, login}) => known?.[accountID]?.login ?? login);
    const [name, run] = oneOf(Object.entries(kind(member, colleagues))) ?? [];
    if (!run) {
        return;
    }
    await act(member, name, run, isOnline);
}

/** The owner's, in which everybody begins as an admin. */
async function openWorkspaces([owner, ...others]: Member[]) {
    while (owner && workspacesOf(owner).length < 2) {
        const {policyID} = owner.createWorkspace({policyName: 'Studio', shouldAddOnboardingTasks: false});
        await new Promise(setImmediate);
        owner.enablePolicyInvoicing(policyID, true);
        owner.addMembersToWorkspace(Object.fromEntries(others.map(({login, accountID}) => [login, accountID])), '', policyID, [], 'admin');
        owner.enableCompanyCards(policyID, true);
        await untilCalm(members);
        connectOthers(service, owner.getPolicy(policyID)!);
        lendAccount(owner, owner.getPolicy(policyID)!).payFromAccount?.();
        owner.enablePolicyAutoReimbursementLimit(policyID, happens(0.5));
        await untilCalm(members);
    }
}

/** Somebody closes their account, and others settle what they still owe them. */
async function quit(member: Member) {
    for (const [name, run] of Object.entries(withdraw(member))) {
        await act(member, name, run);
    }
    if (!canQuit(member)) {
        return;
    }
    const {login, accountID} = member;
    await act(member, 'closeAccount', () => member.closeAccount(''));
    closings.set(accountID, timeNow());
    await member.goOffline();
    const colleagues = members.filter((other) => other !== member);
    for (const colleague of colleagues) {
        await act(colleague, `payDebtsTo ${login}`, () => payDebtsTo(colleague, accountID));
    }
    members.splice(members.indexOf(member), 1);
    gone.push(login);
    await untilCalm(members);
}

/** Somebody who has closed their account comes back with a new one. */
async function comeBack(login: string) {
    story.push(`${login} comes back`);
    const successor = await hire(service, login);
    members.push(successor);
    openAccount(service, successor, 'BUSINESS');
    await untilCalm(members);
}

beforeAll(async () => {
    vi.stubGlobal('requestAnimationFrame', setImmediate);
    startClock();
    service = await startTestService({seed: 'empty'});
    members = [];
    for (const login of LOGINS) {
        members.push(await hire(service, login));
    }
    // One pays for the company, and one has no account yet
    members.slice(0, 3).forEach((member, place) => openAccount(service, member, place ? undefined : 'BUSINESS'));
    return service.stop;
});

test.each(SEEDS)('everybody sees what the service knows, after each round from seed %i', async (seed) => {
    startChance(seed);
    [story, faults] = [[], []];
    for (let round = 0; round < ROUNDS; round++) {
        await openWorkspaces(members);
        const away = happens(0.5) ? oneOf(members) : undefined;
        story.push(`${away?.login ?? 'nobody'} is offline`);
        await away?.goOffline();
        for (const member of [away, away, undefined, away, undefined]) {
            await takeStep(member ?? oneOf(members), !away);
        }
        if (happens(0.2)) {
            story.push(passTime(service));
        }
        await away?.comeBack();
        await untilCalm(members);
        // Each of those who stay finds somebody other than themselves and an owner
        if (members.length > 3 && happens(0.3)) {
            await quit(oneOf(members));
        } else if (gone[0] && happens(0.25)) {
            await comeBack(gone.shift()!);
        }
        for (const member of members) {
            await dismissRefused(member);
            // What others have done may still be on its way
            await expect.poll(() => findDifferences(member), {message: tell()}).toEqual([]);
        }
        faults.push(...members.flatMap((member) => [...findMiscounts(service, member), ...findIdleRequests(member)]));
        faults.push(...findFalseBooks(service, members, closings));
        expect(faults.length > 0 ? [...faults, tell()].join('\n') : '').toBe('');
    }
});
