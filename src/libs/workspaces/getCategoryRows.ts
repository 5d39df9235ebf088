const LEVEL_SEPARATOR = ': ';

export interface CategoryRow {
    /** As it is stored. */
    name: string;
    text: string;
    depth: number;
    /** Only heads its children: it is no category that could be chosen. */
    isHeading: boolean;
}

/** Categories named "Travel: Air" as a tree, each under its parents. */
export function getCategoryRows(names: readonly string[], localeCompare: (one: string, other: string) => number): CategoryRow[] {
    const offered = new Set(names);
    const childrenOf = new Map<string, Set<string>>();
    for (const name of names) {
        const levels = name.split(LEVEL_SEPARATOR);
        for (const depth of levels.keys()) {
            const parent = levels.slice(0, depth).join(LEVEL_SEPARATOR);
            childrenOf.set(parent, (childrenOf.get(parent) ?? new Set<string>()).add(levels.slice(0, depth + 1).join(LEVEL_SEPARATOR)));
        }
    }
    const listBelow = (parent: string, depth: number): CategoryRow[] =>
        [...(childrenOf.get(parent) ?? [])]
            .toSorted(localeCompare)
            .flatMap((name) => [
                {name, text: name.split(LEVEL_SEPARATOR).at(-1) ?? name, depth, isHeading: !offered.has(name)},
                ...(name === parent ? [] : listBelow(name, depth + 1)),
            ]);
    return listBelow('', 0);
}
