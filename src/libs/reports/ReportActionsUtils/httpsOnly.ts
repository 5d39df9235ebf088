/** An address that an entry may link to; empty when it leads anywhere else than to a page fetched safely. */
export const httpsOnly = (address: string | undefined) => (address?.startsWith('https://') ? address : '');
