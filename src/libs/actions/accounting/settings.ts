/*
 * Turns a change of connection settings into one request plus the local updates that go with it.
 * Single, joint and bulk changes differ in how they encode their parameters, but they all end in
 * `send`, which stores the values at once, marks them as pending and prepares the error. The table
 * entry of a setting says where its value is kept, by which command it travels and under which
 * name it is marked. `clearSettingErrors` later takes the errors away by those same names.
 */
import {groupBy} from 'es-toolkit';
import {fastMerge} from '@lodex/merge';
import {WRITE_COMMANDS} from '@src/constants/commands';
import type {JointSetting, Setting} from '@src/constants/connectionSettings';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {dismissError, optimisticMerge, write} from '@src/libs/server/API';
import {nestAt} from '@src/libs/server/Network/waitingWrites/marks';
import type {ConnectionItem} from '@src/types/lodex/workspaces/PolicyConnection';
import type {ParametersOf, SentWrite} from '@src/types/commands';

/** Every setting of every service changes the same way. The old value comes back from the store when the service refuses. */

export type SettingValue = string | boolean | ConnectionItem;
export type SettingChange = readonly [Setting, SettingValue];

/** Changes one setting, and knows which. */
export interface Setter {
    (policyID: string, value: SettingValue): void;
    setting: Setting;
}

export const SETTING_ERROR = 'common.genericErrorMessage';

export const policyKeyOf = (policyID: string) => `${LODEXKEYS.DARUZUZION.POLICY}${policyID}` as const;

/**
 * Folds partial objects into one by deep merging, so settings under the same parent sit side by
 * side. Where two name the same place, the later one wins.
 */
const joined = (parts: readonly unknown[]) => parts.reduce((all, part) => fastMerge(all, part).result, {}) as Record<string, never>;

function send<Name extends SentWrite>(
    command: Name | undefined,
    parameters: ParametersOf<Name> & {policyID: string},
    changes: readonly SettingChange[],
) {
    const {policyID} = parameters;
    // A setting without a command, or a call without a policy, ends here quietly, with neither a
    // request nor a local change.
    if (!command || !policyID) {
        return;
    }
    // `home` leads to the config within the policy and `path` to the value within that. An
    // exporter setting also writes the policy's own `exporter`, so that both change together.
    const values = changes.flatMap(([{home, path, isExporter}, value]) => [
        nestAt([...home, ...path], value),
        isExporter ? {exporter: value} : {},
    ]);
    // The marks of all changes go under the `home` of the first, so settings sent together have to
    // share it. An error goes under `errorMark` where a setting has one, otherwise under its
    // `mark`.
    const updates = optimisticMerge(policyKeyOf(policyID), joined(values), {
        path: changes[0]?.[0].home,
        pendingFields: changes.map(([{mark}]) => mark),
        errorFields: changes.map(([{mark, errorMark = mark}]) => errorMark),
        error: SETTING_ERROR,
    });
    void write(command, parameters, updates);
}

/** Parameters by their names, which the table of settings gives. */
type Values = Record<string, string | boolean>;

function encode({parameter, encoding, path, mark}: Setting, value: SettingValue): Values {
    // A setting with its own parameter name sends the plain value and no idempotency key. The rest
    // share `settingValue`: 'raw' sends the text as it is, another encoding wraps the value in an
    // object under the last part of its path, and none sends plain JSON, so that true becomes
    // "true".
    if (parameter) {
        return {[parameter]: value as string | boolean};
    }
    const settingValue = encoding === 'raw' ? (value as string) : JSON.stringify(encoding ? nestAt(path.slice(-1), value) : value);
    return {settingValue, idempotencyKey: mark};
}

export function updateSetting(policyID: string, setting: Setting, value: SettingValue, moreParameters: Values = {}) {
    // The order of the spreads counts: `moreParameters` can replace the idempotency key from
    // `encode`, and `policyID` comes last so that neither can replace it.
    send(setting.command, {...encode(setting, value), ...moreParameters, policyID}, [[setting, value]]);
}

export const setterOf = (setting: Setting): Setter =>
    Object.assign((policyID: string, value: SettingValue) => updateSetting(policyID, setting, value), {setting});

/** Makes the action of a command that carries several settings. It takes their values by the names of the parameters. */
export const jointSetterOf =
    <Joint extends JointSetting>({command, settings, idempotencyKey, isJSON}: Joint) =>
    (policyID: string, values: Record<keyof Joint['settings'], string | boolean>) => {
        // A value that the caller left out becomes an empty string, in the request and in the
        // local store alike.
        const entries = Object.entries(settings).map(([name, setting]) => ({name, setting, value: values[name] ?? ''}));
        // With `isJSON` each value is encoded separately, so text gains quotes. The local store
        // still gets the plain values.
        const parameters = Object.fromEntries(entries.map(({name, value}) => [name, isJSON ? JSON.stringify(value) : value]));
        send(
            command,
            {...parameters, ...(idempotencyKey && {idempotencyKey}), policyID},
            entries.map(({setting, value}) => [setting, value]),
        );
    };

/** Changes any settings of one connection with one command. */
export function updateManyPolicyConnectionConfigurations(policyID: string, changes: readonly [SettingChange, ...SettingChange[]]) {
    // The service gets the values relative to the config, without the `home` that `send` puts in
    // front for the local store.
    const configUpdate = JSON.stringify(joined(changes.map(([{path}, value]) => nestAt(path, value))));
    // The marks are joined in the order given: a and b make "a,b", so the same settings in another
    // order make another key.
    const idempotencyKey = changes.map(([{mark}]) => mark).join(',');
    // The connection's name is taken from the first change, so the others must belong to the same
    // connection. The tuple type demands at least one change.
    send(
        WRITE_COMMANDS.UPDATE_MANY_POLICY_CONNECTION_CONFIGS,
        {policyID, connectionName: changes[0][0].connection, configUpdate, idempotencyKey},
        changes,
    );
}

export function clearSettingErrors(policyID: string, settings: ReadonlyArray<Pick<Setting, 'home' | 'mark' | 'errorMark'>>) {
    // `dismissError` takes one path, so settings are grouped by their `home`: two that share it
    // are cleared in one call. The path serves as a dotted text key and is split again, so its
    // parts must not contain dots themselves.
    for (const [home, group] of Object.entries(groupBy(settings, (setting) => setting.home.join('.')))) {
        dismissError(policyKeyOf(policyID), {path: home.split('.'), fields: group.map(({mark, errorMark = mark}) => errorMark)});
    }
}
