/*
 * Turns the commands with which admins change a connection's settings into stored values. A single
 * value is read in the shape that its setting declares, checked against what the setting allows,
 * and written at the setting's place in the policy. Each write then lets the imports follow, so
 * that tags, report fields and taxes match the new setting at once. Lists that travel whole are
 * checked in their own way, also for names that occur twice, and end in the same write.
 */
import {WRITE_COMMANDS} from '@src/constants/commands';
import {CONNECTION_SETTINGS, customFormIDSetting, JOINT_SETTINGS, trackingCategorySetting} from '@src/constants/connectionSettings';
import type {Setting} from '@src/constants/connectionSettings';
import CONST from '@src/constants/CONST';
import type {ConnectionName} from '@src/types/lodex/workspaces/PolicyConnection';
import {refuse} from '../../access';
import {fieldsAt, listOf, textOf, type Fields} from '../../store/records';
import {adminLogin, flag, nameOf, oneOf} from '../workspaces/values';
import {forAdmins, type Workspace, type WorkspaceWork} from '../workspaces/workspace';
import {followSettings} from './importing';

/** The settings of connections. Each command only sets values, so it does no harm when it comes twice. */

const ALL_SETTINGS = Object.values(CONNECTION_SETTINGS).flatMap((settings): Setting[] => Object.values(settings));
/**
 * These values pass for an ID without a search among the imported entries.
 */
const WITHOUT_AN_ITEM: unknown[] = ['', CONST.NETSUITE_APPROVAL_ACCOUNT_DEFAULT];
const USES = {TAG: 'TAG', REPORT_FIELD: 'REPORT_FIELD'};

/** Something that the last sync has brought, by its ID. */
function itemOf({policy}: Workspace, connection: ConnectionName, id: unknown): unknown {
    const entry = fieldsAt(policy.connections, connection);
    // The imported lists lie under `data` or under `options.data`, depending on the connection.
    // They are searched as one, whatever kind of entry each holds.
    const imported = Object.values({...fieldsAt(entry, 'data'), ...fieldsAt(entry, 'options', 'data')}).flat();
    // An entry can be a bare value or carry `id` or `internalID`. A missing ID is ruled out first,
    // as it would match any entry that lacks one of these fields.
    return (
        imported.find((item) => id !== undefined && [item, fieldsAt(item).id, fieldsAt(item).internalID].includes(id)) ??
        refuse('No such entry in the accounting system')
    );
}

/**
 * What comes back is what gets stored, and it can differ from what was sent: for 'item' the
 * sender's copy only gives the ID, and the imported entry itself is kept. Empty text skips
 * `nameOf`, so a text can be cleared.
 */
function checked(workspace: Workspace, {allowed, connection}: Setting, value: unknown): unknown {
    switch (allowed) {
        case 'switch':
            return flag(value);
        case 'admin':
            return adminLogin(workspace.policy, value);
        case 'text':
            return textOf(value) && nameOf(value);
        case 'item':
            return itemOf(workspace, connection, fieldsAt(value).id);
        case 'id':
            // The search only proves that the entry exists; the ID is stored as it was sent.
            return WITHOUT_AN_ITEM.includes(value) || itemOf(workspace, connection, value) ? value : undefined;
        default:
            return oneOf(value, allowed);
    }
}

/**
 * Needs a connection that has synced successfully at least once.
 */
function store(workspace: Workspace, connection: ConnectionName, path: readonly string[], value: unknown) {
    if (!workspace.policy.connections?.[connection]?.lastSync?.successfulDate) {
        refuse('The workspace has no such connection');
    }
    // Nests the value from the inside out: the path a, b with the value 1 becomes {b: 1}, then {a:
    // {b: 1}}.
    workspace.update(path.reduceRight((inner, name) => ({[name]: inner}), value) as Fields);
    // The imports read the mappings from the policy, so the new value has to be there before they
    // follow.
    followSettings(workspace, connection);
}

function set(workspace: Workspace, setting: Setting, sent: unknown) {
    const value = checked(workspace, setting, sent);
    store(workspace, setting.connection, [...setting.home, ...setting.path], value);
    // The exporter is also kept on the workspace itself, so both places change together.
    if (setting.isExporter) {
        workspace.update({exporter: value});
    }
}

function sentValue({text, json}: Workspace<string>, {parameter, encoding, path}: Setting): unknown {
    // Plain text comes under the setting's own parameter or `settingValue`. Any other encoding
    // wraps the value in an object under the last name of the path: with a path ending in
    // `enabled`, {"enabled": true} gives true. Without an encoding, the JSON is the value.
    if (parameter || encoding === 'raw') {
        return text(parameter ?? 'settingValue');
    }
    return encoding ? fieldsAt(json('settingValue'))[path.at(-1) ?? ''] : json('settingValue');
}

const single =
    (setting: Setting): WorkspaceWork<string> =>
    (workspace) =>
        set(workspace, setting, sentValue(workspace, setting));

const customFormID =
    (isReimbursable: boolean): WorkspaceWork<'formType' | 'formID'> =>
    (workspace) => {
        const formType = oneOf(workspace.text('formType'), CONST.NETSUITE_MAP_EXPORT_DESTINATION);
        const formID = workspace.text('formID');
        // No digits at all also pass, which clears the form: '123' and '' are stored, '12a' is
        // refused.
        set(workspace, customFormIDSetting(isReimbursable, formType), /^\d*$/.test(formID) ? formID : refuse('Not the ID of a form'));
    };

/** The stored list with the one change that is meant, as others may have changed the rest since the sender saw it. */
function changeEntry(stored: readonly Fields[], sent: readonly Fields[], idField: string, {from, to}: Fields): readonly Fields[] {
    // Without `to` nothing is picked, which makes the change a removal. With A and B stored, from
    // A to C gives C, B, and from A alone gives B.
    const changed = sent.filter((entry) => to !== undefined && entry[idField] === nameOf(to));
    if (from === undefined) {
        return [...stored, ...changed];
    }
    const isMeant = (entry: Fields) => entry[idField] === nameOf(from);
    // Removing an entry that has already gone leaves the list as it is, while changing one that
    // has gone is refused.
    return stored.some(isMeant) || changed.length === 0
        ? stored.flatMap((entry) => (isMeant(entry) ? changed : [entry]))
        : refuse('No such entry');
}

/** A list that travels whole, and names the entry that it is about. Older clients name none. No two entries share the text named first. */
const wholeList =
    <List extends string>(
        connection: ConnectionName,
        path: readonly [...string[], List],
        names: readonly [string, ...string[]],
    ): WorkspaceWork<List | 'changedEntry'> =>
    (workspace) => {
        const [idField] = names;
        // Only the named fields and the mapping are kept; whatever else the sender adds is
        // dropped.
        const sent = listOf(workspace.json(path.at(-1) as List)).map((entry): Fields => ({
            ...Object.fromEntries(names.map((name) => [name, nameOf(entry[name])])),
            mapping: oneOf(entry.mapping, USES),
        }));
        const stored = listOf(fieldsAt(workspace.policy.connections, connection, ...path.slice(0, -1))[path.at(-1) ?? '']);
        // Without a named entry, the sent list replaces the stored one as a whole.
        const entries = workspace.fields.has('changedEntry')
            ? changeEntry(stored, sent, idField, fieldsAt(workspace.json('changedEntry')))
            : sent;
        // Case doesn't count: 'Fund' and 'fund' make a set of one for two entries, which is
        // refused before anything is stored.
        if (new Set(entries.map((entry) => textOf(entry[idField]).toLowerCase())).size < entries.length) {
            refuse('The name is taken');
        }
        store(workspace, connection, ['connections', connection, ...path], entries);
    };

const SYNC_OPTIONS = ['options', 'config', 'syncOptions'];

/**
 * The handlers written out below come after those made from the tables, so they win if a command
 * is in both.
 */
export const settingHandlers = forAdmins({
    ...Object.fromEntries(ALL_SETTINGS.flatMap((setting) => (setting.command ? [[setting.command, single(setting)]] : []))),
    ...Object.fromEntries(
        JOINT_SETTINGS.map(({command, settings, isJSON}): [string, WorkspaceWork<string>] => [
            command,
            (workspace) =>
                Object.entries(settings).forEach(([name, setting]) =>
                    set(workspace, setting, isJSON ? workspace.json(name) : workspace.text(name)),
                ),
        ]),
    ),
    [WRITE_COMMANDS.UPDATE_MANY_POLICY_CONNECTION_CONFIGS]: (workspace) => {
        for (const setting of ALL_SETTINGS.filter(({connection}) => connection === workspace.text('connectionName'))) {
            // The update is laid out from the config down, so a setting's `home` is not part of
            // the way to it. Settings that the update leaves out stay untouched.
            const value = fieldsAt(workspace.json('configUpdate'), ...setting.path.slice(0, -1))[setting.path.at(-1) ?? ''];
            if (value !== undefined) {
                set(workspace, setting, value);
            }
        }
    },
    [WRITE_COMMANDS.UPDATE_XERO_MAPPING]: (workspace) => {
        for (const [key, mapping] of Object.entries(fieldsAt(workspace.json('settingValue')))) {
            // The rest of the key after the prefix is the category's ID, which must be among the
            // imported categories before a mapping is stored for it.
            const category = itemOf(workspace, 'xero', key.slice(CONST.XERO_CONFIG.TRACKING_CATEGORY_PREFIX.length));
            set(workspace, trackingCategorySetting(textOf(fieldsAt(category).id)), mapping);
        }
    },
    [WRITE_COMMANDS.UPDATE_NETSUITE_CUSTOM_FORM_ID_OPTIONS_REIMBURSABLE]: customFormID(true),
    [WRITE_COMMANDS.UPDATE_NETSUITE_CUSTOM_FORM_ID_OPTIONS_NON_REIMBURSABLE]: customFormID(false),
    [WRITE_COMMANDS.UPDATE_NETSUITE_CUSTOM_LISTS]: wholeList(
        'netsuite',
        [...SYNC_OPTIONS, 'customLists'],
        ['transactionFieldID', 'listName', 'internalID'],
    ),
    [WRITE_COMMANDS.UPDATE_NETSUITE_CUSTOM_SEGMENTS]: wholeList(
        'netsuite',
        [...SYNC_OPTIONS, 'customSegments'],
        ['segmentName', 'internalID', 'scriptID'],
    ),
    [WRITE_COMMANDS.UPDATE_SAGE_INTACCT_USER_DIMENSION]: wholeList('intacct', ['config', 'mappings', 'dimensions'], ['dimension']),
});
