/*
 * Runs the flow that gives one feed card to a member, with the current step and the answers kept
 * in a stored record rather than in the page. The page looks up a component by the record's
 * current step, and the steps go on by writing the next step to that record through moveTo, which
 * makes the page render anew. Two small steps wrap the bank connection for a feed that must be
 * signed in again. Once the record says that the card is assigned, the page navigates away.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import type {ComponentType} from 'react';
import {StandStill} from '@src/components/layers/StandStill';
import ROUTES from '@src/constants/ROUTES';
import {useFeed} from '@src/hooks/cards/useFeed';
import {useLeaveEffect} from '@src/hooks/layout/useLeaveEffect';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {clearAddNewCardFlow, openAssignFeedCardPage} from '@src/libs/actions/cards/companyCardFeeds';
import {clearAssignCardStepAndData} from '@src/libs/actions/cards/companyCards';
import {getAssignment, getOpenStep} from '@src/libs/cards/assignSteps';
import {getPlaidInstitutionId} from '@src/libs/cards/CardUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {announceDone} from '@src/libs/platform/announce';
import {WINDOW_KEYS} from '@src/libs/store/windowKeys';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {withOwnerOnly} from '../../withOwnerOnly';
import {CardsPane} from '../CardsPane';
import {BankConnection} from '../connect/BankConnection';
import {PlaidConnectionStep} from '../connect/PlaidConnectionStep';
import {CardNameStep, CardSelectionStep, TransactionStartDateStep} from './cardSteps';
import {ConfirmationStep} from './ConfirmationStep';
import {moveTo, STEP} from './flow';
import type {StepProps} from './flow';
import {AssigneeStep, InviteNewMemberStep} from './holderSteps';

function PlaidStep({policyID, feed, onExit}: StepProps) {
    const title = useLocalize().translate('workspace.companyCards.assignCard');
    return <PlaidConnectionStep {...{policyID, feed, title}} onBack={onExit} onLoggedIn={() => moveTo(STEP.BANK_CONNECTION)} />;
}

function ConnectStep({policyID, feed, data, onExit}: StepProps) {
    const title = useLocalize().translate('workspace.companyCards.assignCard');
    // Back from a Plaid feed leads to its login, where a new public token can be had. Other feeds
    // have no login step, so back leaves the flow.
    const goBack = getPlaidInstitutionId(feed) ? () => moveTo(STEP.PLAID_CONNECTION) : onExit;
    return <BankConnection {...{policyID, feed, title}} onBack={goBack} onConnected={() => moveTo(getOpenStep(data))} />;
}

const STEPS: Record<ValueOf<typeof STEP>, ComponentType<StepProps>> = {
    [STEP.PLAID_CONNECTION]: PlaidStep,
    [STEP.BANK_CONNECTION]: ConnectStep,
    [STEP.ASSIGNEE]: AssigneeStep,
    [STEP.INVITE_NEW_MEMBER]: InviteNewMemberStep,
    [STEP.CARD]: CardSelectionStep,
    [STEP.TRANSACTION_START_DATE]: TransactionStartDateStep,
    [STEP.CARD_NAME]: CardNameStep,
    [STEP.CONFIRMATION]: ConfirmationStep,
};

/**
 * Renewing the bank connection in the midst of assigning writes to the record of feed adding, so
 * both records are reset together.
 */
function clearFlows() {
    clearAssignCardStepAndData();
    clearAddNewCardFlow();
}

/** Gives one card of a feed to a member. */
function AssignCardFeedPage() {
    const {policyID, params} = useWorkspace();
    const {feed, entry, fundID, isReading} = useFeed(policyID, params.feed);
    const [flow, {status}] = useLodex(WINDOW_KEYS.ASSIGN_CARD);
    const {currentStep, data = {}, isEditing = false} = flow ?? {};
    const isAssigned = !!getAssignment(flow)?.isAssigned;
    const [firstEmail, setFirstEmail] = useState<string>();
    // State is set while rendering, which the empty check limits to once. A later change of holder
    // leaves the first email as it was.
    if (!firstEmail && data.email) {
        setFirstEmail(data.email);
    }
    const hasFeed = !!entry;
    // The dependency is a boolean and not the entry itself, so a new entry object for the same
    // feed does not open the page at the service again.
    useEffect(() => {
        if (hasFeed) {
            openAssignFeedCardPage(policyID, feed, fundID);
        }
    }, [hasFeed, policyID, feed, fundID]);
    useLeaveEffect(clearFlows);

    // The page that asked is about the first holder, and would not show another's card.
    const finish = useEffectEvent(() =>
        Navigation.goBack((data.email === firstEmail && params.backTo) || ROUTES.WORKSPACE_COMPANY_CARDS.getRoute(policyID)),
    );
    // If the first holder was A and there is a page to return to, assigning to A goes back to that
    // page, while after a change to B it goes to the list of company cards.
    useEffect(() => {
        if (isAssigned) {
            finish();
            announceDone();
        }
    }, [isAssigned]);

    // Without the wait for the stored record, flow would be undefined and the holder step could
    // flash up before the real one. A missing feed is blocked only after reading ends, and until
    // then the pane just loads.
    if (!hasFeed || status !== 'loaded') {
        return <CardsPane testID="AssignCardFeedPage" stepIndex={0} isLoading shouldBeBlocked={!hasFeed && !isReading} />;
    }
    const Step = (currentStep && STEPS[currentStep]) ?? AssigneeStep;
    return (
        <StandStill>
            <Step {...{policyID, feed, data, isEditing}} onExit={() => Navigation.goBack(params.backTo)} />
        </StandStill>
    );
}

export default withOwnerOnly(AssignCardFeedPage);
