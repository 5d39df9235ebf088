import {isEqual, mapValues} from 'es-toolkit';
import {escapeText} from '@commonkit/escapeText';
import {Str} from '@commonkit/str';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {messageOf, plainText, refreshLastMessage} from '../../chats/chats';
import type {Call} from '../../Command';
import {fieldsAt, isFields, textOf, type Fields} from '../../store/records';
import {seatAgain} from '../workspaces/membership';
import {workspaceOf} from '../workspaces/workspace';
import {delegates} from './security';

const {ACCOUNT, NVP_PRIVATE_VACATION_DELEGATE, PERSONAL_DETAILS_LIST} = LODEXKEYS;
const {REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;

/** A copy in which every name and value that is the old login is the new one. */
function renamed(value: unknown, oldLogin: string, login: string): unknown {
    if (Array.isArray(value)) {
        return value.map((member) => renamed(member, oldLogin, login));
    }
    if (isFields(value)) {
        return Object.fromEntries(
            Object.entries(value).map(([name, member]) => [name === oldLogin ? login : name, renamed(member, oldLogin, login)]),
        );
    }
    return value === oldLogin ? login : value;
}

/** What a member's entry may lack: the own device has moved it by itself, maybe one in which these still stood. */
const OPTIONAL = {submitsTo: null, forwardsTo: null, approvalLimit: null, overLimitForwardsTo: null};

/** Of somebody who was in a workspace under two logins, the own entry counts, with the rights of an admin where either had them. */
function joined(own: Fields, other: Fields): Fields {
    const {ADMIN} = CONST.POLICY.ROLE;
    return {...OPTIONAL, ...mapValues(other, () => null), ...own, ...(other.role === ADMIN && {role: ADMIN})};
}

/** Messages name people by their logins, and lead to nobody by an old one. */
function renameMentions({service: {world}, change}: Call, oldLogin: string, login: string) {
    const [oldMention, mention] = [oldLogin, login].map((name) => `<mention-user>@${escapeText(name)}</mention-user>`) as [string, string];
    for (const [key, entries] of world.vault.entries('shared', REPORT_ACTIONS)) {
        const changes = Object.entries(fieldsAt(entries)).flatMap(([id, entry]) => {
            const message = messageOf(fieldsAt(entry));
            const html = textOf(message.html).replaceAll(oldMention, mention);
            const isComment = !!fieldsAt(entry, 'originalMessage').html;
            const renamedEntry = {message: [{...message, html, text: plainText(html)}], ...(isComment && {originalMessage: {html}})};
            return html === textOf(message.html) ? [] : [[id, renamedEntry] as const];
        });
        if (changes.length > 0) {
            change.merge(key, Object.fromEntries(changes));
            refreshLastMessage(world, change, key.slice(REPORT_ACTIONS.length));
        }
    }
}

/** The sender is known by another login from now on: as a member, approver and payer, in messages, and to those who have let them in. */
export function renameLogin(call: Call, oldLogin: string, login: string) {
    const {service, change, accountID} = call;
    const {accounts, world} = service;
    const people = world.shared(PERSONAL_DETAILS_LIST);
    // Who has no name is called by the login, without the domain that marks a phone number
    const isUnnamed = Str.removeSMSDomain(textOf(fieldsAt(people, `${accountID}`).displayName)) === Str.removeSMSDomain(oldLogin);
    const formerID = accounts.freeLogin(change, login);
    change.merge(PERSONAL_DETAILS_LIST, {[accountID]: {login, ...(isUnnamed && {displayName: Str.removeSMSDomain(login)})}});

    const policyIDs = [accountID, formerID].flatMap((id) => (id === undefined ? [] : world.homesOf(id, 'policy_')));
    for (const policyID of new Set(policyIDs)) {
        const key = `${LODEXKEYS.DARUZUZION.POLICY}${policyID}`;
        const policy = world.shared(key);
        const after = fieldsAt(renamed(policy, oldLogin, login));
        const changes = Object.fromEntries(Object.entries(after).filter(([name, value]) => !isEqual(value, policy[name])));
        const {[oldLogin]: own, [login]: other} = fieldsAt(policy, 'employeeList');
        const entry = own ? {[login]: joined(fieldsAt(renamed(own, oldLogin, login)), fieldsAt(other))} : {};
        change.merge(key, {
            // The own device has put the new login there too, and may not have heard yet that somebody else owns or pays by now
            owner: after.owner,
            achAccount: after.achAccount ?? null,
            ...changes,
            employeeList: {...fieldsAt(changes, 'employeeList'), ...entry, [oldLogin]: null},
        });
        if (other) {
            change.mergeOwn(accountID, key, {role: fieldsAt(world.shared(key), 'employeeList', login).role});
            if (formerID !== undefined) {
                seatAgain(workspaceOf(call, policyID), accountID);
            }
        }
    }

    for (const [ownList, theirList] of [
        ['delegates', 'delegators'],
        ['delegators', 'delegates'],
    ] as const) {
        for (const otherID of delegates(service, accountID, ownList).flatMap(({email}) => accounts.find(textOf(email)) ?? [])) {
            const entries = renamed(delegates(service, otherID, theirList), oldLogin, login);
            change.mergeOwn(otherID, ACCOUNT, {delegatedAccess: {[theirList]: entries}});
        }
    }

    accounts.renameDelegate(change, oldLogin, login);
    renameMentions(call, oldLogin, login);

    for (const otherID of Object.keys(people).map(Number)) {
        if (fieldsAt(world.vault.read(`${otherID}`, NVP_PRIVATE_VACATION_DELEGATE)).delegate === oldLogin) {
            change.mergeOwn(otherID, NVP_PRIVATE_VACATION_DELEGATE, {delegate: login});
        }
    }
}
