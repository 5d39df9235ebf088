import {omit, pickBy} from 'es-toolkit';
import {foldText} from '@commonkit/foldText';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Report} from '@src/types/lodex/reports/Report';
import {fieldsAt, textOf, type Fields} from '../store/records';
import type {World} from '../store/World';
import {expensesOf, levelsOf, policyOf, tagListsIn, type Books} from './records';

const {POLICY_CATEGORIES, TRANSACTION} = LODEXKEYS.DARUZUZION;

const noteOf = (policyID: string | undefined) => `renamed_${policyID}`;

/** Each list has tags of its own, of which two may be called the same. */
export const tagsOf = (listName: string) => `tags_${listName}` as const;

type Named = 'category' | 'tagList' | 'taxCode' | ReturnType<typeof tagsOf>;

const renamesIn = (world: World, policyID: string | undefined, kind: Named) =>
    fieldsAt(world.vault.read('service', noteOf(policyID)), kind);

/** Keeps the former name of what expenses are coded with: somebody may still use it before they hear of the new one. */
export function noteRename({service: {world}, change}: Books, policyID: string, kind: Named, oldName: string, newName: string) {
    const noted = fieldsAt(world.vault.read('service', noteOf(policyID)));
    const tags = kind === 'tagList' && {[tagsOf(newName)]: fieldsAt(noted, tagsOf(oldName)), [tagsOf(oldName)]: undefined};
    change.note(noteOf(policyID), {...noted, ...tags, [kind]: {...fieldsAt(noted, kind), [oldName]: newName}});
}

/** What was there until now and goes has no other name, although something else may once have been called the same. */
export function forgetRenames({service: {world}, change}: Books, policyID: string, kind: Named, names: readonly string[]) {
    const noted = fieldsAt(world.vault.read('service', noteOf(policyID)));
    change.note(noteOf(policyID), {...noted, [kind]: omit(fieldsAt(noted, kind), names)});
}

/** What is there under a name is meant by it, whatever had that name before. */
export function presentName(world: World, policyID: string | undefined, kind: Named, entries: object, name = ''): string {
    const [renames, names] = [renamesIn(world, policyID, kind), [name]];
    for (const one of names) {
        if (Object.hasOwn(entries, one)) {
            return one;
        }
        const next = Object.hasOwn(renames, one) ? textOf(renames[one]) : '';
        names.push(...(next && !names.includes(next) ? [next] : []));
    }
    return name;
}

/**
 * Lets something new have names that others had before, and gives these with what the others are called since. From now on they mean what is
 * new, and a still older name leads past them.
 */
export function takeNames({service: {world}, change}: Books, policyID: string, kind: Named, entries: object, taken: Fields) {
    const noted = fieldsAt(world.vault.read('service', noteOf(policyID)));
    const renames = fieldsAt(noted, kind);
    const names = Object.keys(pickBy(taken, (entry, name) => !!entry && !Object.hasOwn(entries, name)));
    if (names.length === 0 || Object.keys(renames).length === 0) {
        return new Map<string, string>();
    }
    const former = Object.keys(renames)
        .map((name) => [name, presentName(world, policyID, kind, entries, name)] as const)
        .filter(([name, present]) => name !== present);
    change.note(noteOf(policyID), {...noted, [kind]: omit({...renames, ...Object.fromEntries(former)}, names)});
    const folded = new Set(names.map(foldText));
    return new Map(former.filter(([name]) => folded.has(foldText(name))));
}

/** The present names of whatever was called otherwise and is meant, unless something that is there is. */
export const findRenamed = (world: World, policyID: string | undefined, kind: Named, entries: object, isMeant: (name: string) => boolean) =>
    Object.keys(entries).some(isMeant)
        ? []
        : Object.keys(renamesIn(world, policyID, kind))
              .filter(isMeant)
              .map((name) => presentName(world, policyID, kind, entries, name));

export const presentCategory = (world: World, policyID: string | undefined, category?: string) =>
    presentName(world, policyID, 'category', world.shared(`${POLICY_CATEGORIES}${policyID}`), category);

/** A tag with the present name of each level. */
export function presentTag(world: World, policyID: string | undefined, tag = ''): string {
    const lists = tagListsIn(world, policyID);
    return levelsOf(tag)
        .map((name, level) => {
            const list = lists[level];
            return list ? presentName(world, policyID, tagsOf(list.name), list.tags, name) : name;
        })
        .join(':');
}

/** Gives the expenses of a report the present names of what they are coded with. */
export function followRenames({service: {world}, change}: Books, {reportID, policyID}: Report) {
    if (!world.vault.read('service', noteOf(policyID))) {
        return;
    }
    const taxes = policyOf(world, policyID)?.taxRates?.taxes ?? {};
    for (const {transactionID, category, tag, taxCode} of expensesOf(world, reportID)) {
        const before = {category, tag, taxCode};
        const codes = {
            category: presentCategory(world, policyID, category),
            tag: presentTag(world, policyID, tag),
            taxCode: presentName(world, policyID, 'taxCode', taxes, taxCode),
        };
        const changed = pickBy(codes, (name, field) => name !== (before[field] ?? ''));
        if (Object.keys(changed).length > 0) {
            change.merge(`${TRANSACTION}${transactionID}`, changed);
        }
    }
}
