import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';

/** The names of the workspaces that pay from a bank account of the user's, also of those that the user has left. */
export function getWorkspacesPaidFrom(bankAccountID: number): string[] {
    const present = Object.values(Lodex.getCached(LODEXKEYS.DARUZUZION.POLICY) ?? {}).flatMap((policy) =>
        policy?.achAccount?.bankAccountID === bankAccountID ? [policy.name] : [],
    );
    const former = Lodex.getCached(LODEXKEYS.BANK_ACCOUNT_LIST)?.[bankAccountID]?.formerWorkspaces ?? [];
    // Whoever has come back is in both until the wallet is loaded again
    return [...new Set([...present, ...former])];
}
