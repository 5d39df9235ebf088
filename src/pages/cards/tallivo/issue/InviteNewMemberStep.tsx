import {useEffect, useEffectEvent} from 'react';
import {WorkspaceInviteMessage} from '@src/components/workspaces/WorkspaceInviteMessage';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {setCardholderInviteDraft, updateIssueNewCardFlow} from '@src/libs/actions/cards/tallivoCards';
import {StepCircles} from '../../StepCircles';
import {useIssueFlow} from './useIssueFlow';

const {STEP, STEP_NAMES} = CONST.TALLIVO_CARD;

/** Makes the future holder a member. The flow goes on as soon as the workspace lists them. */
export function InviteNewMemberStep() {
    const {translate} = useLocalize();
    const {policy, policyID, data, goOn} = useIssueFlow();
    const {invitingMemberEmail: email = '', invitingMemberAccountID: accountID} = data;
    const isMember = !!policy?.employeeList?.[email];
    const finish = () => goOn({assigneeEmail: email, invitingMemberEmail: undefined});
    const skip = useEffectEvent(finish);
    useEffect(() => {
        if (isMember) {
            skip();
        } else {
            setCardholderInviteDraft(email, accountID, policyID);
        }
    }, [isMember, email, accountID, policyID]);

    return (
        <WorkspaceInviteMessage
            policyID={policyID}
            title={translate('workspace.card.issueCard')}
            onBack={() => updateIssueNewCardFlow({policyID, step: STEP.ASSIGNEE, data: {invitingMemberEmail: undefined}})}
            onInvited={finish}
        >
            <StepCircles stepNames={STEP_NAMES} current={0} />
        </WorkspaceInviteMessage>
    );
}
