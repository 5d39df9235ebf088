import {sumBy} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import {convertCurrency} from '@src/libs/formats/convertCurrency';
import {toStoredAmount} from '@src/libs/expenses/toStoredAmount';
import {getAmount, getCurrency, getTagArrayFromName} from '@src/libs/expenses/TransactionUtils/fields';
import {isCardTransaction} from '@src/libs/expenses/TransactionUtils/kinds';
import {getLoginsOfAccounts, personalDetailsForLogin} from '@src/libs/people/PersonalDetailsUtils';
import type {AutoReportingFrequency} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import type {MaybePolicy} from './MaybePolicy';

/** Who approves the reports of a workspace, and when they are submitted. */

const {APPROVAL_MODE, AUTO_REPORTING_FREQUENCIES, TYPE} = CONST.POLICY;
const NO_ACCOUNT = -1;

/** Whether reports are submitted as soon as they have an expense. */
export function isInstantSubmitEnabled(policy: MaybePolicy): boolean {
    return (
        policy?.autoReportingFrequency === AUTO_REPORTING_FREQUENCIES.INSTANT &&
        (policy.autoReporting === true || policy.type === TYPE.PERSONAL)
    );
}

/** How often reports are submitted, as the user chose it: by hand is stored as daily without harvesting. */
export function getCorrectedAutoReportingFrequency(policy: MaybePolicy): AutoReportingFrequency | undefined {
    const isManual = policy?.autoReportingFrequency === AUTO_REPORTING_FREQUENCIES.IMMEDIATE && !policy.harvesting?.enabled;
    return isManual ? AUTO_REPORTING_FREQUENCIES.MANUAL : policy?.autoReportingFrequency;
}

/** Whether the workspace submits reports on its schedule, so that nobody has to. */
export function isSubmittedOnSchedule(policy: MaybePolicy): boolean {
    return !!policy?.autoReporting && !!policy.harvesting?.enabled && policy.autoReportingFrequency !== AUTO_REPORTING_FREQUENCIES.MANUAL;
}

/** Whether submitting closes a report, since nobody approves. */
export function isSubmitAndClose(policy: MaybePolicy): boolean {
    return policy?.approvalMode === APPROVAL_MODE.OPTIONAL;
}

/** The login of whoever approves for members without an approver of their own. */
export function getDefaultApprover(policy: MaybePolicy): string {
    return policy?.approver || policy?.owner || '';
}

/** The workflow that holds; a personal workspace has none. */
export function getApprovalWorkflow(policy: MaybePolicy) {
    return policy?.type === TYPE.PERSONAL ? APPROVAL_MODE.OPTIONAL : (policy?.approvalMode ?? APPROVAL_MODE.ADVANCED);
}

const getAccountID = (login: string | undefined) => (login && personalDetailsForLogin(login)?.accountID) || NO_ACCOUNT;

/** The login of a report's first approver; empty when there is none. */
export function getManagerLogin(policy: MaybePolicy, report: Pick<Report, 'ownerAccountID'> | null | undefined): string {
    const workflow = getApprovalWorkflow(policy);
    if (workflow === APPROVAL_MODE.OPTIONAL || workflow === APPROVAL_MODE.BASIC) {
        return getDefaultApprover(policy);
    }
    const [submitter = ''] = getLoginsOfAccounts([report?.ownerAccountID ?? CONST.DEFAULT_NUMBER_ID]);
    return policy?.employeeList?.[submitter]?.submitsTo || getDefaultApprover(policy);
}

/** The first approver of a report; -1 when there is none. */
export function getManagerAccountID(policy: MaybePolicy, report: Pick<Report, 'ownerAccountID'> | null | undefined): number {
    return getAccountID(getManagerLogin(policy, report));
}

/**
 * The approvers whom the workspace's rules name for the categories and tags of a report's expenses, in the order of the expenses. While
 * either is switched off, no page shows its approvers, and expenses from before still have it.
 */
export function getRuleApprovers(policy: MaybePolicy, transactions: readonly Transaction[]): string[] {
    const rules = (policy?.areRulesEnabled !== false && policy?.rules?.approvalRules) || [];
    const oldestFirst = [...transactions].sort((a, b) => (a.created < b.created ? -1 : 1));
    const findApprover = (field: 'category' | 'tag', value: string | undefined) =>
        value ? rules.find(({applyWhen}) => applyWhen.some((rule) => rule.field === field && rule.value === value))?.approver : undefined;
    const approvers = [
        ...(policy?.areCategoriesEnabled === false ? [] : oldestFirst.map(({category}) => findApprover('category', category))),
        ...(policy?.areTagsEnabled === false
            ? []
            : oldestFirst.flatMap(({tag}) => getTagArrayFromName(tag ?? '')).map((name) => findApprover('tag', name))),
    ];
    return [...new Set(approvers)].filter((approver) => approver !== undefined);
}

type Weighed = Pick<Report, 'type' | 'total' | 'nonReimbursableTotal' | 'currency'> | null | undefined;

/** What was spent on a report, in its currency. Only a card can tell that something was given back. */
function getSpent(report: Weighed, transactions: readonly Transaction[]): number {
    return sumBy(transactions, (transaction) => {
        const stored = convertCurrency(getAmount(transaction, false, false, true), getCurrency(transaction), report?.currency ?? '');
        const amount = toStoredAmount(stored, report);
        return isCardTransaction(transaction) ? amount : Math.max(amount, 0);
    });
}

/**
 * What counts against the limits of a workspace, in its currency, which an older report need not have. A credit lessens the total of a
 * report, but nothing of what is owed or was spent.
 */
export function getAmountForLimits(policy: MaybePolicy, report: Weighed, transactions: readonly Transaction[]): number {
    const {total = 0, nonReimbursableTotal = 0, currency = ''} = report ?? {};
    const weight = Math.max(Math.abs(total), Math.abs(total - nonReimbursableTotal), getSpent(report, transactions));
    return convertCurrency(weight, currency, policy?.outputCurrency ?? '');
}

/**
 * The account that a report is submitted to: the first approver that a rule names, else the one of the submitter. A submitter who may not
 * approve their own report is passed over.
 */
export function getSubmitToAccountID(
    policy: MaybePolicy,
    report: (Weighed & Pick<Report, 'ownerAccountID'>) | null | undefined,
    transactions: readonly Transaction[] = [],
): number | undefined {
    const [submitter] = getLoginsOfAccounts([report?.ownerAccountID ?? CONST.DEFAULT_NUMBER_ID]);
    const ruleApprover = isSubmitAndClose(policy) ? undefined : getRuleApprovers(policy, transactions).find((login) => login !== submitter);
    const manager = getManagerLogin(policy, report);
    const isPassedOver = !!policy?.preventSelfApproval && manager === submitter && !isSubmitAndClose(policy);
    const approver =
        ruleApprover ?? (isPassedOver ? getForwardsToAccount(policy, manager, getAmountForLimits(policy, report, transactions)) : manager);
    const accountID = getAccountID(approver);
    return accountID === NO_ACCOUNT ? undefined : accountID;
}

/** Who gets a report of so much after an approver; empty when nobody does. */
export function getForwardsToAccount(policy: MaybePolicy, login: string, amount: number): string {
    const employee = policy?.employeeList?.[login];
    if (policy?.type !== TYPE.CORPORATE || getApprovalWorkflow(policy) !== APPROVAL_MODE.ADVANCED || !employee) {
        return '';
    }
    const {approvalLimit, overLimitForwardsTo, forwardsTo = ''} = employee;
    const isOverLimit = typeof approvalLimit === 'number' && amount > approvalLimit;
    return isOverLimit && overLimitForwardsTo ? overLimitForwardsTo : forwardsTo;
}
