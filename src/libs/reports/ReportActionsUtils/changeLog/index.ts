/*
 * Chooses how a logged workspace change is told, by looking the entry's action name up in one
 * table. getPolicyChangeLogMessage calls the function it finds there with the entry and the
 * policy; that function reads the entry's payload and returns a sentence. A name that is absent
 * from the table and a name listed as undefined end alike, in undefined, so a caller needs another
 * text for both. The modules that hold the wording functions are exported again from here, so a
 * caller that knows the kind of entry can skip the table.
 */
import CONST from '@src/constants/CONST';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {getWorkspaceCategoryUpdateMessage} from './categories';
import * as lists from './lists';
import * as members from './members';
import * as settings from './settings';

/** What an admin changed in a workspace, in the reader's language. All sentences are plain text. */

export * from './categories';
export * from './lists';
export * from './members';
export * from './settings';

/**
 * Serves both as a value, for the keys of the table, and through typeof as the source of the types
 * below, so table and types can't drift apart.
 */
const LOG = CONST.REPORT.ACTIONS.TYPE.POLICY_CHANGE_LOG;

/**
 * The union of LOG's values, which are the action names that entries carry, and not of its keys.
 * SENTENCES is a full Record over what LoggedChange leaves of this union, so a name added to LOG
 * fails the type check until the table has a line for it, if only one that says undefined.
 */
type EntryOfLog = (typeof LOG)[keyof typeof LOG];
/** The members and the description have entries of their own kind. */
export type LoggedChange = Exclude<
    EntryOfLog,
    (typeof LOG)['INVITE_TO_ROOM' | 'REMOVE_FROM_ROOM' | 'LEAVE_ROOM' | 'LEAVE_POLICY' | 'UPDATE_DESCRIPTION']
>;

/** Undefined for what the service words, in English. */
const SENTENCES: Record<LoggedChange, ((action: ReportAction, policy?: Policy) => string) | undefined> = {
    [LOG.ADD_APPROVER_RULE]: undefined,
    [LOG.ADD_BUDGET]: undefined,
    [LOG.ADD_CATEGORY]: getWorkspaceCategoryUpdateMessage,
    [LOG.ADD_CUSTOM_UNIT]: undefined,
    [LOG.ADD_CUSTOM_UNIT_RATE]: undefined,
    [LOG.ADD_EMPLOYEE]: members.getPolicyChangeLogAddEmployeeMessage,
    [LOG.ADD_INTEGRATION]: undefined,
    [LOG.ADD_REPORT_FIELD]: undefined,
    [LOG.ADD_TAG]: lists.getWorkspaceTagUpdateMessage,
    [LOG.ADD_TAX]: lists.getWorkspaceTaxUpdateMessage,
    [LOG.DELETE_TAX]: lists.getWorkspaceTaxUpdateMessage,
    [LOG.UPDATE_TAX]: lists.getWorkspaceTaxUpdateMessage,
    [LOG.DELETE_ALL_TAGS]: undefined,
    [LOG.DELETE_APPROVER_RULE]: undefined,
    [LOG.DELETE_BUDGET]: undefined,
    [LOG.DELETE_CATEGORY]: getWorkspaceCategoryUpdateMessage,
    [LOG.DELETE_CUSTOM_UNIT]: undefined,
    [LOG.DELETE_CUSTOM_UNIT_RATE]: undefined,
    [LOG.DELETE_CUSTOM_UNIT_SUB_RATE]: undefined,
    [LOG.DELETE_EMPLOYEE]: members.getPolicyChangeLogDeleteMemberMessage,
    [LOG.DELETE_INTEGRATION]: undefined,
    [LOG.DELETE_REPORT_FIELD]: undefined,
    [LOG.DELETE_TAG]: lists.getWorkspaceTagUpdateMessage,
    [LOG.DELETE_MULTIPLE_TAGS]: lists.getWorkspaceTagUpdateMessage,
    [LOG.IMPORT_CUSTOM_UNIT_RATES]: undefined,
    [LOG.IMPORT_TAGS]: undefined,
    [LOG.INDIVIDUAL_BUDGET_NOTIFICATION]: undefined,
    [LOG.REPLACE_CATEGORIES]: undefined,
    [LOG.SET_AUTO_REIMBURSEMENT]: undefined,
    [LOG.SET_AUTO_JOIN]: undefined,
    [LOG.SET_CATEGORY_NAME]: getWorkspaceCategoryUpdateMessage,
    [LOG.SHARED_BUDGET_NOTIFICATION]: undefined,
    [LOG.UPDATE_ACH_ACCOUNT]: undefined,
    [LOG.UPDATE_APPROVER_RULE]: members.getUpdatedApprovalRuleMessage,
    [LOG.UPDATE_AUDIT_RATE]: undefined,
    [LOG.UPDATE_AUTO_HARVESTING]: undefined,
    [LOG.UPDATE_AUTO_REIMBURSEMENT]: undefined,
    [LOG.UPDATE_AUTO_REPORTING_FREQUENCY]: settings.getWorkspaceFrequencyUpdateMessage,
    [LOG.UPDATE_BUDGET]: undefined,
    [LOG.UPDATE_CATEGORY]: getWorkspaceCategoryUpdateMessage,
    [LOG.UPDATE_CATEGORIES]: undefined,
    [LOG.UPDATE_CURRENCY]: settings.getWorkspaceCurrencyUpdateMessage,
    [LOG.UPDATE_CUSTOM_UNIT]: lists.getWorkspaceCustomUnitUpdatedMessage,
    [LOG.UPDATE_CUSTOM_UNIT_RATE]: lists.getWorkspaceCustomUnitRateUpdatedMessage,
    [LOG.UPDATE_CUSTOM_UNIT_SUB_RATE]: undefined,
    [LOG.UPDATE_DEFAULT_BILLABLE]: undefined,
    [LOG.UPDATE_DEFAULT_REIMBURSABLE]: undefined,
    [LOG.UPDATE_DEFAULT_TITLE]: undefined,
    [LOG.UPDATE_DEFAULT_TITLE_ENFORCED]: undefined,
    [LOG.UPDATE_DISABLED_FIELDS]: undefined,
    [LOG.UPDATE_EMPLOYEE]: members.getPolicyChangeLogUpdateEmployee,
    [LOG.UPDATE_FIELD]: settings.getWorkspaceUpdateFieldMessage,
    [LOG.UPDATE_MANUAL_APPROVAL_THRESHOLD]: undefined,
    [LOG.UPDATE_MAX_EXPENSE_AMOUNT]: undefined,
    [LOG.UPDATE_MAX_EXPENSE_AMOUNT_NO_RECEIPT]: settings.getPolicyChangeLogMaxExpenseAmountNoReceiptMessage,
    [LOG.UPDATE_MULTIPLE_TAGS_APPROVER_RULES]: undefined,
    [LOG.UPDATE_NAME]: settings.getWorkspaceNameUpdateMessage,
    [LOG.UPDATE_OWNERSHIP]: undefined,
    [LOG.UPDATE_PROHIBITED_EXPENSES]: undefined,
    [LOG.UPDATE_REIMBURSEMENT_CHOICE]: undefined,
    [LOG.UPDATE_REIMBURSEMENT_ENABLED]: undefined,
    [LOG.UPDATE_REPORT_FIELD]: lists.getWorkspaceReportFieldUpdateMessage,
    [LOG.UPDATE_TAG]: lists.getWorkspaceTagUpdateMessage,
    [LOG.UPDATE_TAG_ENABLED]: lists.getWorkspaceTagUpdateMessage,
    [LOG.UPDATE_TAG_LIST]: undefined,
    [LOG.UPDATE_TAG_LIST_NAME]: undefined,
    [LOG.UPDATE_TAG_LIST_REQUIRED]: undefined,
    [LOG.UPDATE_TAG_NAME]: lists.getWorkspaceTagUpdateMessage,
    [LOG.UPDATE_TIME_ENABLED]: undefined,
    [LOG.UPDATE_TIME_RATE]: undefined,
};

/** Nothing for other entries, and for the kinds of change that only the service words. */
export function getPolicyChangeLogMessage(action: ReportAction, policy?: Policy): string | undefined {
    // An entry can carry an action name from outside the log, so the cast widens the keys to any
    // string and admits that nothing may be found. The optional call then covers both a missing
    // key and a listed undefined. An empty string is a different result: the functions made with
    // worded return it when they can't build a sentence and the entry's message has no text
    // either. A caller that tests only for undefined will take that empty string as the answer.
    // The functions from lists, members and settings that the table names make no use of the
    // policy.
    return (SENTENCES as Partial<Record<string, (typeof SENTENCES)[LoggedChange]>>)[action.actionName]?.(action, policy);
}
