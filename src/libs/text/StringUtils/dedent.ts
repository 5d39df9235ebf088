/** Removes the indentation that all lines of a text share, and one line break before them. */
export function dedent(text: string): string {
    const lines = text
        .replace(/^\r?\n/, '')
        .replaceAll('\r\n', '\n')
        .split('\n');
    const indentations = lines.filter((line) => line.trim() !== '').map((line) => line.length - line.replace(/^ +/, '').length);
    const shared = indentations.length > 0 ? Math.min(...indentations) : Number.POSITIVE_INFINITY;
    return lines.map((line) => line.slice(shared)).join('\n');
}
