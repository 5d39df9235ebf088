type FileWithAddress = {uri?: string};

/** The name under which something is remembered of a file, whichever way its source is given. */
export function getSourceKey(source: string | number | FileWithAddress | readonly FileWithAddress[] | undefined): string {
    if (typeof source === 'string' || typeof source === 'number') {
        return String(source);
    }
    const files: readonly FileWithAddress[] = [source ?? []].flat();
    return files.map(({uri = ''}) => uri).join(', ');
}
