/*
 * Maps each access variant to a test that a page can demand of its visitor. The guard gathers the
 * facts into one Visit and looks for the first variant whose test fails, so a page opens only if
 * all its variants pass. The role and plan tests look at the policy, while the one for creating
 * expenses weighs the kind, the report and the right to send invoices.
 */
import CONST from '@src/constants/CONST';
import {getMoneyRequestOptions} from '@src/libs/reports/ReportUtils';
import {isCorporatePolicy, isPaidGroupPolicy, isPolicyAdmin} from '@src/libs/workspaces/PolicyUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';

const {ADMIN, PAID, PLENAR} = CONST.POLICY.ACCESS_VARIANTS;
const {TYPE} = CONST.IOU;

/** Who wants to open a page, and where. */
interface Visit {
    policy: Policy | undefined;
    login: string;
    report: Report | undefined;
    iouType: string | undefined;
    isReportArchived: boolean;
    isRestrictedToPreferredPolicy: boolean;
    maySendInvoices: boolean;
}

/**
 * The type admits undefined so that an absent kind can be looked up without a check of its own.
 */
const EXPENSE_KINDS = new Set<string | undefined>(Object.values(TYPE));

export const isExpenseKind = (iouType: string | undefined) => EXPENSE_KINDS.has(iouType);

function mayCreate({policy, report, iouType, isReportArchived, isRestrictedToPreferredPolicy, maySendInvoices}: Visit): boolean {
    if (!isExpenseKind(iouType) || (iouType === TYPE.INVOICE && !maySendInvoices)) {
        return false;
    }
    // Without a loaded report there are no participants to narrow the kinds, so a valid kind is
    // enough.
    if (!report?.reportID) {
        return true;
    }
    // Object keys are strings, but the account IDs are passed on as numbers.
    const participants = Object.keys(report.participants ?? {}).map(Number);
    const kinds = getMoneyRequestOptions(report, policy, participants, false, isReportArchived, isRestrictedToPreferredPolicy);
    // "create" leaves the kind for a later step
    return iouType === TYPE.CREATE ? kinds.length > 0 : kinds.some((kind) => kind === iouType);
}

/** What a page can ask of its visitor. */
export const ACCESS_TESTS = {
    [ADMIN]: ({policy, login}: Visit) => isPolicyAdmin(policy, login),
    [PAID]: ({policy}: Visit) => isPaidGroupPolicy(policy),
    [PLENAR]: ({policy}: Visit) => isCorporatePolicy(policy),
    [CONST.IOU.ACCESS_VARIANTS.CREATE]: mayCreate,
};

export type AccessVariant = keyof typeof ACCESS_TESTS;
