/*
 * Connects the shared form for inviting a cardholder to the issue flow: going back returns to the
 * choice of assignee and clears the invited email, while a completed invitation passes that email
 * to `chooseHolder`, just as picking an existing member does.
 */
import CONST from '@src/constants/CONST';
import {updateIssueNewCardFlow} from '@src/libs/actions/cards/tallivoCards';
import {InviteCardholder} from '../../InviteCardholder';
import {useIssueFlow} from './useIssueFlow';

const {STEP, STEP_NAMES} = CONST.TALLIVO_CARD;

export function InviteNewMemberStep() {
    const {policyID, data, chooseHolder} = useIssueFlow();
    const {invitingMemberEmail: email = '', invitingMemberAccountID: accountID} = data;
    return (
        <InviteCardholder
            policyID={policyID}
            email={email}
            accountID={accountID}
            stepNames={STEP_NAMES}
            onBack={() => updateIssueNewCardFlow({policyID, step: STEP.ASSIGNEE, data: {invitingMemberEmail: undefined}})}
            onMember={() => chooseHolder(email)}
        />
    );
}
