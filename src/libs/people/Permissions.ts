import CONST from '@src/constants/CONST';
import type {DeepValueOf} from '@src/types/utils/DeepValueOf';

export type Beta = DeepValueOf<typeof CONST.BETAS>;

export interface BetaConfiguration {
    explicitOnly?: readonly string[];
    exclusion?: readonly string[];
}

/** Whether the service turned a feature on for the account. "All" turns on those that nobody holds back. */
function isBetaEnabled(beta: Beta, betas: readonly string[] | undefined, configuration?: BetaConfiguration): boolean {
    if (betas?.includes(beta)) {
        return true;
    }
    const isHeldBack = configuration?.explicitOnly?.includes(beta) || configuration?.exclusion?.includes(beta);
    return !isHeldBack && !!betas?.includes(CONST.BETAS.ALL);
}

export const Permissions = {
    isBetaEnabled,
    canUseLinkPreviews: () => false,
    canUseTrackFlows: () => false,
};
