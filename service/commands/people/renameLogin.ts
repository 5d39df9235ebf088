import {escapeRegExp, isEqual, mapValues} from 'es-toolkit';
import {escapeText} from '@commonkit/escapeText';
import {Str} from '@commonkit/str';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Call} from '../../Command';
import {changeBetween, fieldsAt, isFields, textOf, type Fields} from '../../store/records';
import {seatAgain} from '../workspaces/membership';
import {workspaceOf} from '../workspaces/workspace';
import {delegates} from './security';

const {ACCOUNT, NVP_PRIVATE_VACATION_DELEGATE, PERSONAL_DETAILS_LIST} = LODEXKEYS;
const {REPORT, REPORT_ACTIONS, TRANSACTION} = LODEXKEYS.DARUZUZION;

/** Gives what copies a record with the new login in place of the old one: as a name, as a value, and in mentions. */
function renaming(oldLogin: string, login: string) {
    // The address of somebody else may begin like this one
    const mention = new RegExp(`@${escapeRegExp(escapeText(oldLogin))}(?![\\w-]|\\.\\w)`, 'gi');
    return function renamed(value: unknown): unknown {
        if (Array.isArray(value)) {
            return value.map(renamed);
        }
        if (isFields(value)) {
            return Object.fromEntries(Object.entries(value).map(([name, member]) => [name === oldLogin ? login : name, renamed(member)]));
        }
        if (value === oldLogin) {
            return login;
        }
        return typeof value === 'string' ? value.replace(mention, () => `@${login}`) : value;
    };
}

/** What a member's entry may lack: the own device has moved it by itself, maybe one in which these still stood. */
const OPTIONAL = {submitsTo: null, forwardsTo: null, approvalLimit: null, overLimitForwardsTo: null};

/** Of somebody who was in a workspace under two logins, the own entry counts, with the rights of an admin where either had them. */
function joined(own: Fields, other: Fields): Fields {
    const {ADMIN} = CONST.POLICY.ROLE;
    return {...OPTIONAL, ...mapValues(other, () => null), ...own, ...(other.role === ADMIN && {role: ADMIN})};
}

/** Chats and expenses name people by their logins too: in mentions, as attendees, and as whoever a report was submitted to. */
function renameInChats({service: {world}, change}: Call, oldLogin: string, renamed: (record: unknown) => unknown) {
    for (const [key, record] of [REPORT, REPORT_ACTIONS, TRANSACTION].flatMap((family) => world.vault.entries('shared', family))) {
        if (JSON.stringify(record).toLowerCase().includes(escapeText(oldLogin))) {
            change.merge(key, changeBetween(fieldsAt(record), fieldsAt(renamed(record))));
        }
    }
}

/** The sender is known by another login from now on: as a member, approver and payer, in chats, and to those who have let them in. */
export function renameLogin(call: Call, oldLogin: string, login: string) {
    const {service, change, accountID} = call;
    const {accounts, world} = service;
    const renamed = renaming(oldLogin, login);
    const people = world.shared(PERSONAL_DETAILS_LIST);
    // Who has no name is called by the login, without the domain that marks a phone number
    const isUnnamed = Str.removeSMSDomain(textOf(fieldsAt(people, `${accountID}`).displayName)) === Str.removeSMSDomain(oldLogin);
    const formerID = accounts.freeLogin(change, login);
    change.merge(PERSONAL_DETAILS_LIST, {[accountID]: {login, ...(isUnnamed && {displayName: Str.removeSMSDomain(login)})}});

    const policyIDs = [accountID, formerID].flatMap((id) => (id === undefined ? [] : world.homesOf(id, 'policy_')));
    for (const policyID of new Set(policyIDs)) {
        const key = `${LODEXKEYS.DARUZUZION.POLICY}${policyID}`;
        const policy = world.shared(key);
        const after = fieldsAt(renamed(policy));
        const changes = Object.fromEntries(Object.entries(after).filter(([name, value]) => !isEqual(value, policy[name])));
        const {[oldLogin]: own, [login]: other} = fieldsAt(policy, 'employeeList');
        const entry = own ? {[login]: joined(fieldsAt(renamed(own)), fieldsAt(other))} : {};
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
            const entries = renamed(delegates(service, otherID, theirList));
            change.mergeOwn(otherID, ACCOUNT, {delegatedAccess: {[theirList]: entries}});
        }
    }

    accounts.renameDelegate(change, oldLogin, login);
    renameInChats(call, oldLogin, renamed);

    for (const otherID of Object.keys(people).map(Number)) {
        if (fieldsAt(world.vault.read(`${otherID}`, NVP_PRIVATE_VACATION_DELEGATE)).delegate === oldLogin) {
            change.mergeOwn(otherID, NVP_PRIVATE_VACATION_DELEGATE, {delegate: login});
        }
    }
}
