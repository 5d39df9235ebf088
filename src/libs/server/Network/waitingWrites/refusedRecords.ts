import {groupBy, omit, pickBy} from 'es-toolkit';
import Lodex from '@lodex';
import type {LodexKey} from '@lodex';
import {EDIT_MARK, mergeChanges, REPLACE_MARK} from '@lodex/merge';
import {isEmptyObject, isRecord} from '@lodex/values';
import {isDraft, isOfAccount} from '@src/constants/keyFacts';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {Report} from '@src/types/lodex/reports/Report';
import {hasError, isErrorMark, isHollow, isMark, isNeverMade, isRefusedText, own} from './marks';
import {toUpdate} from './prepareLists';
import {spreadByKey} from './spreadByKey';

type Fields = Record<string, unknown>;

const {POLICY, POLICY_CATEGORIES, POLICY_TAGS, REPORT, REPORT_ACTIONS, SNAPSHOT, TRANSACTION} = LODEXKEYS.DARUZUZION;

const LISTS = [POLICY, POLICY_CATEGORIES, POLICY_TAGS];

/** Whether the service has refused to create a record, or one inside it. */
export function isRefused(value: unknown): boolean {
    if (!isRecord(value)) {
        return false;
    }
    return isNeverMade(value) || Object.entries(value).some(([name, inner]) => !isMark(name) && isRefused(inner));
}

/** Whether a report is there only for an entry that the service has refused: the thread of an expense, or the report that it began. */
export const isMadeForRefused = ({parentReportID, parentReportActionID = ''}: Report) =>
    isRefused(Lodex.getStored(`${REPORT_ACTIONS}${parentReportID}`)?.[parentReportActionID]);

/** The parts of a record that the service has refused to create. */
function pickRefused(value: unknown): unknown {
    if (!isRecord(value) || isNeverMade(value)) {
        return value;
    }
    const parts = Object.entries(value).filter(([name, inner]) => !isMark(name) && isRefused(inner));
    return Object.fromEntries(parts.map(([name, inner]) => [name, pickRefused(inner)]));
}

/** What the news leave to do for refused entries that they name: to bring back those that they take away, and to forget those that they make. */
function followEntries(known: unknown, news: readonly unknown[]): unknown {
    if (isNeverMade(known)) {
        const made = mergeChanges(news).result;
        const entry = isRecord(made) ? {...made, [REPLACE_MARK]: true} : known;
        return hasError(known) ? entry : undefined;
    }
    if (!isRecord(known) || !news.every(isRecord)) {
        return undefined;
    }
    const names = new Set(news.flatMap((change) => Object.keys(change)));
    const changes = [...names].flatMap((name) => {
        const told = news.map((change) => own(change, name)).filter((change) => change !== undefined);
        const change = followEntries(own(known, name), told);
        return change === undefined ? [] : [[name, change]];
    });
    return changes.length > 0 ? Object.fromEntries(changes) : undefined;
}

/** Reads stored records as these changes leave them. */
function readAfter(updates: readonly LodexUpdate[]): (key: string) => unknown {
    const changes = groupBy(spreadByKey(updates), ({key}) => key);
    return (key) => {
        const stored = Lodex.getStored(key as LodexKey);
        const values = changes[key]?.map(({value}) => value);
        return values ? mergeChanges(values, stored).result : stored;
    };
}

/**
 * A category, tag, rate or member that somebody else has removed stands here with the error of what was to change in it. A client that was
 * offline hears of the removal after the refusal: the entry stays all the same, until its error is put away or somebody makes it again.
 * `settled` is what an accepted write has changed, such as that the user has deleted it.
 */
export function keepRefusedEntries(news: readonly LodexUpdate[], settled: readonly LodexUpdate[]): LodexUpdate[] {
    const read = readAfter(settled);
    return Object.entries(groupBy(spreadByKey(news), ({key}) => key)).flatMap(([key, parts]) => {
        const stored: unknown = LISTS.some((family) => key.startsWith(family)) ? Lodex.getStored(key as LodexKey) : undefined;
        if (isNeverMade(stored) || parts.some(({isMerge}) => !isMerge)) {
            return [];
        }
        const change = followEntries(
            stored && read(key),
            parts.map(({value}) => value),
        );
        return change === undefined ? [] : [toUpdate(key, false, change)];
    });
}

/** Errors that the service itself gives: what was not to be found may be there by now, and a way may lead through the stops. */
const OF_SERVICE = ['notFound', 'route'];

/** The errors in a record that the service knows. They come back with it, or not at all. */
function pickErrors(value: unknown): unknown {
    if (!isRecord(value) || isNeverMade(value)) {
        return undefined;
    }
    const parts = Object.entries(value).flatMap(([name, inner]) => {
        const part = isErrorMark(name) ? omit(inner as Fields, OF_SERVICE) : isMark(name) ? undefined : pickErrors(inner);
        return isHollow(part) ? [] : [[name, part]];
    });
    return parts.length > 0 ? {...Object.fromEntries(parts), [EDIT_MARK]: true} : undefined;
}

/**
 * The service tells some expenses as a whole, which would take the errors of changes along that it has refused. `answered` is what the
 * answer to a write has made of them.
 */
export function keepErrorsOfExpenses(news: readonly LodexUpdate[], answered: readonly LodexUpdate[]): LodexUpdate[] {
    const told = spreadByKey(news).filter(({key, value, isMerge}) => key.startsWith(TRANSACTION) && !isMerge && isRecord(value));
    const read = readAfter(answered);
    return [...new Set(told.map(({key}) => key))].flatMap((key) => {
        const errors = pickErrors(read(key));
        return errors ? [toUpdate(key, false, errors)] : [];
    });
}

/** Whether a change brings back no more than errors in a record that the service knows. */
export const bringsErrors = ({value}: LodexUpdate) => isRecord(value) && EDIT_MARK in value;

const membersOf = (family: string) =>
    Object.entries(Lodex.getStored(family as typeof REPORT) ?? {}).map(([key, value]) => ({key, id: key.slice(family.length), value}));

/** The changes that bring back what is stored only because the service has refused it, and so is known to nobody else. */
export function findRefused(): LodexUpdate[] {
    const made = [POLICY, REPORT, TRANSACTION].flatMap((family) =>
        membersOf(family).filter(({value}) => isNeverMade(value) || (family === REPORT && !!value && isMadeForRefused(value))),
    );
    const ids = new Set(made.map(({id}) => id));
    const {DARUZUZION, DERIVED: _derived, FORMS, ...singleKeys} = LODEXKEYS;
    const records = [
        ...Object.values(singleKeys).map((key) => ({key, id: '', value: Lodex.getStored(key as LodexKey)})),
        ...Object.values(DARUZUZION).flatMap((family) => (family === SNAPSHOT || isDraft(family) ? [] : membersOf(family))),
    ];
    const texts = Object.values(FORMS).map((key) => ({key, value: pickBy(Lodex.getStored(key) ?? {}, isRefusedText)}));
    return [
        ...texts.flatMap(({key, value}) => (isEmptyObject(value) ? [] : [toUpdate(key, false, value)])),
        ...records.flatMap(({key, id, value}) => {
            const isAllRefused = ids.has(id);
            const errors = (id && !isAllRefused) || isOfAccount(key) ? pickErrors(value) : undefined;
            return [
                ...(isAllRefused || isRefused(value) ? [toUpdate(key, false, isAllRefused ? value : pickRefused(value))] : []),
                ...(errors ? [toUpdate(key, false, errors)] : []),
            ];
        }),
    ];
}

/** Those of them that bring back what the service has refused to make or to save. Mere errors it may have given by itself. */
export const findNeverSaved = () => findRefused().filter((change) => !bringsErrors(change));
