import {useConsent} from '@src/components/layers/ConfirmModal';
import {useLocalize} from '@src/hooks/useLocalize';
import type {Policy} from '@src/types/lodex/workspaces/Policy';

/** Anybody can name a workspace like the user's company and let them in, so its owner is named before it gets at money or books. */
export function useWorkspaceConsent(policy: Policy | undefined) {
    const {translate, formatPhoneNumber} = useLocalize();
    const agree = useConsent();
    const workspace = {workspace: policy?.name ?? '', owner: formatPhoneNumber(policy?.owner ?? '')};
    return {
        /** An account is named by its last digits. */
        agreeToPayFrom: (lastFour: string) => agree(translate('consent.payFrom', {...workspace, account: `…${lastFour}`})),
        agreeToSettleFrom: (lastFour: string) => agree(translate('consent.settleFrom', {...workspace, account: `…${lastFour}`})),
        agreeToConnectionOf: (source: string) => agree(translate('consent.useConnection', {...workspace, source})),
    };
}
