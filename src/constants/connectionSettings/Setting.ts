import type {SettingCommand} from '@src/types/commands/accounting';
import type CONST from '../CONST';

type ConnectionName = (typeof CONST.POLICY.CONNECTIONS.NAME)[keyof typeof CONST.POLICY.CONNECTIONS.NAME];

/** A switch, an admin's login, the ID of something imported or that thing itself, any text, or one of a few values. */
export type Allowed = 'switch' | 'admin' | 'id' | 'item' | 'text' | Readonly<Record<string, string>>;

interface Options {
    /** The key of its pending mark and its error, when that is not its own name. */
    mark?: string;
    errorMark?: string;
    /** The parameter that carries it. Without one it travels as `settingValue`, with its mark key beside it. */
    parameter?: string;
    /** How `settingValue` is written: JSON of the value unless it is "raw", or "wrapped" in a record under its own name. */
    encoding?: 'raw' | 'wrapped';
    /** The record that holds it, when that is not the one of the service's other settings. */
    home?: readonly string[];
    /** The workspace's own `exporter` follows it. */
    isExporter?: boolean;
}

/** One setting of an accounting connection: where it lies, and how it travels. */
export interface Setting extends Options {
    connection: ConnectionName;
    /** Leads from the workspace to the record that holds the setting and its marks. */
    home: readonly string[];
    /** Leads from there to the value. */
    path: readonly string[];
    mark: string;
    allowed: Allowed;
    /** None for a setting that only changes together with others. */
    command?: SettingCommand;
}

/** A command that changes several settings at once. */
export interface JointSetting {
    command: SettingCommand;
    /** Each setting by the parameter that carries it. */
    settings: Readonly<Record<string, Setting>>;
    idempotencyKey?: string;
    isJSON?: boolean;
}

/** Makes the settings of one service. */
export const settingsOf =
    (connection: ConnectionName, home: readonly string[] = ['config']) =>
    (dottedPath: string, allowed: Allowed, command?: SettingCommand, options: Options = {}): Setting => {
        const path = dottedPath.split('.');
        return {
            connection,
            path,
            allowed,
            command,
            mark: path.at(-1) ?? '',
            ...options,
            home: ['connections', connection, ...(options.home ?? home)],
        };
    };
