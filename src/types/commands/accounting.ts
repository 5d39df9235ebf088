import type {SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS, WriteCommand} from '@src/constants/commands';
import type {JSONText} from './texts';

/** A list that travels whole names the entry that it is about: `from` is its name before and `to` its name now. A new one has no `from`. */
export interface ChangedEntry {
    from?: string;
    to?: string;
}

interface ListInConnection {
    policyID: string;
    /** A `ChangedEntry`. */
    changedEntry: JSONText;
}

interface OtherAccountingCommands {
    [WRITE_COMMANDS.CONNECT_POLICY_TO_NETSUITE]: {
        policyID: string;
        netSuiteAccountID: string;
        netSuiteTokenID: string;
        netSuiteTokenSecret: string;
    };
    [WRITE_COMMANDS.CONNECT_POLICY_TO_SAGE_INTACCT]: {policyID: string; companyID: string; userID: string; password: string};
    [SIDE_EFFECT_REQUEST_COMMANDS.CONNECT_POLICY_TO_QUICKBOOKS_DESKTOP]: {policyID: string};
    [WRITE_COMMANDS.SYNC_POLICY_CONNECTION]: {policyID: string; connectionName: string; forceDataRefresh: boolean};
    [WRITE_COMMANDS.COPY_EXISTING_POLICY_CONNECTION]: {policyID: string; targetPolicyID: string; connectionName: string};
    [WRITE_COMMANDS.REMOVE_POLICY_CONNECTION]: {policyID: string; connectionName: string};

    [WRITE_COMMANDS.UPDATE_MANY_POLICY_CONNECTION_CONFIGS]: {policyID: string; connectionName: string; configUpdate: JSONText};
    [WRITE_COMMANDS.UPDATE_NETSUITE_CUSTOM_LISTS]: ListInConnection & {customLists: JSONText};
    [WRITE_COMMANDS.UPDATE_NETSUITE_CUSTOM_SEGMENTS]: ListInConnection & {customSegments: JSONText};
    [WRITE_COMMANDS.UPDATE_SAGE_INTACCT_USER_DIMENSION]: ListInConnection & {dimensions: JSONText};
}

type ServiceName = 'QuickbooksOnline' | 'QuickbooksDesktop' | 'Xero' | 'NetSuite' | 'SageIntacct';
export type SettingCommand = Exclude<Extract<WriteCommand, `Update${ServiceName}${string}`>, keyof OtherAccountingCommands>;

/** The value goes under the name that the table of settings gives it (`src/constants/connectionSettings/`), where both sides look it up. */
interface SettingParameters {
    policyID: string;
    [parameter: string]: string | boolean | undefined;
}

export type AccountingCommands = OtherAccountingCommands & Record<SettingCommand, SettingParameters>;
