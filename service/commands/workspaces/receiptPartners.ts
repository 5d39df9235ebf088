/*
 * Connects a workspace to its ride service on a trial page, changes the settings of that
 * connection, and disconnects it again. Everything is kept under `receiptPartners` in the policy.
 * The page sets `enabled`, which each setting made by `changeUber` requires, so connecting has to
 * come first.
 */
import {TRIAL_PAGES, WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import {refuse} from '../../access';
import {trialPage} from '../../answers';
import type {Fields} from '../../store/records';
import {flag, forAll, memberLogin, oneOf} from './values';
import {forAdmins, pagesForAdmins, type Workspace, type WorkspaceWork} from './workspace';

const {NAME, NAME_USER_FRIENDLY, UBER_EMPLOYEE_STATUS} = CONST.POLICY.RECEIPT_PARTNERS;

/** The work of a command that changes the ride service's settings, once the workspace is connected to it. */
const changeUber =
    <Name extends string>(fieldsOf: (workspace: Workspace<Name>) => Fields): WorkspaceWork<Name> =>
    (workspace) =>
        workspace.update({
            receiptPartners: {uber: workspace.policy.receiptPartners?.uber?.enabled ? fieldsOf(workspace) : refuse('Not connected')},
        });

/**
 * Logins for the central bill and for invitations go through `memberLogin` with the policy.
 */
export const receiptPartnerHandlers = forAdmins({
    [WRITE_COMMANDS.TOGGLE_WORKSPACE_UBER_AUTO_INVITE]: changeUber(({text}) => ({autoInvite: flag(text('enabled'))})),
    [WRITE_COMMANDS.TOGGLE_WORKSPACE_UBER_AUTO_REMOVE]: changeUber(({text}) => ({autoRemove: flag(text('enabled'))})),
    [WRITE_COMMANDS.SET_WORKSPACE_UBER_CENTRAL_BILL]: changeUber(({policy, text}) => ({
        centralBillingAccountEmail: memberLogin(policy, text('email')),
    })),
    [WRITE_COMMANDS.INVITE_WORKSPACE_EMPLOYEES_TO_UBER]: changeUber(({policy, list}) => ({
        employees: forAll(
            list('emailList').map((login) => memberLogin(policy, login)),
            {status: UBER_EMPLOYEE_STATUS.INVITED},
        ),
    })),
    [WRITE_COMMANDS.DISCONNECT_WORKSPACE_RECEIPT_PARTNER]: ({text, update, log}) => {
        const partner = oneOf(text('partnerName'), NAME);
        // Null takes the partner's whole entry, and `enabled` with it, so later settings are
        // refused until somebody connects again.
        update({receiptPartners: {[partner]: null}});
        log('UPDATE_FIELD', `disconnected ${NAME_USER_FRIENDLY[partner]}`);
    },
});

export const receiptPartnerPages = pagesForAdmins({
    [TRIAL_PAGES.RECEIPT_PARTNER]: (workspace) => {
        const {service, accountID, policy, text, update, log} = workspace;
        const title = NAME_USER_FRIENDLY.uber;
        // Opening the page without a choice only shows the question. Its button sends the choice
        // that gets past this check.
        if (text('choice') !== 'connect') {
            return trialPage(workspace, {
                title,
                text: `Connect ${policy.name}? This page stands in for the partner: no real account is linked, and no receipts arrive.`,
                buttons: [{label: 'Connect', choice: 'connect'}],
            });
        }
        // Whoever connects is linked at once, without an invitation. The key is their login, as it
        // is for invited employees.
        const employees = {[service.accounts.loginOf(accountID)]: {status: UBER_EMPLOYEE_STATUS.LINKED}};
        // The null clears an error that an earlier connection may have left.
        update({receiptPartners: {enabled: true, uber: {enabled: true, error: null, organizationName: policy.name, employees}}});
        log('UPDATE_FIELD', `connected ${title}`);
        return trialPage(workspace, {title, text: 'Connected. You can close this page and return to Tallivo.'});
    },
});
