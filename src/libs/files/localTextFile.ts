import CONST from '@src/constants/CONST';
import {appendTimeToFileName} from './FileUtils';
import {fileDownload} from './fileDownload';

/** Makes a file of a text. Whoever asked releases its address. */
function createLocalTextFile(fileName: string, text: string) {
    const blob = new Blob([text], {type: 'text/plain'});
    return {path: URL.createObjectURL(blob), newFileName: appendTimeToFileName(fileName), size: blob.size};
}

/** Saves a text on this computer: `downloadLocalTextFile('codes', 'abc')`. */
export function downloadLocalTextFile(name: string, text: string) {
    const {path, newFileName} = createLocalTextFile(`${name}.txt`, text);
    void fileDownload(path, newFileName).finally(() => {
        // The browser reads the address after the click
        setTimeout(() => URL.revokeObjectURL(path), CONST.DOWNLOADS_TIMEOUT);
    });
}
