/*
 * Runs the issue flow as a single page whose content depends on the step held in the store. It
 * prepares the flow on entry and again on leaving, draws the current step under a row of progress
 * circles, and is blocked while the workspace has no settlement account. Inviting a newcomer is a
 * detour outside the numbered steps, with a guard in place of the usual pane.
 */
import {useEffect} from 'react';
import {PageAccessGuard} from '@src/components/workspaces/PageAccessGuard';
import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';
import CONST from '@src/constants/CONST';
import {useInitialValue} from '@src/hooks/basics/useInitialValue';
import {useLocalize} from '@src/hooks/useLocalize';
import {prepareIssueNewCardFlow} from '@src/libs/actions/cards/tallivoCards';
import {StepCircles} from '../../StepCircles';
import {withOwnerOnly} from '../../withOwnerOnly';
import {CARD_ACCESS} from '../useCardProgramme';
import {InviteNewMemberStep} from './InviteNewMemberStep';
import {IssueConfirmationStep} from './IssueConfirmationStep';
import {AssigneeStep, CardNameStep, CardTypeStep, LimitStep, LimitTypeStep} from './steps';
import {useIssueFlow} from './useIssueFlow';

const {STEP, STEP_NAMES, ASSIGNEE_EXCLUDED_STEP_NAMES} = CONST.TALLIVO_CARD;

/**
 * `INVITE_NEW_MEMBER` is left out because the page returns early for it. Any other step added to
 * the flow needs an entry here, or there is no component to render.
 */
const STEPS = {
    [STEP.ASSIGNEE]: AssigneeStep,
    [STEP.CARD_TYPE]: CardTypeStep,
    [STEP.LIMIT_TYPE]: LimitTypeStep,
    [STEP.LIMIT]: LimitStep,
    [STEP.CARD_NAME]: CardNameStep,
    [STEP.CONFIRMATION]: IssueConfirmationStep,
};

/** Issues a card to a member, one question at a time. */
function IssueNewCardPage() {
    const {translate} = useLocalize();
    const {policyID, params, settings, flow, isLoading, data, step, stepNumber, goBack} = useIssueFlow();
    const firstAssignee = useInitialValue(data.assigneeEmail);
    // The cleanup also runs when `policyID` changes, still with the old ID, so the workspace being
    // left is handled before the new one is prepared.
    useEffect(() => {
        prepareIssueNewCardFlow(policyID);
        return () => prepareIssueNewCardFlow(policyID);
    }, [policyID]);

    const frame = {...CARD_ACCESS, shouldBeBlocked: !settings?.paymentBankAccountID};
    if (step === STEP.INVITE_NEW_MEMBER) {
        return (
            <PageAccessGuard {...frame} accessVariants={[CONST.POLICY.ACCESS_VARIANTS.ADMIN, CONST.POLICY.ACCESS_VARIANTS.PAID]}>
                <InviteNewMemberStep />
            </PageAccessGuard>
        );
    }
    // Opened for member A and changed to member B, the flow ends at the card list instead of A's
    // page. Opened without an assignee, it keeps the given `backTo` whoever is chosen.
    const CurrentStep = STEPS[step];
    // A page that is about one member is no place to return to with another member's card
    const backTo = !firstAssignee || firstAssignee === data.assigneeEmail ? params.backTo : undefined;
    return (
        <WorkspacePane
            {...frame}
            testID="IssueNewCardPage"
            title={translate('workspace.card.issueCard')}
            isLoading={isLoading}
            onBackButtonPress={goBack}
        >
            <StepCircles stepNames={flow.isChangeAssigneeDisabled ? ASSIGNEE_EXCLUDED_STEP_NAMES : STEP_NAMES} current={stepNumber} />
            <CurrentStep backTo={backTo} />
        </WorkspacePane>
    );
}

export default withOwnerOnly(IssueNewCardPage);
