import type {Report} from '@src/types/lodex/reports/Report';
import type {RunningService} from '../../service';
import type {Call} from '../../service/Command';
import {find} from '../../service/commands/search/find';
import {leavesOf} from '../storeLeaves';
import type {Member} from './openMember';
import {workspacesOf} from './spending';

const COMPARED = /^(report_|transactions_|transactionViolations_|reportNextStep_|policy_|policyTags_|policyCategories_)/;
/** What only this device knows, and what a refusal leaves for the user to read. */
const OWN = /\/(errors|errorFields|isLoading\w*|isOptimisticReport|lastReadTime|notificationPreference)(\/|$)/;

/** Where the client shows something else than the service would give a new one. */
export async function findDifferences(member: Member): Promise<string[]> {
    const keys = [...(await member.Lodex.getAllKeys())].filter((key) => COMPARED.test(key));
    const shown = leavesOf(new Map(keys.map((key) => [key, member.Lodex.getCached(key as never)])));
    const fresh = leavesOf(new Map([...(await member.readFreshStart())].filter(([key]) => COMPARED.test(key))));
    return [...new Set([...shown.keys(), ...fresh.keys()])]
        .filter((path) => (shown.get(path) || undefined) !== (fresh.get(path) || undefined) && !OWN.test(path))
        .map((path) => `${member.login} sees ${path} as ${JSON.stringify(shown.get(path))}, not ${JSON.stringify(fresh.get(path))}`);
}

/** Where the menu of the search counts other reports to submit, approve or pay than the search then finds. */
export function findMiscounts({service}: RunningService, {Lodex, accountID, login, countToDos}: Member): string[] {
    const counts = countToDos(Lodex.getCached('report_'), Lodex.getCached('policy_'));
    return (['submit', 'approve', 'pay'] as const).flatMap((action) => {
        const call = {service, accountID, text: () => ''} as unknown as Call;
        const found = find(call, {type: 'expense-report', filters: {operator: 'eq', left: 'action', right: action}});
        return found.length === counts[action] ? [] : [`${login} has ${counts[action]} reports to ${action}, but finds ${found.length}`];
    });
}

/** Where a next step or a green dot asks somebody to go on with a report, but none of its buttons does. */
export function findIdleRequests(member: Member): string[] {
    const reports = Object.values(member.getAllReports()).filter((report): report is Report => !!report);
    const isIdle = (report: Report) => !member.getReportPrimaryAction({report});
    const getOwnStep = ({reportID}: Report) => {
        const step = member.Lodex.getCached(`reportNextStep_${reportID}`);
        return step?.actorAccountID === member.accountID ? step.messageKey : undefined;
    };
    const asked = reports.filter((report) => /^waitingTo(Approve|Pay)$/.test(getOwnStep(report) ?? '') && isIdle(report));
    const marked = reports.filter((chat) => {
        const isOver = member.isReportArchived(chat.reportID);
        const attention = member.getReasonAndReportActionThatRequiresAttention(chat, undefined, isOver);
        const below = reports.filter(({parentReportID}) => parentReportID === chat.reportID);
        return attention?.reason === 'hasChildReportAwaitingAction' && below.every((report) => isIdle(report) && !getOwnStep(report));
    });
    return [...asked, ...marked].map(({reportID}) => `${member.login} is asked to go on with ${reportID}, but can't`);
}

export async function untilCalm(members: readonly Member[]) {
    for (let round = 0; round < 2; round++) {
        for (const member of members) {
            await member.untilAnswered();
        }
    }
}

const refusedIn = (entries: object = {}) => Object.keys(entries).filter((name) => entries[name as never]['errors']);

/** As users put away what was refused. */
export async function dismissRefused(member: Member) {
    await member.dismissRefusedRecords();
    for (const {id, employeeList, taxRates} of workspacesOf(member)) {
        refusedIn(employeeList).forEach((login) => member.clearMemberError(id, login));
        refusedIn(taxRates?.taxes).forEach((code) => member.clearTaxRateError(id, code));
        refusedIn(member.Lodex.getCached(`policyCategories_${id}`)).forEach((name) => member.clearCategoryErrors(id, name));
    }
    await new Promise(setImmediate);
}

const TOLD = /^(\w*[rR]eportID|transactionID|transactionIDList|transactionList|policyID|amount|currency|employees|emailList|full)$/;

/** Leaves out what clients ask for by themselves, as one may once more after its account was closed. */
export const isStep = ({command}: {command: string}) => !/^(OpenApp|GetMissingLodexMessages|PusherPing)$/.test(command);

/** The last commands that changed something, with who sent each and what it names. */
export const tellCommands = ({service: {journal}}: RunningService, members: readonly Member[], count: number) =>
    journal.entries
        .filter(isStep)
        .slice(-count)
        .map(({command, jsonCode, message, accountID, parameters}) => {
            const fields = Object.entries(parameters).filter(([name]) => TOLD.test(name));
            const sender = members.find((member) => member.accountID === accountID)?.login;
            return [sender, command, jsonCode === 200 ? 'done' : `refused (${message})`, ...fields.map((field) => field.join('='))].join(
                ' ',
            );
        });
