/*
 * Words what happened to a workspace's members and to the people who approve for it. The functions
 * for adding, removing, updating and leaving test the kind of entry themselves and return an empty
 * string for a wrong one. Only the approval rule goes through worded and so falls back to the
 * entry's own text. Emails and logins pass through formatPhoneNumber before they are shown, and
 * people known only by account ID are looked up in the stored personal details.
 */
import {Str} from '@commonkit/str';
import CONST from '@src/constants/CONST';
import {formatPhoneNumber} from '@src/libs/formats/LocalePhoneNumber';
import {translateLocal} from '@src/libs/formats/Localize';
import {defaultDisplayName} from '@src/libs/people/PersonalDetailsUtils';
import {getDetailsOfAccount} from '@src/libs/reports/ReportUtils/store';
import {getCleanedTagName} from '@src/libs/workspaces/PolicyUtils';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {getOriginalMessage, isActionOfType, isLeavePolicyAction} from '../types';
import {getChange, isText, worded} from './shared';

const {ADD_EMPLOYEE, DELETE_EMPLOYEE, UPDATE_EMPLOYEE} = CONST.REPORT.ACTIONS.TYPE.POLICY_CHANGE_LOG;

/**
 * Keeps undefined, numbers and booleans out of a sentence by turning them into an empty string.
 */
const asText = (value: unknown) => (isText(value) ? value : '');
const getRoleName = (role: unknown) => translateLocal('workspace.common.roleName', {role: asText(role)}).toLowerCase();

/**
 * getChange returns an empty object for an entry without a payload, so the email is then empty and
 * the role is looked up with empty text.
 */
function getMember(action: ReportAction) {
    const {email = '', role} = getChange(action);
    return {email: formatPhoneNumber(email), role: getRoleName(role)};
}

export function getPolicyChangeLogAddEmployeeMessage(action: ReportAction): string {
    return isActionOfType(action, ADD_EMPLOYEE) ? translateLocal('report.actions.type.addEmployee', getMember(action)) : '';
}

export function getPolicyChangeLogDeleteMemberMessage(action: ReportAction): string {
    return isActionOfType(action, DELETE_EMPLOYEE) ? translateLocal('report.actions.type.removeMember', getMember(action)) : '';
}

export function getPolicyChangeLogUpdateEmployee(action: ReportAction): string {
    if (!isActionOfType(action, UPDATE_EMPLOYEE)) {
        return '';
    }
    const {field = '', oldValue, newValue} = getChange(action);
    const {email} = getMember(action);
    // Any field that is not a key of CUSTOM_FIELD_KEYS, a missing one included, is told as a
    // change of role. Object.hasOwn keeps inherited names such as toString from counting as keys.
    if (!Object.hasOwn(CONST.CUSTOM_FIELD_KEYS, field)) {
        return translateLocal('report.actions.type.updateRole', {
            email,
            newRole: getRoleName(newValue),
            currentRole: getRoleName(oldValue),
        });
    }
    const sentence = field === CONST.CUSTOM_FIELD_KEYS.customField1 ? 'updatedCustomField1' : 'updatedCustomField2';
    // A custom field that had no value before gets an empty previousValue.
    return translateLocal(`report.actions.type.${sentence}`, {email, newValue: asText(newValue), previousValue: asText(oldValue)});
}

export function getPolicyChangeLogEmployeeLeftMessage(action: ReportAction, shouldUseFirstName = false): string {
    if (!isLeavePolicyAction(action)) {
        return '';
    }
    const actor = getDetailsOfAccount(action.actorAccountID);
    const shortName = shouldUseFirstName && Str.shortenNames(actor?.firstName, actor?.lastName);
    // The short name comes first, then the email in the payload, then the stored login. The ||
    // after the email matters: an empty email must also move on to the login, which ?? would not
    // do.
    const name = shortName ? `${shortName}:` : getChange(action).email || (actor?.login ?? '');
    return translateLocal('report.actions.type.leftWorkspace', {nameOrEmail: formatPhoneNumber(name)});
}

/**
 * Both emails are required, while the approvers' names are passed on even when undefined.
 */
export const getUpdatedApprovalRuleMessage = worded(({field, name, oldApproverEmail, oldApproverName, newApproverEmail, newApproverName}) =>
    field && name && oldApproverEmail && newApproverEmail
        ? translateLocal('workspaceActions.updateApprovalRule', {
              field,
              name: getCleanedTagName(name),
              oldApproverEmail: formatPhoneNumber(oldApproverEmail),
              oldApproverName,
              newApproverEmail: formatPhoneNumber(newApproverEmail),
              newApproverName,
          })
        : undefined,
);

export function getRemovedFromApprovalChainMessage(action: ReportAction<'REMOVEDFROMAPPROVALCHAIN'>): string {
    // Accounts without stored details drop out here, and the count below is taken afterwards:
    // three IDs of which one is unknown give two names and a count of 2. Somebody with details but
    // no display name stays in the count under a general label.
    const submittersNames = (getOriginalMessage(action)?.submittersAccountIDs ?? [])
        .flatMap((accountID) => getDetailsOfAccount(accountID) ?? [])
        .map(
            (details) => defaultDisplayName(details, formatPhoneNumber(details.login), false) || translateLocal('common.unknownSubmitter'),
        );
    return translateLocal('workspaceActions.removedFromApprovalWorkflow', {submittersNames, count: submittersNames.length});
}
