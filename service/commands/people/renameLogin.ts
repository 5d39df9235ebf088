import {escapeRegExp, isEqual, mapValues} from 'es-toolkit';
import {escapeText, unescapeText} from '@commonkit/escapeText';
import {Str} from '@commonkit/str';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {restateReportsOf} from '../../books';
import type {Call} from '../../Command';
import {changeBetween, fieldsAt, isFields, textOf, type Fields} from '../../store/records';
import type {Scope} from '../../store/Vault';
import {seatAgain} from '../workspaces/membership';
import {workspaceOf} from '../workspaces/workspace';
import {delegates} from './security';

const {ACCOUNT, NVP_PRIVATE_VACATION_DELEGATE, NVP_RECENT_ATTENDEES, PERSONAL_DETAILS_LIST} = LODEXKEYS;
const {REPORT, REPORT_ACTIONS, TRANSACTION} = LODEXKEYS.DARUZUZION;

/** Gives what copies a record with the new login in place of the old one: as a name, as a value, and in mentions. */
function renaming(oldLogin: string, login: string) {
    // The address of somebody else may begin like this one
    const mentionOf = (name: string) => new RegExp(`@${escapeRegExp(name)}(?![\\w-]|\\.\\w)`, 'gi');
    const [inHTML, inText] = [mentionOf(escapeText(oldLogin)), mentionOf(oldLogin)];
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
        if (typeof value !== 'string') {
            return value;
        }
        return value.includes('<mention-user')
            ? value.replace(inHTML, () => `@${escapeText(login)}`)
            : value.replace(inText, () => `@${login}`);
    };
}

/** What a member's entry may lack: the own device has moved it by itself, maybe one in which these still stood. */
const OPTIONAL = {submitsTo: null, forwardsTo: null, approvalLimit: null, overLimitForwardsTo: null};

/** Of somebody who was in a workspace under two logins, the own entry counts, with the rights of an admin where either had them. */
function joined(own: Fields, other: Fields): Fields {
    const {ADMIN} = CONST.POLICY.ROLE;
    return {...OPTIONAL, ...mapValues(other, () => null), ...own, ...(other.role === ADMIN && {role: ADMIN})};
}

/** What people keep for themselves that names others by their logins. */
const OWN_RECORDS = [TRANSACTION, NVP_PRIVATE_VACATION_DELEGATE, NVP_RECENT_ATTENDEES];

/** Chats and expenses name people by their logins too: in mentions, as attendees, and as whoever a report was submitted to. */
function renameInRecords({service: {world}, change}: Call, oldLogin: string, renamed: (record: unknown) => unknown) {
    const entriesNaming = (scope: Scope, families: string[]) =>
        families
            .flatMap((family) => world.vault.entries(scope, family))
            .filter(([, record]) => unescapeText(JSON.stringify(record)).toLowerCase().includes(oldLogin));
    for (const [key, record] of entriesNaming('shared', [REPORT, REPORT_ACTIONS, TRANSACTION])) {
        change.merge(key, changeBetween(fieldsAt(record), fieldsAt(renamed(record))));
    }
    for (const otherID of Object.keys(world.shared(PERSONAL_DETAILS_LIST)).map(Number)) {
        for (const [key, record] of entriesNaming(`${otherID}`, OWN_RECORDS)) {
            change.setOwn(otherID, key, renamed(record));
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
    renameInRecords(call, oldLogin, renamed);
    restateReportsOf(call, accountID);
}
