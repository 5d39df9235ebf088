import type {Service} from '../Service';
import {FILE_ADDRESS} from '../store/Directory';
import {mayLoadFile} from '../store/reading';

export const mayLoad = ({world, files}: Service, accountID: number, fileID: string) =>
    !files.isPrivate(fileID) || mayLoadFile(world, accountID, fileID);

/** Logins are kept in small letters, whatever was typed. */
const TYPED_ADDRESS = new RegExp(FILE_ADDRESS, 'gi');

/** A text that somebody sends, without the addresses of files that are closed to them: where these stand, all who read there may load them. */
export const withoutClosedFiles = (service: Service, accountID: number, text: string) =>
    text.replace(TYPED_ADDRESS, (address, fileID: string) =>
        mayLoad(service, accountID, fileID.toLowerCase()) ? address : '/files/closed',
    );
