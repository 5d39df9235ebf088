/*
 * Shows the waiting page for a bank account under review and watches the workspace's policy for
 * the end of that review. Once the account's state there is open, it requests the reimbursement
 * account again for the same policy. Meanwhile the user can write to the support chat, start over
 * or see to the second factor, and onClose leaves the page.
 */
import {useEffect} from 'react';
import {icons} from '@src/assets/icons';
import {MenuItem} from '@src/components/lists/MenuItem';
import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {usePolicy} from '@src/hooks/workspaces/usePolicy';
import {openReimbursementAccountPage} from '@src/libs/actions/payments/businessBankAccount';
import {navigateToValetorChat} from '@src/libs/actions/reports/ReportChatActions/navigateToValetorChat';
import {AccountError} from '../AccountError';
import {Enable2FACard} from '../Enable2FACard';
import {NoticeSection} from '../NoticeSection';
import {StartOverRow} from '../StartOverRow';

const SECOND_FACTOR_TEXTS = {title: 'finishStep.enable2FA', text: 'finishStep.weTake', action: 'finishStep.secure'} as const;

/** All has been handed in, and is under review. */
export function Finish({policyID, onClose}: {policyID: string; onClose: () => void}) {
    const {translate} = useLocalize();
    // A policy or account that is not there yet gives undefined, which counts as not open, so
    // nothing is requested.
    const hasOpened = usePolicy(policyID)?.achAccount?.state === CONST.BANK_ACCOUNT.STATE.OPEN;
    // The workspace hears of the review's end at once, the account's record only when it is read again
    useEffect(() => {
        // Runs when the state turns open, and also on mount if it is open already. The effect
        // depends on a boolean and not on the policy object, so other changes to the policy don't
        // repeat the request.
        if (hasOpened) {
            openReimbursementAccountPage('', '', '', policyID);
        }
    }, [hasOpened, policyID]);
    return (
        <WorkspacePane testID="Finish" title={translate('bankAccount.addBankAccount')} onBackButtonPress={onClose} shouldUseScrollView>
            <NoticeSection illustration="ValetorBubble" title={translate('finishStep.letsFinish')} text={translate('finishStep.thanksFor')}>
                <MenuItem
                    icon={icons['chat-bubble']}
                    title={translate('finishStep.iHaveA')}
                    shouldShowRightIcon
                    onPress={() => navigateToValetorChat(true)}
                />
                <StartOverRow />
            </NoticeSection>
            <AccountError />
            <Enable2FACard policyID={policyID} texts={SECOND_FACTOR_TEXTS} />
        </WorkspacePane>
    );
}
