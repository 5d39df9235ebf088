/*
 * Asks for an invitation message for somebody who isn't in the workspace yet, as the first step of
 * issuing a card. There are two ways onward, both ending in onMember: the message page reports
 * that the invitation was made, or the workspace's member list already holds the email.
 */
import {useEffect, useEffectEvent} from 'react';
import {WorkspaceInviteMessage} from '@src/components/workspaces/WorkspaceInviteMessage';
import {useLocalize} from '@src/hooks/useLocalize';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {setCardholderInviteDraft} from '@src/libs/actions/cards/tallivoCards';
import {getMemberLogins} from '@src/libs/workspaces/PolicyUtils';
import {StepCircles} from './StepCircles';

interface InviteCardholderProps {
    policyID: string;
    email: string;
    accountID: number | undefined;
    stepNames: readonly string[];
    onBack: () => void;
    onMember: () => void;
}

/** Makes a card's future holder a member. The flow goes on as soon as the workspace lists them. */
export function InviteCardholder({policyID, email, accountID, stepNames, onBack, onMember}: InviteCardholderProps) {
    const {translate} = useLocalize();
    const {policy} = useWorkspace(policyID);
    const isMember = getMemberLogins(policy).includes(email);
    // Gives the effect the latest onMember without making it a dependency. Otherwise a caller that
    // passes a new function on each render would run the effect again each time.
    const skip = useEffectEvent(onMember);
    useEffect(() => {
        if (isMember) {
            skip();
        } else {
            // Writes the draft anew whenever the person or the workspace changes.
            setCardholderInviteDraft(email, accountID, policyID);
        }
    }, [isMember, email, accountID, policyID]);
    return (
        <WorkspaceInviteMessage policyID={policyID} title={translate('workspace.card.issueCard')} onBack={onBack} onInvited={onMember}>
            <StepCircles stepNames={stepNames} current={0} />
        </WorkspaceInviteMessage>
    );
}
