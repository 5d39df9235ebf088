import {memoize} from 'es-toolkit';
import type {Service} from '../Service';
import {FILE_ADDRESS} from '../store/Directory';
import {mayLoadFile} from '../store/reading';

export const mayLoad = ({world, files}: Service, accountID: number, fileID: string) =>
    !files.isPrivate(fileID) || mayLoadFile(world, accountID, fileID);

/** Logins are kept in small letters, whatever was typed. */
const TYPED_ADDRESS = new RegExp(FILE_ADDRESS, 'gi');

/**
 * Cleans the texts that somebody sends with a command of the addresses of files that are closed to them: where these stand, all who read there
 * may load them. Each file is looked for once, however often it is named.
 */
export function removeClosedFiles(service: Service, accountID: number): (text: string) => string {
    const isOpen = memoize((fileID: string) => mayLoad(service, accountID, fileID));
    return (text) => text.replace(TYPED_ADDRESS, (address, fileID: string) => (isOpen(fileID.toLowerCase()) ? address : '/files/closed'));
}
