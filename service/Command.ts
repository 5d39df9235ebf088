import type {CommandParameters, SentCommand} from '@src/types/commands';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {Change} from './store/Change';
import type {Service} from './Service';

export interface SentFile {
    name: string;
    type: string;
    bytes: Buffer;
}

/** A command with its form read. */
export interface Command {
    name: string;
    fields: Map<string, string>;
    files: Map<string, SentFile>;
    /** The language and country of the sender's browser, such as "de-AT". */
    locale?: string;
}

/**
 * A command at work. `Name` says which of its parameters are read here:
 *
 *     function addReaction({change, text}: Call<'reportActionID' | 'emojiCode'>)
 */
export interface Call<Name extends string = never> {
    service: Service;
    change: Change;
    /** Who sends the command; 0 for the few commands that need no session. */
    accountID: number;
    authToken: string;
    socketID?: string;
    locale?: string;
    /** The whole form. */
    fields: ReadonlyMap<string, string>;
    /** A field of the form, or an empty text. */
    text: (name: Name) => string;
    /** A field that holds JSON. */
    json: (name: Name) => unknown;
    /** A field that holds a list: JSON, or texts with commas between them. */
    list: (name: Name) => string[];
    file: (name: Name) => SentFile | undefined;
}

/** What the client sends with a command. Every one names its sender's login, if no other. */
export type ParameterName<Name extends SentCommand> = NameIn<CommandParameters[Name]> | 'email';
type NameIn<Parameters> = Parameters extends unknown ? keyof Parameters & string : never;

/** A call that may read all that its command carries. */
export type CallOf<Name extends SentCommand> = Call<ParameterName<Name>>;

/** What a reply carries beside the changes that the command has made, which it always carries. */
export interface Answer {
    jsonCode?: number;
    message?: string;
    lodexData?: LodexUpdate[];
    /** How things stand, for a client whose own lists would leave something else. Applied after those. */
    corrections?: LodexUpdate[];
    /** Sent in place of the JSON: a file to save, a trial page's HTML, or the address that a trial page leads on to. */
    download?: SentFile;
    /** A file to save that is still being drawn. */
    comingDownload?: Promise<SentFile>;
    page?: string;
    redirect?: string;
    [field: string]: unknown;
}

/** What a command does once it is allowed. An answer with a code other than 200 is a refusal, and takes its writes back. */
export type Work<Name extends string = never> = (call: Call<Name>) => Answer | void;

/** Made by `allow`. */
export interface Handler<Name extends string = string> {
    isOpen: boolean;
    run: Work<Name>;
}

/** Each handler reads only what its command carries. */
export type Handlers = {[Name in SentCommand]?: Handler<ParameterName<Name>>};

/** Work by the command that asks for it. */
export type Works = {[Name in SentCommand]?: Work<ParameterName<Name>>};

/** Of the pages that the service shows in a browser. */
export type Pages = Record<string, Handler>;
