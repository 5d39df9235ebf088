/** The parameters of a link that are texts. Everything else in it was not made by us. */
export function readParams(params: object | undefined): Partial<Record<string, string>> {
    return Object.fromEntries(Object.entries(params ?? {}).filter((entry): entry is [string, string] => typeof entry[1] === 'string'));
}
