import {useConsent} from '@src/components/layers/ConfirmModal';
import {useLocalize} from '@src/hooks/useLocalize';
import type {Policy} from '@src/types/lodex/workspaces/Policy';

/** An account by its last digits. A line may not end between the two signs. */
const nameAccount = (lastFour: string) => `…\u2060${lastFour}`;

/** Anybody can name a workspace like the user's company and let them in, so its owner is named before it gets at money or books. */
export function useWorkspaceConsent(policy: Policy | undefined) {
    const {translate, formatPhoneNumber} = useLocalize();
    const agree = useConsent();
    const workspace = {workspace: policy?.name ?? '', owner: formatPhoneNumber(policy?.owner ?? '')};
    return {
        agreeToPayFrom: (lastFour: string) => agree(translate('consent.payFrom', {...workspace, account: nameAccount(lastFour)})),
        agreeToSettleFrom: (lastFour: string) => agree(translate('consent.settleFrom', {...workspace, account: nameAccount(lastFour)})),
        agreeToConnectionOf: (source: string) => agree(translate('consent.useConnection', {...workspace, source})),
    };
}
