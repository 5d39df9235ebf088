import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {Change} from './Change';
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
}

export interface Call {
    service: Service;
    change: Change;
    /** Who sends the command; 0 for the few commands that need no session. */
    accountID: number;
    authToken: string;
    socketID?: string;
    /** A field of the form, or an empty text. */
    text: (name: string) => string;
    /** A field that holds JSON. */
    json: (name: string) => unknown;
    /** A field that holds a list: JSON, or texts with commas between them. */
    list: (name: string) => string[];
    file: (name: string) => SentFile | undefined;
}

/** What a reply carries beside the changes that the command has made, which it always carries. */
export interface Answer {
    jsonCode?: number;
    message?: string;
    lodexData?: LodexUpdate[];
    [field: string]: unknown;
}

export type Handler = (call: Call) => Answer | void;
export type Handlers = Record<string, Handler>;

/** The answer to a record that a client adds a second time: its first try got through, only the reply was lost. */
export const ALREADY_EXISTS: Answer = {jsonCode: 400, message: '400 Unique Constraints Violation'};
