/**
 * What each command carries. The client can't send a command otherwise, and the service can't read anything else of it. A command that
 * stands in none of these is no longer sent.
 */
import type {ReadCommand, SideEffectRequestCommand, WRITE_COMMANDS, WriteCommand} from '@src/constants/commands';
import type {AccountingCommands} from './accounting';
import type {AppCommands} from './app';
import type {CardCommands} from './cards';
import type {ExpenseCommands} from './expenses';
import type {PaymentCommands} from './payments';
import type {PeopleCommands} from './people';
import type {ReportCommands} from './reports';
import type {SearchCommands} from './search';
import type {WorkspaceCommands} from './workspaces';

export type CommandParameters = AccountingCommands &
    AppCommands &
    CardCommands &
    ExpenseCommands &
    PaymentCommands &
    PeopleCommands &
    ReportCommands &
    SearchCommands &
    WorkspaceCommands;

export type SentCommand = keyof CommandParameters;
export type SentWrite = SentCommand & WriteCommand;
export type SentRead = SentCommand & ReadCommand;
/** Its reply is waited for. */
export type SentQuestion = SentCommand &
    (
        | SideEffectRequestCommand
        | ReadCommand
        | (typeof WRITE_COMMANDS)['ADD_PAYMENT_CARD' | 'UPDATE_PREFERRED_EMOJI_SKIN_TONE' | 'UPDATE_THEME']
    );

/** What any command may carry besides. */
interface SendingOptions {
    /** Of the writes with one key, only the first counts. */
    idempotencyKey?: string;
    /** Another than the session's. */
    authToken?: string | null;
    shouldRetry?: boolean;
    canCancel?: boolean;
    /** Sent even while the client signs in again or the stored queue runs. */
    forceNetworkRequest?: boolean;
    /** False leaves the sending to the queue's next tick. */
    shouldProcessImmediately?: boolean;
}

export type ParametersOf<Name extends SentCommand> = CommandParameters[Name] & SendingOptions;

/** A write, and which of its parameters carries the value: for tables of commands that differ in little else. */
export type ValueCarrier = {
    [Name in SentWrite]: {
        [Parameter in keyof CommandParameters[Name]]-?: {command: Name; parameter: Parameter};
    }[keyof CommandParameters[Name]];
}[SentWrite];

/** The commands that can be sent with just these parameters, for what several of them have in common. */
export type CommandTaking<Parameters, Name extends SentCommand> = {
    [Each in Name]: Parameters extends CommandParameters[Each] ? Each : never;
}[Name];
export type WriteTaking<Parameters> = CommandTaking<Parameters, SentWrite>;
