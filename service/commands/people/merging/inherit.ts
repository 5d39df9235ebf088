import {omit, uniq} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import {fieldsAt, isFields, textOf, type Fields} from '../../../store/records';

interface Person {
    accountID: number;
    login: string;
    displayName: string;
    avatar: string;
}

/** Who and what takes the place of whom and what, wherever a record names them. */
export interface Succession {
    former: Person;
    heir: Person;
    /** The IDs of chats and workspaces that go, each with the one that goes on for it. */
    ids: ReadonlyMap<string, string>;
}

/** Bank accounts, workspaces and domains have account IDs too. */
const PERSON = /^(?!.*(bank|workspace|linked|domain)).*accountIDs?$|^(managerID|holderID|payerID|signerIDs?|issuedBy|whisperedTo)$/i;
const BY_PERSON = new Set(['participants', 'privateNotes', 'users']);
const RIGHTS: unknown[] = [CONST.POLICY.ROLE.AUDITOR, CONST.POLICY.ROLE.ADMIN];
const SOUGHT = `(?<=\\b(${CONST.USER_VALUED_FILTER_KEYS.join('|')})(:|!=)\\S*)`;
const {HIDDEN} = CONST.REPORT.NOTIFICATION_PREFERENCE;

/** What somebody had in one place twice: their own entry, with the rights and marks that the other had. */
export function joined(own: unknown, other: unknown, field = ''): unknown {
    if (isFields(own) && isFields(other)) {
        return Object.fromEntries(Object.keys({...other, ...own}).map((name) => [name, joined(own[name], other[name], name)]));
    }
    if (field === 'role') {
        return RIGHTS.indexOf(other) > RIGHTS.indexOf(own) ? other : own;
    }
    if (field === 'note' && own && other) {
        return `${textOf(own)}\n\n${textOf(other)}`;
    }
    const isWeaker = other === true || (field === 'notificationPreference' && own === HIDDEN);
    return (isWeaker ? undefined : own) ?? other ?? own;
}

/** What led one of somebody's two memberships to the other leads on to where that one led, but never back to them. */
function joinRoutes(members: Fields, {former, heir}: Succession): Fields {
    const {[heir.login]: own, [former.login]: other} = members;
    if (!isFields(own) || !isFields(other)) {
        return members;
    }
    const isHeir = (login: string) => login === heir.login || login === former.login;
    const leadsBack = (login: string) => {
        const passed = new Set<string>();
        let next = login;
        while (next && !isHeir(next) && !passed.has(next)) {
            passed.add(next);
            next = textOf(fieldsAt(members, next).forwardsTo);
        }
        return isHeir(next);
    };
    const choose = (field: string, isClosed: (login: string) => boolean) =>
        [own[field], other[field]].map(textOf).find((login) => login && !isClosed(login));
    const routes = {
        submitsTo: choose('submitsTo', (login) => login === former.login),
        forwardsTo: choose('forwardsTo', leadsBack),
        overLimitForwardsTo: choose('overLimitForwardsTo', isHeir),
    };
    return {...members, [heir.login]: {...own, ...routes}, [former.login]: omit(other, Object.keys(routes))};
}

/** A list that named both names one person now, with what both had a share in. */
function joinMembers(members: unknown[]): unknown[] {
    const kept: unknown[] = [];
    for (const member of uniq(members)) {
        const {accountID, email, amount} = fieldsAt(member);
        const name = textOf(accountID) || textOf(email);
        const place = name ? kept.findIndex((other) => (textOf(fieldsAt(other).accountID) || textOf(fieldsAt(other).email)) === name) : -1;
        if (place < 0) {
            kept.push(member);
        } else if (typeof amount === 'number') {
            kept[place] = {...fieldsAt(kept[place]), amount: Number(fieldsAt(kept[place]).amount) + amount};
        }
    }
    return kept;
}

function inheritText(text: string, field: string, {former, heir, ids}: Succession): string {
    if (text === former.login) {
        return heir.login;
    }
    if (field === 'childOldestFourAccountIDs') {
        return uniq(text.split(',').map((id) => (id === `${former.accountID}` ? `${heir.accountID}` : id))).join(',');
    }
    // A search, and the name of one that was given none
    if (field === 'query' || field === 'name') {
        return text.replace(new RegExp(`${SOUGHT}\\b${former.accountID}\\b`, 'g'), `${heir.accountID}`);
    }
    return text.includes('<mention-user')
        ? text
              .replaceAll(`accountID="${former.accountID}"`, `accountID="${heir.accountID}"`)
              .replaceAll(`<mention-user>@${former.login}</mention-user>`, `<mention-user>@${heir.login}</mention-user>`)
        : (ids.get(text) ?? text);
}

/** A value, which stands under a name, with the heir in every place of the former account. What names neither is given back as it is. */
export function inherit(value: unknown, succession: Succession, field = ''): unknown {
    const {former, heir} = succession;
    if (typeof value === 'string') {
        return inheritText(value, field, succession);
    }
    if (Array.isArray(value)) {
        const members = value.map((member) => inherit(member, succession, field));
        return members.every((member, position) => member === value[position]) ? value : joinMembers(members);
    }
    if (!isFields(value)) {
        return value === former.accountID && PERSON.test(field) ? heir.accountID : value;
    }
    const fields = field === 'employeeList' ? joinRoutes(value, succession) : value;
    const result: Fields = {};
    let isSame = fields === value;
    for (const [name, part] of Object.entries(fields)) {
        const isFormer = name === former.login || (name === `${former.accountID}` && BY_PERSON.has(field));
        const key = isFormer ? (name === former.login ? heir.login : `${heir.accountID}`) : name;
        const inherited = inherit(part, succession, name);
        const [own, other] = isFormer ? [result[key], inherited] : [inherited, result[key]];
        result[key] = key in result ? joined(own, other) : inherited;
        isSame &&= !isFormer && inherited === part;
    }
    if (isSame) {
        return value;
    }
    // What somebody has said carries their name
    return value.actorAccountID === former.accountID && value.person
        ? {...result, person: [{type: 'TEXT', style: 'strong', text: heir.displayName}], avatar: heir.avatar}
        : result;
}
