import {randomUUID} from 'node:crypto';
import fs from 'node:fs';
import path from 'node:path';
import type {SentFile} from '../Command';
import {OWN_FILE, OWN_FOLDER} from '../store/Vault';

export interface StoredFile {
    type: string;
    bytes: Buffer;
}

const PUBLIC_FOLDER = path.join(import.meta.dirname, '../public');
const PUBLIC_TYPES: Record<string, string> = {'.xml': 'text/xml', '.svg': 'image/svg+xml', '.png': 'image/png'};

/** A picture that anybody may load, by its path below the public folder. Its small copy is the picture itself. */
export function readPublicFile(address: string): StoredFile | undefined {
    const file = path.resolve(PUBLIC_FOLDER, decodeURIComponent(address).replace(/_128(?=\.\w+$)/, ''));
    const type = PUBLIC_TYPES[path.extname(file)];
    return type && file.startsWith(PUBLIC_FOLDER + path.sep) && fs.existsSync(file) ? {type, bytes: fs.readFileSync(file)} : undefined;
}

/** Uploaded files, each in a folder of its own whose name nobody can guess. */
export class Files {
    constructor(private readonly folder: string) {}

    /** Gives the file's address, seen from the service's root. */
    add({name, type, bytes}: SentFile, {isPrivate = false} = {}): string {
        const id = randomUUID();
        const folder = path.join(this.folder, id);
        try {
            fs.mkdirSync(folder, OWN_FOLDER);
            fs.writeFileSync(path.join(folder, 'content'), bytes, OWN_FILE);
            fs.writeFileSync(path.join(folder, 'type'), type, OWN_FILE);
            if (isPrivate) {
                fs.writeFileSync(path.join(folder, 'private'), '', OWN_FILE);
            }
        } catch (error) {
            // What is left of a file that is too large would fill the disk, and so hold up the changes that come after it.
            fs.rmSync(folder, {recursive: true, force: true});
            throw error;
        }
        return `/files/${id}/${encodeURIComponent(name)}`;
    }

    /** Whether only some may load a file. */
    isPrivate(id: string): boolean {
        return fs.existsSync(path.join(this.folder, id, 'private'));
    }

    read(id: string): StoredFile | undefined {
        const folder = path.join(this.folder, id);
        if (!/^[\da-f-]{36}$/.test(id) || !fs.existsSync(folder)) {
            return undefined;
        }
        return {type: fs.readFileSync(path.join(folder, 'type'), 'utf8'), bytes: fs.readFileSync(path.join(folder, 'content'))};
    }
}
