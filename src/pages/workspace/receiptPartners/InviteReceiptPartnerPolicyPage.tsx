/*
 * Invites several members in one call and then shows a confirmation. The candidates are the hook's
 * members who can be invited, the checklist reports its selection back here, and confirming sends
 * the selected logins. The confirmation also shows right away when there is nobody to invite.
 */
import {useState} from 'react';
import {ConfirmationPage} from '@src/components/screen/ConfirmationPage';
import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';
import {useMemoizedLazyIllustrations} from '@src/hooks/theme/useMemoizedLazyIllustrations';
import {useLocalize} from '@src/hooks/useLocalize';
import {inviteWorkspaceEmployeesToUber} from '@src/libs/actions/workspaces';
import Navigation from '@src/libs/Navigation/Navigation';
import {MemberChecklist} from '../common/MemberChecklist';
import {useReceiptPartner} from './useReceiptPartner';

/** Invites at once the members who have no account at the ride service. */
export default function InviteReceiptPartnerPolicyPage() {
    const {translate} = useLocalize();
    const {policyID, members, access} = useReceiptPartner();
    const pictures = useMemoizedLazyIllustrations(['PinkCar']);
    // Stays undefined until the checklist first changes, which stands for all candidates. An empty
    // array is a real choice of nobody, and `??` keeps it: with two candidates, `selected` holds
    // both logins at first and none after both are unticked.
    const [chosen, setChosen] = useState<string[]>();
    const [isSent, setIsSent] = useState(false);
    const candidates = members.filter(({canBeInvited}) => canBeInvited);
    const selected = chosen ?? candidates.map(({login}) => login);

    // The empty list alone wouldn't be enough. If two of five candidates are invited, three
    // remain, and without isSent the checklist would stay on screen after sending.
    if (isSent || candidates.length === 0) {
        return (
            <WorkspacePane testID="InviteReceiptPartnerPolicyPage" title={translate('workspace.receiptPartners.uber.allSet')} {...access}>
                <ConfirmationPage
                    illustration={pictures.PinkCar}
                    heading={translate('workspace.receiptPartners.uber.readyToRoll')}
                    description={translate('workspace.receiptPartners.uber.takeBusinessRideMessage')}
                    buttonText={translate('common.buttonConfirm')}
                    onButtonPress={() => Navigation.dismissModal()}
                />
            </WorkspacePane>
        );
    }

    return (
        <WorkspacePane
            testID="InviteReceiptPartnerPolicyPage"
            title={translate('workspace.receiptPartners.uber.sendInvites')}
            description={translate('workspace.receiptPartners.uber.sendInvitesDescription')}
            {...access}
        >
            <MemberChecklist
                members={candidates}
                selected={selected}
                onChange={setChosen}
                confirmText={translate('workspace.receiptPartners.uber.confirmInvite')}
                onConfirm={() => {
                    inviteWorkspaceEmployeesToUber(policyID, selected);
                    setIsSent(true);
                }}
            />
        </WorkspacePane>
    );
}
