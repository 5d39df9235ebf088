import CONST from '@src/constants/CONST';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import {refuse} from '../../access';
import {isKnownCurrency} from '../../books';
import {textOf} from '../../store/records';
import type {StoredPolicy} from './workspace';

/** Checks of what a command carries. Each gives the value, or refuses the command. */

const LONGEST_NAME = 256;

export const forAll = <Value>(keys: Iterable<string | number>, value: Value): Record<string, Value> =>
    Object.fromEntries([...keys].map((key) => [key, value]));

/** An entry of a map whose keys people have typed, so that "constructor" is a name like any other. */
export const entryOf = <Entry>(entries: Record<string, Entry> | undefined, key: string): Entry | undefined =>
    entries && Object.hasOwn(entries, key) ? entries[key] : undefined;

/**
 * What a client has changed and somebody else has removed stands with its error in the client's list until that is dismissed. Nobody can
 * choose it any more.
 */
export const goneEntries = (
    entries: Record<string, unknown> | undefined,
    names: string[],
): Record<string, {name: string; enabled: boolean; pendingAction: string}> =>
    Object.fromEntries(names.filter((name) => !entryOf(entries, name)).map((name) => [name, {name, enabled: false, pendingAction: 'add'}]));

/** How entries stand, with null for each that has gone. One that a client has made too is not new, and stays when its error goes. */
export function standingEntries(entries: Record<string, object> | undefined, names: readonly string[]): Record<string, object | null> {
    const standing = names.map((name) => [name, entryOf(entries, name)] as const);
    return Object.fromEntries(standing.map(([name, entry]) => [name, entry ? {...entry, pendingAction: null} : null]));
}

/** For a client whose new name of an entry is refused: the name may be taken, and the entry may have gone. */
export const entriesAfterRename = (entries: Record<string, object> | undefined, oldName: string, newName: string) => ({
    ...standingEntries(entries, [newName]),
    ...goneEntries(entries, [oldName]),
});

/**
 * Gives an entry another key, in a map that `merge` changes. It comes whole: the client that asked shows a copy under the new key, which may
 * hold what others have removed since.
 */
export function moveEntry(merge: (entries: Record<string, object | null>) => void, oldKey: string, newKey: string, entry: object) {
    merge({[oldKey]: null, [newKey]: null});
    merge({[newKey]: entry});
}

export function flag(value: unknown): boolean {
    return value === true || value === 'true' || (value !== false && value !== 'false' && refuse('Neither true nor false'));
}

export function wholeNumber(value: unknown, most = Number.MAX_SAFE_INTEGER): number {
    const number = Number(textOf(value) || Number.NaN);
    return Number.isInteger(number) && number >= 0 && number <= most ? number : refuse('Not a number that fits here');
}

export function fraction(value: unknown): number {
    const number = Number(textOf(value) || Number.NaN);
    return number >= 0 && number <= 1 ? number : refuse('Not a fraction');
}

export function oneOf<Option>(value: unknown, options: Readonly<Record<string, Option>>): Option {
    return Object.values(options).find((option) => option === value) ?? refuse('Not one of the choices');
}

export function nameOf(value: unknown, longest = LONGEST_NAME): string {
    const name = textOf(value).trim();
    return name && name !== '__proto__' && Array.from(name).length <= longest ? name : refuse('Not a name');
}

export function freeName(entries: Record<string, unknown> | undefined, value: unknown, getCorrections?: () => LodexUpdate[]): string {
    const name = nameOf(value);
    return entryOf(entries, name) ? refuse('The name is taken', getCorrections) : name;
}

export const currencyOf = (value: string): string => (isKnownCurrency(value) ? value : refuse('No such currency'));

export function memberLogin(policy: StoredPolicy, value: unknown): string {
    return entryOf(policy.employeeList, textOf(value)) ? textOf(value) : refuse('Not a member of the workspace');
}

export function adminLogin(policy: StoredPolicy, value: unknown): string {
    return entryOf(policy.employeeList, textOf(value))?.role === CONST.POLICY.ROLE.ADMIN
        ? textOf(value)
        : refuse('Not an admin of the workspace');
}
