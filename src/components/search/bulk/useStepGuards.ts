/*
 * Decides whether a step with reports may go ahead, and shows a modal with the reason when it may
 * not. The state of delegate access and of the account comes from two contexts, each of which also
 * supplies its modal.
 */
import {use} from 'react';
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import {DelegateNoAccessContext} from '@src/components/people/DelegateNoAccessModalProvider';
import {LockedAccountContext} from '@src/components/people/LockedAccountModalProvider';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import type {SearchAction} from '@src/libs/search/SearchUIUtils';

const {APPROVE, PAY} = CONST.SEARCH.ACTION_TYPES;

/** What stands before a step with reports, be it taken from a row or for a selection. */
export function useStepGuards() {
    const {translate} = useLocalize();
    const {tell} = useConfirmModal();
    const {isDelegateAccessRestricted, showDelegateNoAccessModal} = use(DelegateNoAccessContext);
    const {isAccountLocked, showLockedAccountModal} = use(LockedAccountContext);
    return {
        /** Says why when the user may not. */
        mayTake: (action: SearchAction) => {
            // Holds the function that opens the fitting modal, or a falsy value. Restricted
            // delegates are stopped at approving and paying, a locked account only at paying. When
            // both apply to a payment, only the delegate modal opens.
            const refusal =
                ((action === APPROVE || action === PAY) && isDelegateAccessRestricted && showDelegateNoAccessModal) ||
                (action === PAY && isAccountLocked && showLockedAccountModal);
            // Opening the modal is a side effect, so mayTake belongs in a handler and not in
            // rendering.
            if (refusal) {
                refusal();
            }
            return !refusal;
        },
        showDEWModal: () => tell({title: translate('search.externalApproval.title'), prompt: translate('search.externalApproval.prompt')}),
    };
}
