/*
 * Works out, for one workspace, the card currency, the card settings that serve it and the fund
 * whose cards it shows. A settings record belongs to a workspace in one of two ways: its
 * preferredPolicy names the workspace, or the fund ID in its key equals the workspace's own
 * account ID. The answers are read from the store through hooks, so they follow later changes to
 * the policy or the settings.
 */
import {pickBy} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {usePermissions} from '@src/hooks/people/usePermissions';
import {useLodex} from '@src/hooks/useLodex';
import {fundIDOfSettingsKey, supportsUkEuCard} from '@src/libs/cards/CardUtils';
import type {AllCardSettings} from '@src/libs/cards/CardUtils';
import {useWorkspaceAccountIDOfPolicy} from './useWorkspaceAccountIDOfPolicy';

const {POLICY, PRIVATE_TALLIVO_CARD_SETTINGS: SETTINGS, LAST_SELECTED_TALLIVO_CARD_FEED} = LODEXKEYS.DARUZUZION;

function useOutputCurrency(policyID: string | undefined) {
    return useLodex(policyID ? `${POLICY}${policyID}` : undefined, {selector: (policy) => policy?.outputCurrency})[0];
}

export function useTallivoCardUkEuSupported(policyID: string | undefined): boolean {
    const {isBetaEnabled} = usePermissions();
    return supportsUkEuCard(useOutputCurrency(policyID)) && isBetaEnabled(CONST.BETAS.TALLIVO_CARD_EU_UK);
}

export function useCurrencyForTallivoCard({policyID}: {policyID: string | undefined}): string {
    const currency = useOutputCurrency(policyID);
    // With the beta off, or a currency that the support check turns down, the answer is USD
    // whatever the workspace's output currency is.
    return (useTallivoCardUkEuSupported(policyID) && currency) || CONST.CURRENCY.USD;
}

/** The programmes that serve a workspace, by store key. A record with one field alone is a loading mark and no programme. */
export function useTallivoCardFeedSettings(policyID: string | undefined): AllCardSettings {
    const workspaceAccountID = useWorkspaceAccountIDOfPolicy(policyID);
    const [allSettings = {}] = useLodex(SETTINGS);
    // The check on policyID keeps a record without a preferredPolicy from matching an undefined
    // workspace.
    return pickBy<AllCardSettings>(
        allSettings,
        (settings = {}, key) =>
            (!!policyID && settings.preferredPolicy === policyID) ||
            (fundIDOfSettingsKey(key) === workspaceAccountID && Object.keys(settings).length > 1),
    );
}

/** The fund whose cards a workspace shows: the one chosen last, else that of a domain which serves it, else its own. */
export function useDefaultFundID(policyID: string | undefined): number {
    const workspaceAccountID = useWorkspaceAccountIDOfPolicy(policyID);
    const [lastSelected] = useLodex(policyID ? `${LAST_SELECTED_TALLIVO_CARD_FEED}${policyID}` : undefined);
    const [allSettings = {}] = useLodex(SETTINGS);
    // A remembered choice counts only while its settings still name a payment bank account;
    // otherwise the search below decides.
    if (lastSelected && allSettings[`${SETTINGS}${lastSelected}`]?.paymentBankAccountID) {
        return lastSelected;
    }
    // The workspace's own record is passed over, because it is the fallback anyway. If the own
    // account is 7 and records for 7 and 9 both prefer this policy, 9 is taken.
    const [domainKey = ''] =
        Object.entries(allSettings).find(
            ([key, settings]) => !!policyID && settings?.preferredPolicy === policyID && fundIDOfSettingsKey(key) !== workspaceAccountID,
        ) ?? [];
    return fundIDOfSettingsKey(domainKey) ?? workspaceAccountID;
}
