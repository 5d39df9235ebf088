import {makeFile, releaseObjectURL} from '@src/libs/FileUtils';
import {fileDownload} from '@src/libs/fileDownload';

/** Hands something that was made here to the user as a download. */
export async function saveFile(contents: Blob, name: string) {
    const file = makeFile(contents, name);
    try {
        await fileDownload(file.uri, name);
    } finally {
        releaseObjectURL(file);
    }
}
