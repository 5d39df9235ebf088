import {omit, pickBy} from 'es-toolkit';
import Lodex from '@lodex';
import type {LodexKey} from '@lodex';
import {EDIT_MARK} from '@lodex/merge';
import {isEmptyObject, isRecord} from '@lodex/values';
import {isDraft, isOfAccount} from '@src/constants/keyFacts';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {Report} from '@src/types/lodex/reports/Report';
import {isErrorMark, isHollow, isMark, isNeverMade, isRefusedText} from './marks';
import {toUpdate} from './prepareLists';

type Fields = Record<string, unknown>;

const {POLICY, REPORT, REPORT_ACTIONS, SNAPSHOT, TRANSACTION} = LODEXKEYS.DARUZUZION;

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

/** The errors in a record that the service knows. They come back with it, or not at all. What was not to be found may be there by then. */
function pickErrors(value: unknown): unknown {
    if (!isRecord(value) || isNeverMade(value)) {
        return undefined;
    }
    const parts = Object.entries(value).flatMap(([name, inner]) => {
        const part = isErrorMark(name) ? omit(inner as Fields, ['notFound']) : isMark(name) ? undefined : pickErrors(inner);
        return isHollow(part) ? [] : [[name, part]];
    });
    return parts.length > 0 ? {...Object.fromEntries(parts), [EDIT_MARK]: true} : undefined;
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
