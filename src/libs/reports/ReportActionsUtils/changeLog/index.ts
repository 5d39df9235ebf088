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

const LOG = CONST.REPORT.ACTIONS.TYPE.POLICY_CHANGE_LOG;

const SENTENCES: ReadonlyArray<[names: readonly string[], word: (action: ReportAction, policy?: Policy) => string]> = [
    [[LOG.ADD_EMPLOYEE], members.getPolicyChangeLogAddEmployeeMessage],
    [[LOG.UPDATE_EMPLOYEE], members.getPolicyChangeLogUpdateEmployee],
    [[LOG.DELETE_EMPLOYEE], members.getPolicyChangeLogDeleteMemberMessage],
    [[LOG.UPDATE_APPROVER_RULE], members.getUpdatedApprovalRuleMessage],
    [[LOG.ADD_CATEGORY, LOG.DELETE_CATEGORY, LOG.UPDATE_CATEGORY, LOG.SET_CATEGORY_NAME], getWorkspaceCategoryUpdateMessage],
    [[LOG.ADD_TAX, LOG.DELETE_TAX, LOG.UPDATE_TAX], lists.getWorkspaceTaxUpdateMessage],
    [
        [LOG.ADD_TAG, LOG.DELETE_TAG, LOG.DELETE_MULTIPLE_TAGS, LOG.UPDATE_TAG_ENABLED, LOG.UPDATE_TAG_NAME, LOG.UPDATE_TAG],
        lists.getWorkspaceTagUpdateMessage,
    ],
    [[LOG.UPDATE_CUSTOM_UNIT], lists.getWorkspaceCustomUnitUpdatedMessage],
    [[LOG.UPDATE_CUSTOM_UNIT_RATE], lists.getWorkspaceCustomUnitRateUpdatedMessage],
    [[LOG.UPDATE_REPORT_FIELD], lists.getWorkspaceReportFieldUpdateMessage],
    [[LOG.UPDATE_AUTO_REPORTING_FREQUENCY], settings.getWorkspaceFrequencyUpdateMessage],
    [[LOG.UPDATE_FIELD], settings.getWorkspaceUpdateFieldMessage],
    [[LOG.UPDATE_MAX_EXPENSE_AMOUNT_NO_RECEIPT], settings.getPolicyChangeLogMaxExpenseAmountNoReceiptMessage],
];

/** Nothing for the kinds of change that only the service words. */
export function getPolicyChangeLogMessage(action: ReportAction, policy?: Policy): string | undefined {
    return SENTENCES.find(([names]) => names.includes(action.actionName))?.[1](action, policy);
}
