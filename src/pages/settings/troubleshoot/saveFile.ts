import {makeFile, releaseObjectURL} from '@src/libs/files/FileUtils';
import {fileDownload} from '@src/libs/files/fileDownload';

/** Hands something that was made here to the user as a download. */
export async function saveFile(contents: Blob, name: string) {
    const file = makeFile(contents, name);
    try {
        await fileDownload(file.uri, name);
    } finally {
        releaseObjectURL(file);
    }
}
