export function joinWithAnd(items: readonly string[]) {
    return items.length < 2 ? items.join('') : `${items.slice(0, -1).join(', ')} i ${items.at(-1)}`;
}
