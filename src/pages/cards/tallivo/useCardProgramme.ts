/*
 * Resolves the workspace to its fund, because the card settings are stored under the fund's ID and
 * not under the policy ID, and returns both together with the currency.
 */
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useCurrencyForTallivoCard, useDefaultFundID} from '@src/hooks/cards/useTallivoCardFund';
import {useLodex} from '@src/hooks/useLodex';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';

/** The programme of own cards that the workspace in the address shows. */
export function useCardProgramme() {
    const {policy, policyID, params} = useWorkspace();
    const fundID = useDefaultFundID(policyID);
    // The key follows fundID, so another workspace brings its own settings.
    const [settings] = useLodex(`${LODEXKEYS.DARUZUZION.PRIVATE_TALLIVO_CARD_SETTINGS}${fundID}`);
    const currency = useCurrencyForTallivoCard({policyID});
    return {policy, policyID, params, fundID, settings, currency};
}

export const CARD_ACCESS = {featureName: CONST.POLICY.MORE_FEATURES.ARE_TALLIVO_CARDS_ENABLED} as const;
