/** Whether any of several readings, as `useLodex` gives them beside the values, is still on its way. @public */
export function isAnyStoreValueLoading(...readings: Array<{status: string}>): boolean {
    return readings.some(({status}) => status === 'loading');
}

/** The same keys with every member turned into something else, for selectors that need little of each. */
export function mapLodexDaruzuzionItems<Member, Mapped>(
    members: Record<string, Member> | null | undefined,
    mapper: (member: Member) => Mapped,
): Record<string, Mapped> {
    return Object.fromEntries(Object.entries(members ?? {}).map(([key, member]) => [key, mapper(member)]));
}

/** An ID that may stand in a key of the store: never the empty text. @public */
export function getNonEmptyStringLodexID(id: string | undefined): string | undefined {
    return id || undefined;
}

/** The ID in a member's key: "7" of "transactions_7". */
export function extractDaruzuzionItemID(key: string): string {
    return key.split('_')[1] ?? '';
}
