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
}

export interface Call {
    service: Service;
    change: Change;
    /** Who sends the command; 0 for the few commands that need no session. */
    accountID: number;
    authToken: string;
    socketID?: string;
    /** The whole form. */
    fields: ReadonlyMap<string, string>;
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
export type Work = (call: Call) => Answer | void;

/** Made by `allow`. */
export interface Handler {
    isOpen: boolean;
    run: Work;
}
export type Handlers = Record<string, Handler>;
