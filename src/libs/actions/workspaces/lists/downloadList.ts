/*
 * Downloads a list of a workspace by a POST request: the parameters of the command, as
 * enhanceParameters returns them, go into a form that fileDownload gets with the command's URL.
 */
import type {WriteTaking} from '@src/types/commands';
import CONST from '@src/constants/CONST';
import {fileDownload} from '@src/libs/files/fileDownload';
import {getCommandURL} from '@src/libs/server/Network/apiRoot';
import {enhanceParameters} from '@src/libs/server/Network/enhanceParameters';

/** Makes the action that saves one of a workspace's lists as the service writes it. */
export const createListDownload =
    (command: WriteTaking<{policyID: string}>, fileName: string) =>
    (policyID: string, onDownloadFailed: () => void): void => {
        const form = new FormData();
        for (const [name, value] of Object.entries(enhanceParameters(command, {policyID}))) {
            // Other values, such as objects or undefined, are left out, since String would turn
            // them into text like [object Object].
            if (typeof value === 'string' || typeof value === 'number' || typeof value === 'boolean') {
                form.append(name, String(value));
            }
        }
        void fileDownload(getCommandURL({command}), fileName, '', false, form, CONST.NETWORK.METHOD.POST, onDownloadFailed);
    };
