import {existsSync, mkdirSync, readFileSync, rmSync, writeFileSync} from 'node:fs';
import path from 'node:path';

/** The text that a file keeps for good. Only the user can read the file. */
export function readOrCreateFile(file: string, create: () => string): string {
    mkdirSync(path.dirname(file), {recursive: true});
    try {
        const text = create();
        writeFileSync(file, text, {flag: 'wx', mode: 0o600});
        return text;
    } catch (error) {
        const text = existsSync(file) ? readFileSync(file, 'utf8') : '';
        if (!text) {
            // A full disk took no more than its name. With room the next call makes it anew.
            rmSync(file, {force: true});
            throw error;
        }
        return text;
    }
}
