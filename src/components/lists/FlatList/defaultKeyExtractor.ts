/** An item's own key or ID, or else its place in the list. */
export function defaultKeyExtractor(item: unknown, index: number): string {
    if (typeof item === 'object' && item !== null) {
        if ('key' in item) {
            return String(item.key);
        }
        if ('id' in item) {
            return String(item.id);
        }
    }
    return String(index);
}
