//IMP
/** The programme of own cards that the workspace in the address shows. */
export function useCardProgramme() {
    const {policy, policyID, params} = useWorkspace();
    const fundID = useDefaultFundID(policyID);
    const [settings] = useLodex(`${LODEXKEYS.DARUZUZION.PRIVATE_TALLIVO_CARD_SETTINGS}${fundID}`);
    const currency = useCurrencyForTallivoCard({policyID});
    return {policy, policyID, params, fundID, settings, currency};
}

export const CARD_ACCESS = {featureName: CONST.POLICY.MORE_FEATURES.ARE_TALLIVO_CARDS_ENABLED} as const;
