/*
 * Binds the stored betas and their configuration to Permissions, so that callers of isBetaEnabled
 * pass only the beta. The other two answers take no stored data and are plain values, worked out
 * on each render.
 */
import {useLodex} from '@src/hooks/useLodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {Permissions} from '@src/libs/people/Permissions';
import type {Beta} from '@src/libs/people/Permissions';

/** Which features the signed-in user has. */
export function usePermissions() {
    const [betas] = useLodex(LODEXKEYS.BETAS);
    const [configuration] = useLodex(LODEXKEYS.BETA_CONFIGURATION);
    return {
        isBetaEnabled: (beta: Beta) => Permissions.isBetaEnabled(beta, betas, configuration),
        canUseLinkPreviews: Permissions.canUseLinkPreviews(),
        canUseTrackFlows: Permissions.canUseTrackFlows(),
    };
}
