/** The steps that find the card's holder. */
import CONST from '@src/constants/CONST';
import {useFeed} from '@src/hooks/cards/useFeed';
import {useLocalize} from '@src/hooks/useLocalize';
import {getDataForAssignee} from '@src/libs/cards/assignSteps';
import {CardholderList} from '../../CardholderList';
import {InviteCardholder} from '../../InviteCardholder';
import {CardsPane} from '../CardsPane';
import {moveTo, STEP} from './flow';
import type {StepProps} from './flow';

/**
 * Gives the two steps below one way to settle on a holder, so that a picked member and a newly
 * invited one go on by the same rules.
 */
function useChooseHolder({policyID, feed, data, isEditing}: StepProps) {
    const {unassigned} = useFeed(policyID, feed);
    return (email: string) => {
        // Choosing the same holder again passes no data, so the card and the other answers stay as
        // they were.
        if (isEditing && email === data.email) {
            moveTo(STEP.CONFIRMATION);
            return;
        }
        const known = getDataForAssignee(email, unassigned);
        // When the data found for the email already names a card, the card step is skipped and the
        // flow goes from the holder straight to the start date.
        const next = known.cardNumber ? STEP.TRANSACTION_START_DATE : STEP.CARD;
        // The invited email is emptied because the holder is now settled. Editing overrides the
        // next step and returns to the confirmation.
        moveTo(isEditing ? STEP.CONFIRMATION : next, {...known, invitingMemberEmail: ''});
    };
}

/**
 * Editing mode is handed on to the invitation, or a newcomer chosen there would lead on through
 * the flow instead of back to the confirmation.
 */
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

/**
 * Reads the newcomer that AssigneeStep stored on the way here. Once the person is a member, the
 * email goes through the same choice as one picked from the list.
 */
export function InviteNewMemberStep(props: StepProps) {
    const {policyID, data, isEditing} = props;
    const {invitingMemberEmail: email = '', invitingMemberAccountID: accountID} = data;
    const choose = useChooseHolder(props);
    return (
        <InviteCardholder
            policyID={policyID}
            email={email}
            accountID={accountID}
            stepNames={CONST.COMPANY_CARD.STEP_NAMES}
            onBack={() => moveTo(STEP.ASSIGNEE, {invitingMemberEmail: undefined}, isEditing)}
            onMember={() => choose(email)}
        />
    );
}
