/** The steps that find the card's holder. */
import {useEffect, useEffectEvent} from 'react';
import {WorkspaceInviteMessage} from '@src/components/workspaces/WorkspaceInviteMessage';
import CONST from '@src/constants/CONST';
import {useFeed} from '@src/hooks/cards/useFeed';
import {useLocalize} from '@src/hooks/useLocalize';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {setCardholderInviteDraft} from '@src/libs/actions/cards/tallivoCards';
import {getDataForAssignee} from '@src/libs/cards/assignSteps';
import {CardholderList} from '../../CardholderList';
import {StepCircles} from '../../StepCircles';
import {CardsPane} from '../CardsPane';
import {moveTo, STEP} from './flow';
import type {StepProps} from './flow';

function useChooseHolder({policyID, feed, isEditing}: StepProps) {
    const {unassigned} = useFeed(policyID, feed);
    return (email: string) => {
        const known = getDataForAssignee(email, unassigned);
        const next = known.cardNumber ? STEP.TRANSACTION_START_DATE : STEP.CARD;
        moveTo(isEditing ? STEP.CONFIRMATION : next, {...known, invitingMemberEmail: ''});
    };
}

export function AssigneeStep(props: StepProps) {
    const {data, isEditing, onExit} = props;
    const {translate} = useLocalize();
    const choose = useChooseHolder(props);
    return (
        <CardsPane
            testID="AssigneeStep"
            stepIndex={0}
            heading={translate('workspace.companyCards.whoNeedsCardAssigned')}
            onBackButtonPress={isEditing ? () => moveTo(STEP.CONFIRMATION) : onExit}
        >
            <CardholderList
                value={data.email}
                onChooseMember={choose}
                onChooseNewcomer={(invitee) => moveTo(STEP.INVITE_NEW_MEMBER, invitee, isEditing)}
            />
        </CardsPane>
    );
}

export function InviteNewMemberStep(props: StepProps) {
    const {policyID, data, isEditing} = props;
    const {invitingMemberEmail: email = '', invitingMemberAccountID: accountID} = data;
    const {translate} = useLocalize();
    const {policy} = useWorkspace(policyID);
    const choose = useChooseHolder(props);
    const isMember = !!policy?.employeeList?.[email];
    const skip = useEffectEvent(() => choose(email));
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
            onBack={() => moveTo(STEP.ASSIGNEE, {invitingMemberEmail: undefined}, isEditing)}
            onInvited={() => choose(email)}
        >
            <StepCircles stepNames={CONST.COMPANY_CARD.STEP_NAMES} current={0} />
        </WorkspaceInviteMessage>
    );
}
