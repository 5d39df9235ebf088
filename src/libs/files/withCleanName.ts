import {cleanFileNameCharacters} from '@commonkit/fileNames';
import {makeFile, releaseObjectURL} from './FileUtils';
import type {FileObject} from './FileUtils';

/** The file under a name that every system can store. */
export function withCleanName(file: FileObject): FileObject {
    const name = cleanFileNameCharacters(file.name);
    if (name === file.name) {
        return file;
    }
    releaseObjectURL(file);
    return makeFile(file, name);
}
