import {partition} from 'es-toolkit';
import Lodex, {mergeUpdate} from '@lodex';
import type {ChangeOf, LodexKey} from '@lodex';
import {LODEX_METHOD} from '@commonkit/LODEX_METHOD';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {TranslationPath} from '@src/languages/types';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import {getPolicyData, pushTransactionViolationsLodexData} from '@src/libs/expenses/TransactionViolationUtils';
import {joinUpdates, optimisticMerge, write} from '@src/libs/server/API';
import type {OptimisticMergeOptions} from '@src/libs/server/API/optimistic';
import {getList} from '@src/libs/server/Network/PersistedRequests';
import {hasError, isNew, nestAt, own} from '@src/libs/server/Network/waitingWrites/marks';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {ParametersOf, SentWrite, ValueCarrier} from '@src/types/commands';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {NamedEntry, OfflineFeedback} from '@src/types/lodex/OfflineFeedback';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import type {LodexData, Request} from '@src/types/lodex/Request';

/** What the actions on a workspace have in common. */

const {UPDATE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

export const GENERIC_ERROR = 'common.genericErrorMessage';

export type PolicyChange = ChangeOf<Policy>;

export const policyKey = (policyID: string) => `${LODEXKEYS.DARUZUZION.POLICY}${policyID}` as const;

/** Amounts leave with their currency: another may hold by the time they arrive, when a change of it was refused or somebody else made one. */
export const withCurrency = <Parameters extends {policyID: string}>(parameters: Parameters) => ({
    ...parameters,
    currency: getPolicy(parameters.policyID)?.outputCurrency,
});

/** The same change for several entries of a map. */
export const forAll = <Change>(keys: readonly string[], change: Change): Record<string, Change> =>
    Object.fromEntries(keys.map((key) => [key, change]));

/**
 * Puts away those of the named entries that are there only for a refusal, and gives the names of the others. The service could take such a name
 * for the former one of something else.
 */
export function dismissRefused(
    entries: Record<string, OfflineFeedback>,
    names: readonly string[],
    dismiss: (name: string) => void,
): string[] {
    const [refused, known] = partition(names, (name) => isNew(own(entries, name)) && hasError(own(entries, name)));
    refused.forEach(dismiss);
    return known;
}

interface EntriesOfFeature {
    command: SentWrite;
    policyID: string;
    key: LodexKey;
    /** From the stored record to the map that holds the entries. */
    path?: readonly string[];
}

/**
 * Which entries a feature enables or disables when it is switched. Off are those that are enabled; on are those that a switch which still
 * waits has disabled. Of others only the service knows whether they come back.
 */
export function namesToSwitch(isOn: boolean, {command, policyID, key, path = []}: EntriesOfFeature): string[] {
    const isSwitchOff = ({command: other, data}: Request) => other === command && data?.policyID === policyID && !data.enabled;
    const changes = isOn ? getList().findLast(isSwitchOff)?.shown : [{key, value: Lodex.getCached(key)}];
    const entries = path.reduce<unknown>(own, changes?.find((change) => change.key === key)?.value);
    return Object.entries(entries ?? {}).flatMap(([name, entry]) => (isOn || own(entry, 'enabled') ? name : []));
}

/** The parameters of a write that sets one value of a workspace. */
export const carryValue = <Carrier extends ValueCarrier>({parameter}: Carrier, policyID: string, value: string | number | boolean) =>
    ({policyID, [parameter]: value}) as unknown as ParametersOf<Carrier['command']> & {policyID: string};

/** Sends a command whose whole effect is one change of the workspace's record. */
export function changePolicy<Name extends SentWrite>(
    command: Name,
    parameters: ParametersOf<Name> & {policyID: string},
    change: PolicyChange,
    options?: OptimisticMergeOptions,
): void {
    void write(command, parameters, optimisticMerge(policyKey(parameters.policyID), change, options));
}

/** Puts the error of a refusal on a field of the workspace itself, for a change whose marks stand deeper. */
export function buildFieldError(policyID: string, field: string, error: TranslationPath = GENERIC_ERROR): LodexData {
    return {
        optimisticData: [mergeUpdate(policyKey(policyID), {errorFields: {[field]: null}})],
        failureData: [mergeUpdate(policyKey(policyID), {errorFields: {[field]: errorWithTranslationKey(error)}})],
    };
}

interface Setting<Value> {
    /** From the workspace to the record that holds the field and its marks. */
    path?: readonly string[];
    field: string;
    /** Turns what the user gave into what is stored and sent. */
    convert?: (value: Value) => string | number | boolean;
    isAmount?: boolean;
    error?: TranslationPath;
}

/** Makes the action for a setting that is one field. */
export function createSetter<Value extends string | number | boolean>({
    path = [],
    field,
    convert,
    isAmount,
    error = GENERIC_ERROR,
    ...carrier
}: ValueCarrier & Setting<Value>) {
    return (policyID: string, given: Value): void => {
        const value = convert ? convert(given) : given;
        const parameters = carryValue(carrier, policyID, value);
        changePolicy(carrier.command, isAmount ? withCurrency(parameters) : parameters, nestAt(path, {[field]: value}) as PolicyChange, {
            path,
            pendingFields: [field],
            error,
        });
    };
}

/** A workspace's changes bear only on reports that nobody has approved, closed or paid yet. */
export const isUndecided = ({statusNum = 0}: Report) => statusNum <= CONST.REPORT.STATUS_NUM.SUBMITTED;

type WhatIf = Parameters<typeof pushTransactionViolationsLodexData> extends [unknown, unknown, ...infer Changes] ? Changes : never;

/** Adds what a change of the workspace, its categories and its tags means for the violations of its expenses. */
export function withViolations(updates: LodexData, policyID: string, ...changes: WhatIf): LodexData {
    const violations = {};
    const data = getPolicyData(policyID);
    pushTransactionViolationsLodexData(violations, {...data, reports: data.reports.filter(isUndecided)}, ...changes);
    return joinUpdates(updates, violations);
}

/** The former keys of an entry that gives up this one. */
export const addFormerKey = ({formerKeys = []}: NamedEntry, key: string) => [...formerKeys, key];

interface Move<Entry> {
    /** From the stored record to the map that holds the entry. */
    path?: readonly string[];
    from: string;
    to: string;
    entry: Entry;
    /** What is different under the new key. */
    change: Partial<Entry>;
    /** The field that is shown as pending. */
    field: string;
    /** What the entry shows under its old key after a refusal. */
    refusal: OfflineFeedback;
}

/** An entry that is kept under its name or code moves whole when that changes, and moves back when the service refuses. */
export function buildMove<Entry extends OfflineFeedback>(
    key: LodexKey,
    {path = [], from, to, entry, change, field, refusal}: Move<Entry>,
): LodexData {
    const merge = (entries: object): LodexUpdate[] => [{lodexMethod: LODEX_METHOD.MERGE, key, value: nestAt(path, entries)}];
    // Changes that were made under the old key are answered there, so their marks don't move along
    const settled = {...entry, pendingAction: null, pendingFields: null};
    // One that is about to go, or that somebody else has made
    const present = [...path, to].reduce<unknown>(own, Lodex.getCached(key)) ?? null;
    return {
        optimisticData: merge({
            [from]: null,
            [to]: {...settled, ...change, errors: null, pendingAction: UPDATE, pendingFields: {[field]: UPDATE}},
        }),
        successData: merge({[from]: null, [to]: {pendingAction: null, pendingFields: null}}),
        failureData: merge({[to]: present, [from]: {...settled, ...refusal}}),
    };
}
