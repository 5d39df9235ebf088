import {pick} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import type {PolicyEmployee} from '@src/types/lodex/workspaces/PolicyEmployee';
import {fieldsOf, levelsOf, loginOf, policyOf, presentCategory, presentTag, tagCodeAt, tagListsIn, type Books} from '../../../books';
import type {Cell} from '../../../files/csv';
import {fieldsAt, textOf} from '../../../store/records';
import type {World} from '../../../store/World';

type MemberFields = Pick<PolicyEmployee, 'customField1' | 'customField2'>;

interface Codes extends MemberFields {
    glCode?: string;
    payrollCode?: string;
    tagGLCode?: string;
}

const noteOf = (transactionID: string) => `codes_${transactionID}`;
const memberNote = (policyID: string) => `memberFields_${policyID}`;

/** What a workspace notes of a member for its books, or has noted of somebody who has left. */
export function memberFieldsOf(world: World, policyID = '', accountID = 0): MemberFields {
    const member = policyOf(world, policyID)?.employeeList?.[loginOf(world, accountID)];
    const noted: MemberFields = member ?? fieldsAt(world.vault.read('service', memberNote(policyID)), 'users', `${accountID}`);
    return pick(noted, ['customField1', 'customField2']);
}

/** Keeps it of members who leave: what they have spent is still to be booked. Under `users` a merged account gives its place to the other. */
export function keepMemberFields({service: {world}, change}: Books, policyID: string, accountIDs: readonly number[]) {
    const former = fieldsAt(world.vault.read('service', memberNote(policyID)), 'users');
    const leaving = accountIDs.map((accountID) => [accountID, memberFieldsOf(world, policyID, accountID)]);
    change.note(memberNote(policyID), {users: {...former, ...Object.fromEntries(leaving)}});
}

/**
 * What the books call the category and the tags of an expense, also where these have another name since its approval or have gone, and what
 * its workspace notes of whoever spent it. Those of who sends an invoice are no customer's business.
 */
export function codesOf(world: World, expense: Transaction, report: Report | undefined): Codes {
    if (report?.type !== CONST.REPORT.TYPE.EXPENSE) {
        return {};
    }
    const {policyID, ownerAccountID} = report;
    const kept: Codes & {policyID?: string} = fieldsAt(world.vault.read('service', noteOf(expense.transactionID)));
    if (!policyOf(world, policyID)) {
        return kept;
    }
    const [category, tag] = [presentCategory(world, policyID, expense.category), presentTag(world, policyID, expense.tag)];
    const categories = world.shared(`${LODEXKEYS.DARUZUZION.POLICY_CATEGORIES}${policyID}`);
    const account = fieldsAt(categories, category);
    const lists = tag ? tagListsIn(world, policyID) : [];
    const levels = levelsOf(tag);
    const tagCodes = levels.map((_, level) => tagCodeAt(lists, levels, level));
    // An expense may have gone on to another workspace since
    const former: Codes = kept.policyID === policyID ? kept : {};
    const isTagGone = levels.some((name, level) => name && !Object.hasOwn(lists[level]?.tags ?? {}, name));
    return {
        ...memberFieldsOf(world, policyID, ownerAccountID),
        glCode: textOf(account['GL Code']),
        payrollCode: textOf(account['Payroll Code']),
        tagGLCode: tagCodes.some(Boolean) ? tagCodes.join(':') : '',
        ...(category && !Object.hasOwn(categories, category) && pick(former, ['glCode', 'payrollCode'])),
        ...(isTagGone && pick(former, ['tagGLCode'])),
    };
}

/** Keeps them for an expense that outlives its workspace, or its category or tags there. */
export const keepCodes = ({service: {world}, change}: Books, expense: Transaction, report: Report) =>
    change.note(noteOf(expense.transactionID), {...codesOf(world, expense, report), policyID: report.policyID});

/** What a report says in the fields of its workspace. Its title is no such field for those who read it. */
export const filledFieldsOf = (world: World, report: Report): Array<[name: string, text: string | null | undefined]> =>
    fieldsOf(world, report)
        .filter(({fieldID}) => fieldID !== CONST.REPORT_FIELD_TITLE_FIELD_ID)
        .map(({name, value, defaultValue}) => [name, value ?? defaultValue]);

/** The columns that the fields of some reports need in a table, and what one of these reports has in them. */
export function fieldColumnsOf(world: World, reports: ReadonlyArray<Report | undefined>) {
    const fields = new Map(reports.map((report) => [report?.reportID, new Map(report && filledFieldsOf(world, report))]));
    const headings = [...new Set([...fields.values()].flatMap((filled) => [...filled.keys()]))];
    return {headings, cellsOf: (reportID: string | undefined): Cell[] => headings.map((name) => fields.get(reportID)?.get(name))};
}
