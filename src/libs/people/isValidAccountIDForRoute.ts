/** Whether the pages of an account can be opened by this ID. */
export function isValidAccountIDForRoute(accountID: number): boolean {
    return Number.isSafeInteger(accountID) && accountID > 0;
}
