import {readFile, stat} from 'node:fs/promises';
import path from 'node:path';
import {fileURLToPath} from 'node:url';
import CONST from '@src/constants/CONST';

/** The file that the client was started with, as it travels to the page. Its place on the disk stays here. */
export async function readSharedFile(address: string): Promise<{name: string; base64: string} | {error: string}> {
    try {
        const file = fileURLToPath(address);
        const facts = await stat(file);
        if (!facts.isFile()) {
            return {error: CONST.FILE_VALIDATION_ERRORS.FOLDER_NOT_ALLOWED};
        }
        if (facts.size > CONST.API_ATTACHMENT_VALIDATIONS.MAX_SIZE) {
            return {error: CONST.FILE_VALIDATION_ERRORS.FILE_TOO_LARGE};
        }
        return {name: path.basename(file), base64: await readFile(file, 'base64')};
    } catch {
        return {error: CONST.FILE_VALIDATION_ERRORS.FILE_CORRUPTED};
    }
}
