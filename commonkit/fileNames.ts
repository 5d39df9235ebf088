/** Characters that some file system refuses, or that lead to another folder. */
// oxlint-disable-next-line no-control-regex -- control characters are among them
const REFUSED = /["#*/:<>?\\|\u0000-\u001f\u007f]/g;
/** Marks that turn the direction of writing, so that the end of a name can seem to be another one. */
const DIRECTION_MARKS = /[\u202a-\u202e\u2066-\u2069]/g;
const MAX_BYTES = 200;

/** A name that reads as it is written: "Rechnung\u202efdp.exe" would seem to end in "exe.pdf". */
export const dropDirectionMarks = (name: string): string => name.replaceAll(DIRECTION_MARKS, '');

/** Shortens the part before the extension, counted in bytes as file systems do. */
function shorten(name: string): string {
    const encoder = new TextEncoder();
    const [, base = name, extension = ''] = /^(.+?)(\.[^.]{1,16})?$/s.exec(name) ?? [];
    const letters = Array.from(base);
    while (letters.length > 1 && encoder.encode(letters.join('') + extension).length > MAX_BYTES) {
        letters.pop();
    }
    return letters.join('') + extension;
}

/** A name under which every file system keeps a file, such as "a_b.pdf" for "a/b.pdf". Empty when nothing is left of it. */
export function cleanFileNameCharacters(name: string): string {
    const cleaned = dropDirectionMarks(name)
        .replaceAll(REFUSED, '_')
        .replace(/^[.\s]+|[.\s]+$/g, '');
    return cleaned ? shorten(cleaned) : '';
}

/** The name at the end of an address, such as "receipt.jpg"; empty when the address ends with a folder. */
export function getFileNameFromURL(url: string): string {
    const name = url.replace(/[?#].*$/s, '').replace(/^.*[/\\]/s, '');
    try {
        return decodeURIComponent(name);
    } catch {
        return name;
    }
}
