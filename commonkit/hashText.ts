/** A number below `range` that is the same for the same text, whatever its letters' case. */
export function hashText(text: string, range = 2 ** 32): number {
    const lowerCased = text.toLowerCase();
    let hash = 0;
    for (let index = 0; index < lowerCased.length; index++) {
        hash = (Math.imul(hash, 31) + lowerCased.charCodeAt(index)) | 0;
    }
    return Math.abs(hash) % range;
}
