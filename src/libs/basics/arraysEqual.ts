/** Whether two lists hold the very same elements in the same order. An absent list equals only itself. */
export function arraysEqual(first: readonly unknown[] | null | undefined, second: readonly unknown[] | null | undefined): boolean {
    if (first === second) {
        return true;
    }
    return !!first && !!second && first.length === second.length && first.every((element, index) => element === second[index]);
}
