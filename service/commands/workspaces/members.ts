/*
 * Changes who belongs to a workspace and in what role: by invitation, by sheet, by removal, by
 * leaving, and by taking over ownership. Logins from the client are first resolved to accounts,
 * with new ones created for strangers, and the membership functions then do the adding, the role
 * changes and the dropping. Handlers for admins sit inside wrappers that stand before them, so the
 * functions here mostly deal with data that has become outdated since the client sent it.
 */
import {Str} from '@commonkit/str';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {adminOf, allow, memberOf, refuse} from '../../access';
import {settleWorkspace} from '../../books';
import {addAction, comment} from '../../chats/chats';
import type {Call, Handlers} from '../../Command';
import {fieldsAt, listOf, mergeUpdate, textOf} from '../../store/records';
import {addMembers, changeRoles, dropMembers, type ChatIDs} from './membership';
import {csvFile} from './sheets';
import {entryOf, forAll, memberLogin, oneOf} from './values';
import {setRoutes} from './workflows';
import {
    checkFullAccess,
    forAdmins,
    logAll,
    withFullAccess,
    withMembers,
    namedWorkspace,
    reportsOf,
    type LogLine,
    type Workspace,
} from './workspace';

const {ROLE, APPROVAL_MODE} = CONST.POLICY;

/**
 * The pattern is applied to the normalized form, so what counts is the result and not what was
 * typed. It wants a single @ without spaces or commas around it, and a dot after it with something
 * on either side.
 */
function addressOf({service}: Call, login: unknown): string {
    const address = service.accounts.normalize(textOf(login));
    return /^[^\s@,]+@[^\s@,]+\.[^\s@,]+$/.test(address) ? address : refuse('Not an address');
}

/** The account of an address or a phone number; somebody unknown gets one. */
export function accountFor(call: Call, login: unknown): number {
    const {accounts} = call.service;
    return accounts.find(addressOf(call, login)) ?? accounts.create(call.change, addressOf(call, login));
}

/** Says the command's welcome note in the chats of new members. */
export function welcome({service: {world}, change, accountID, text}: Call<'welcomeNote'>, chatIDs: Iterable<string>) {
    for (const reportID of text('welcomeNote') ? chatIDs : []) {
        addAction(world, change, reportID, comment(world, accountID, text('welcomeNote')));
    }
}

function invite(
    workspace: Workspace<'announceChatReportID' | 'announceCreatedReportActionID' | 'employees' | 'reportCreationData' | 'welcomeNote'>,
) {
    const {json, text} = workspace;
    const chatOf = (login: unknown): ChatIDs => {
        const {reportID, reportActionID} = fieldsAt(json('reportCreationData'), textOf(login));
        return {reportID: textOf(reportID), reportActionID: textOf(reportActionID)};
    };
    // An invitation without a role is one for a plain user. Accounts are resolved here, before
    // anybody is added.
    const people = listOf(json('employees')).map(({email, role = ROLE.USER}) => ({
        accountID: accountFor(workspace, email),
        role: oneOf(role, ROLE),
        chat: chatOf(email),
    }));
    // One person with a higher role is enough to require full access for the whole invitation, and
    // the check comes before addMembers. Inviting plain users doesn't need it.
    if (people.some(({role}) => role !== ROLE.USER)) {
        checkFullAccess(workspace);
    }
    const announceRoom = {reportID: text('announceChatReportID'), reportActionID: text('announceCreatedReportActionID')};
    welcome(workspace, addMembers(workspace, people, announceRoom).values());
    // Pairs the address that was typed with the main login of its account and keeps the pairs that
    // differ. They are noted only in the inviter's own record.
    const secondary = listOf(json('employees'))
        .map(({email}) => [addressOf(workspace, email), workspace.service.accounts.loginOf(accountFor(workspace, email))] as const)
        .filter(([typedLogin, login]) => typedLogin !== login);
    if (secondary.length > 0) {
        workspace.change.mergeOwn(workspace.accountID, `${LODEXKEYS.DARUZUZION.POLICY}${workspace.policyID}`, {
            primaryLoginsInvited: Object.fromEntries(secondary),
        });
    }
    // A client shows people under the address that was typed, which may be a second one of theirs, and in the role that was chosen, though
    // somebody else may have invited them in another meanwhile
    const typed = listOf(json('employees')).map(({email}) => textOf(email));
    const {employeeList} = workspace.policy;
    // The list is read again after addMembers, so it includes the new people. A typed login that
    // still has no entry is written as null.
    workspace.update({employeeList: Object.fromEntries(typed.map((login) => [login, entryOf(employeeList, login) ?? null]))});
}

/** Adds the people of a sheet and the approvers it names, and brings those who are members up to date. An empty cell changes nothing. */
function importMembers(workspace: Workspace<'employees' | 'keepsRoles'>) {
    const {service, policy, json, text} = workspace;
    // Members and approvers are gathered into one set, so an address that stands in ten rows gets
    // one account. Creating all the missing ones together also means that accountFor finds them
    // below and makes none singly.
    const cells = listOf(json('employees')).flatMap(({email, submitsTo, forwardsTo}) => [email, submitsTo, forwardsTo]);
    const addresses = new Set(cells.filter((cell) => textOf(cell).trim()).map((cell) => addressOf(workspace, cell)));
    service.accounts.createAll(
        workspace.change,
        [...addresses].filter((address) => !service.accounts.find(address)),
    );
    // A blank cell gives undefined, which the steps below read as no change.
    const loginFor = (cell: unknown) => (textOf(cell).trim() ? service.accounts.loginOf(accountFor(workspace, cell)) : undefined);
    const rows = listOf(json('employees')).map(({email: cell, role, submitsTo, forwardsTo}) => {
        // A row has to name its member, or the whole import is refused; the approver cells may
        // stay blank.
        const email = loginFor(cell) ?? refuse('A row has no address');
        // A client takes somebody for new whom it knows by another address, or whom another admin has brought in meanwhile
        const keepsRole = text('keepsRoles') === 'true' && !!entryOf(policy.employeeList, email);
        // The role is undefined if the cell was empty or if keepsRoles protects somebody who is
        // already a member, and such a row never reaches the map of roles.
        return {
            email,
            role: role && !keepsRole ? oneOf(role, ROLE) : undefined,
            submitsTo: loginFor(submitsTo),
            forwardsTo: loginFor(forwardsTo),
        };
    });
    // Rows of the owner are left out, so a sheet can't change the owner's role. If a login has
    // roles in two rows, the later one counts, as a Map keeps the last value of a key.
    const roles = new Map(rows.flatMap(({email, role}) => (role && email !== policy.owner ? [[email, role] as const] : [])));
    const logins = new Set(
        rows.flatMap(({email, submitsTo, forwardsTo}) => [email, submitsTo, forwardsTo].filter((login) => login !== undefined)),
    );
    // People named only as approvers are added as well, as plain users unless a row of their own
    // gives a role. Afterwards changeRoles applies the same map, which covers those who were
    // members before.
    addMembers(
        workspace,
        [...logins].map((login) => ({accountID: accountFor(workspace, login), role: roles.get(login) ?? ROLE.USER})),
    );
    changeRoles(workspace, roles);
    // A row counts as a route if it names at least one approver, and a sheet without any leaves
    // the approval settings alone.
    const routes = rows.filter(({submitsTo, forwardsTo}) => submitsTo ?? forwardsTo);
    if (routes.length > 0) {
        setRoutes(workspace, routes);
        // Approvals that are switched off stay off
        workspace.update(policy.approvalMode === APPROVAL_MODE.OPTIONAL ? {approvalMode: policy.approvalMode} : {});
    }
}

function updateRoles(workspace: Workspace<'employees'>) {
    const {policy, policyID, json} = workspace;
    const roles = new Map(listOf(json('employees')).map(({email, role}) => [textOf(email), oneOf(role, ROLE)]));
    // One login that is no longer a member refuses the whole command, so the roles of the others
    // don't change either.
    const gone = [...roles.keys()].filter((login) => !entryOf(policy.employeeList, login));
    if (gone.length > 0) {
        // Who has left meanwhile stands with the error in the client's list until that is dismissed.
        const employeeList = forAll(gone, {pendingAction: 'add'});
        refuse('Not a member of the workspace', () => [mergeUpdate(`${LODEXKEYS.DARUZUZION.POLICY}${policyID}`, {employeeList})]);
    }
    changeRoles(workspace, roles);
}

function remove(workspace: Workspace<'emailList'>) {
    const {employeeList} = workspace.policy;
    // Whoever has gone already is skipped without an error, so removing somebody twice does no
    // harm.
    const logins = workspace.list('emailList').filter((login) => entryOf(employeeList, login));
    // The lines are made before dropMembers runs, while each person's role can still be read from
    // the list.
    const lines = logins.map((email): LogLine => ['DELETE_EMPLOYEE', `removed ${email}`, {email, role: employeeList?.[email]?.role}]);
    logAll(workspace, lines, ['UPDATE_FIELD', `removed ${lines.length} members`]);
    dropMembers(workspace, logins);
}

function leave(call: Call<'policyID'>) {
    const workspace = namedWorkspace(call);
    const email = call.service.accounts.loginOf(call.accountID);
    workspace.log('LEAVE_POLICY', `${email} left the workspace`, {email});
    dropMembers(workspace, [email]);
    settleWorkspace(call, workspace.policyID);
    // A client that was away has closed also the room of invoices that its user has come to pay since
    const {world} = call.service;
    // Of the chats that belong to no parent, only those the person can still see after leaving are
    // sent. An old name that is missing goes out as null, so that it is stated and not left out.
    for (const {reportID, type, parentReportID, stateNum, statusNum, oldPolicyName = null} of reportsOf(workspace)) {
        if (type === CONST.REPORT.TYPE.CHAT && !parentReportID && world.canSee(call.accountID, `report_${reportID}`)) {
            call.change.tell(call.accountID, `${LODEXKEYS.DARUZUZION.REPORT}${reportID}`, {stateNum, statusNum, oldPolicyName});
        }
    }
}

function setCustomFields({policy, json, update, log}: Workspace<'employees'>) {
    for (const sent of listOf(json('employees'))) {
        const email = memberLogin(policy, sent.email);
        // The test is whether the key was sent, not whether it has a value: a field sent blank is
        // written, and one that wasn't sent stays as it is.
        for (const field of Object.values(CONST.CUSTOM_FIELD_KEYS).filter((key) => key in sent)) {
            const newValue = textOf(sent[field]);
            update({employeeList: {[email]: {[field]: newValue}}});
            log('UPDATE_EMPLOYEE', `changed a custom field of ${email}`, {
                email,
                field,
                oldValue: policy.employeeList?.[email]?.[field],
                newValue,
            });
        }
    }
}

export function takeOver({service, accountID, policy, update, log}: Workspace) {
    // For the present owner this does nothing and logs nothing, so repeating the command is
    // harmless.
    if (accountID !== policy.ownerAccountID) {
        update({owner: service.accounts.loginOf(accountID), ownerAccountID: accountID});
        // Without an account no page chooses a payer, and a payer can't leave
        if (policy.achAccount?.reimburser && !policy.achAccount.bankAccountID) {
            const reimburser = service.accounts.loginOf(accountID);
            // The payer is named in two places, and both move to the new owner together. This
            // happens only if there was a payer and no bank account is connected.
            update({reimburser, achAccount: {reimburser}});
        }
        log('UPDATE_OWNERSHIP', `took over ownership of this workspace from ${policy.owner}`);
    }
}

/**
 * Importing, changing roles and taking over need full access outright, while invite asks for it
 * only when a higher role is involved. Leaving takes no more than membership and so stands outside
 * the group for admins. In the export, logins made from phone numbers appear without their SMS
 * domain.
 */
export const memberHandlers: Handlers = {
    ...forAdmins({
        [WRITE_COMMANDS.ADD_MEMBERS_TO_WORKSPACE]: invite,
        [WRITE_COMMANDS.IMPORT_MEMBERS_SPREADSHEET]: withFullAccess(importMembers),
        [WRITE_COMMANDS.DELETE_MEMBERS_FROM_WORKSPACE]: withMembers(remove),
        [WRITE_COMMANDS.UPDATE_WORKSPACE_MEMBERS_ROLE]: withFullAccess(withMembers(updateRoles)),
        [WRITE_COMMANDS.UPDATE_POLICY_MEMBERS_CUSTOM_FIELDS]: withMembers(setCustomFields),
        [WRITE_COMMANDS.REQUEST_WORKSPACE_OWNER_CHANGE]: withFullAccess(takeOver),
    }),
    [WRITE_COMMANDS.EXPORT_MEMBERS_CSV]: allow(adminOf(), (call) =>
        csvFile(call, 'Members.csv', [
            ['Email', 'Role', 'Submits to', 'Forwards to'],
            ...Object.entries(namedWorkspace(call).policy.employeeList ?? {}).map(([email, {role, submitsTo = '', forwardsTo = ''}]) => [
                Str.removeSMSDomain(email),
                role,
                Str.removeSMSDomain(submitsTo),
                Str.removeSMSDomain(forwardsTo),
            ]),
        ]),
    ),
    [WRITE_COMMANDS.LEAVE_POLICY]: allow(memberOf(), leave),
};
