import {isEqual, mapValues, omit, omitBy} from 'es-toolkit';
import {EDIT_MARK, mergeAndMarkChanges, mergeChanges, REPLACE_MARK} from '@lodex/merge';
import {isEmptyObject, isRecord} from '@lodex/values';
import {returnsEntries} from '@src/constants/keyFacts';
import {isErrorMark, isHollow, isMark, isNeverMade, isNew, isPendingMark, own} from './marks';

type Fields = Record<string, unknown>;

/** Stands in a failure list for what the write shows by the time of its refusal. What is named beside it comes on top. */
const AS_SHOWN_MARK = 'TRANSPORT__AS_SHOWN_MARK';

const namesOf = (...parts: unknown[]) => new Set(parts.flatMap((part) => (isRecord(part) ? Object.keys(part) : [])));

/** A change that replaces a record also names what goes by that. */
const nameGone = (change: unknown, before: unknown) =>
    isRecord(change) && REPLACE_MARK in change
        ? {...(isRecord(before) && mapValues(before, () => null)), ...omit(change, [REPLACE_MARK])}
        : change;

/**
 * What a write's failure list adds to the old values, which are still there beneath what the write shows: errors, mostly. What the list
 * does not take back stays as shown, and so does a new record that it gives an error. `name` is that of the record, first its key, and
 * `holder` the name of the one around it.
 */
export function pickOutcome(before: unknown, change: unknown, said: unknown, name: string, holder = ''): unknown {
    const [shown, failure] = [nameGone(change, before), nameGone(said, before)];
    if (failure === undefined) {
        return isEqual(mergeChanges([shown], before).result ?? undefined, before ?? undefined) ? undefined : {[AS_SHOWN_MARK]: true};
    }
    if (isErrorMark(name)) {
        return failure;
    }
    if (isPendingMark(name) && isHollow(failure)) {
        return undefined;
    }
    if (isEqual(failure ?? undefined, before ?? undefined) || (failure === null && isNew(shown))) {
        return undefined;
    }
    if (!isRecord(failure)) {
        return failure;
    }
    if (!isRecord(before) || isNew(shown) || isNew(failure)) {
        const named = Object.entries(failure).filter(([inner, value]) => !isEqual(value, own(shown, inner)));
        // Whatever changes it until then, it is still one that the service has not made.
        return {...(isNew(shown) && {pendingAction: 'add'}), ...Object.fromEntries(named), ...(isRecord(shown) && {[AS_SHOWN_MARK]: true})};
    }
    const outcome = [...namesOf(failure, shown)].flatMap((inner) => {
        const value = pickOutcome(own(before, inner), own(shown, inner), own(failure, inner), inner, name);
        return value === undefined ? [] : [[inner, value]];
    });
    // What has a change waiting already may only be there by that.
    const isWaiting = Object.entries(before).some(([inner, value]) => isPendingMark(inner) && !isHollow(value));
    const isMissed = returnsEntries(holder) && !isHollow(failure.errors) && !isWaiting;
    // Putting the error away ends such an entry
    const missed = isMissed && mergeChanges([shown, failure, {pendingAction: 'add'}], before).result;
    return outcome.length > 0 ? {...Object.fromEntries(outcome), [EDIT_MARK]: missed || true} : undefined;
}

/** Whether something that the service has refused to make takes a change of it in, when that is refused too: it is nowhere else. */
const takesIn = (stored: unknown, shown: unknown): shown is Fields =>
    isNeverMade(stored) && isRecord(shown) && shown.pendingAction !== 'delete';

/** Whether that is so of a record which the change names, at any depth. */
export const isTakenIn = (shown: unknown, stored: unknown): boolean =>
    takesIn(stored, shown) || (isRecord(shown) && Object.keys(shown).some((name) => isTakenIn(shown[name], own(stored, name))));

export const isAsShown = (outcome: unknown) => isRecord(outcome) && AS_SHOWN_MARK in outcome;

/**
 * What the refusal of a write leaves of a record, by what the write shows now. `isWhole` says that this is all of the record.
 */
export function resolveOutcome(outcome: unknown, shown: unknown, stored: unknown, isWhole = false): unknown {
    const shownNow = shown === undefined && isWhole ? null : shown;
    if (isAsShown(outcome)) {
        const named = omit(outcome as Fields, [AS_SHOWN_MARK]);
        return isEmptyObject(named) ? shownNow : mergeChanges([shownNow, named]).result;
    }
    if (outcome !== undefined ? !isRecord(outcome) : !isRecord(shown)) {
        return outcome;
    }
    const isAll = isWhole || (isRecord(shown) && REPLACE_MARK in shown);
    const rest = [...namesOf(outcome, isRecord(stored) && shown)].flatMap((name) => {
        const said = own(outcome, name);
        const value = name === EDIT_MARK ? said : resolveOutcome(said, own(shown, name), own(stored, name), isAll);
        return value === undefined ? [] : [[name, value]];
    });
    if (takesIn(stored, shown)) {
        return mergeAndMarkChanges([omitBy(shown, (_value, name) => isMark(name)), Object.fromEntries(rest)]).result;
    }
    return rest.length > 0 ? {...(outcome === undefined && {[EDIT_MARK]: true}), ...Object.fromEntries(rest)} : undefined;
}
