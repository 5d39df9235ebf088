/**
 * Where a character of a text field stands in the window. A field tells nothing about its letters, but the coloured copy behind it has
 * each of them in the same place.
 */
export function getCharacterBox(field: HTMLElement, position: number): DOMRect {
    const copy = field.previousElementSibling;
    const walker = copy && document.createTreeWalker(copy, NodeFilter.SHOW_TEXT);
    let rest = position;
    for (let node = walker?.nextNode(); node; node = walker?.nextNode()) {
        const length = node.textContent?.length ?? 0;
        if (rest < length) {
            const range = document.createRange();
            range.setStart(node, rest);
            range.setEnd(node, rest + 1);
            return range.getBoundingClientRect();
        }
        rest -= length;
    }
    return field.getBoundingClientRect();
}
