/*
 * Holds the question of leaving or deleting a workspace and the dialog that puts it. `ask` stores
 * the question and opens the dialog; the refusal, the prompt and the buttons are derived from it
 * on render, and `confirm` acts on them. The caller must render `dialog`, or `ask` shows nothing
 * to answer.
 */
import {use, useState} from 'react';
import {ConfirmModal} from '@src/components/layers/ConfirmModal';
import {DelegateNoAccessContext} from '@src/components/people/DelegateNoAccessModalProvider';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useWorkspaceCards} from '@src/hooks/cards/useWorkspaceCards';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {deleteWorkspace, leaveWorkspace} from '@src/libs/actions/workspaces';
import {findOpenBalance, getLeaveWorkspacePrompt, hasSay, isUserReimburserForPolicy} from '@src/libs/workspaces/PolicyUtils';
import {getDetailsOfAccount} from '@src/libs/reports/ReportUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';

interface Question {
    way: 'leave' | 'delete';
    policy: Policy;
}

/** Asks before somebody leaves or deletes a workspace, and says who can't. */
export function useWorkspaceExit(onDone: () => void = () => {}) {
    const {translate, formatPhoneNumber} = useLocalize();
    const consult = useRule();
    const {email = ''} = useCurrentUserPersonalDetails();
    const {isDelegateAccessRestricted, showDelegateNoAccessModal} = use(DelegateNoAccessContext);
    const [question, setQuestion] = useState<Question>();
    // The words stay while the dialog fades
    const [isAsking, setIsAsking] = useState(false);

    const ask = (way: Question['way'], policy: Policy) => {
        // A restricted delegate may never delete, but may leave where `hasSay` is false for the
        // user. When stopped here, no question is stored and the dialog stays shut.
        if (isDelegateAccessRestricted && (way === 'delete' || hasSay(policy, email))) {
            showDelegateNoAccessModal();
            return;
        }
        setQuestion({way, policy});
        setIsAsking(true);
    };
    // Undefined until the first `ask`, so the lookups below run without a policy at first; hooks
    // can't be skipped.
    const policy = question?.policy;
    const isDeleting = question?.way === 'delete';
    const openBalance = consult(() => findOpenBalance(policy));
    // An open balance blocks deleting, and being the reimburser blocks leaving. Neither reason
    // counts for the other way.
    const isRefused = isDeleting ? !!openBalance : isUserReimburserForPolicy(policy, email);
    const owner = formatPhoneNumber(consult(() => getDetailsOfAccount(policy?.ownerAccountID))?.displayName);
    const {hasCompanyFeeds, tallivoCards} = useWorkspaceCards(policy?.id);
    const hasCards = hasCompanyFeeds || tallivoCards.length > 0;

    const confirm = () => {
        setIsAsking(false);
        // When refused, the dialog only explains, and its button does no more than close it.
        if (!policy || isRefused) {
            return;
        }
        (isDeleting ? deleteWorkspace : leaveWorkspace)(policy.id);
        onDone();
    };
    const deleteQuestion = hasCards ? 'workspace.common.deleteWithCardsConfirmation' : 'workspace.common.deleteConfirmation';
    // `openBalance` is a translation key that states the obstacle, so it takes the place of the
    // delete question. A refusal has one neutral button and no cancel.
    const dialog = (
        <ConfirmModal
            danger={!isRefused}
            isVisible={isAsking}
            title={translate(isDeleting ? 'workspace.common.delete' : 'common.leave')}
            prompt={isDeleting ? translate(openBalance ?? deleteQuestion) : consult(() => getLeaveWorkspacePrompt(policy, email, owner))}
            confirmText={translate((isRefused && 'common.buttonConfirm') || (isDeleting ? 'common.delete' : 'common.leave'))}
            cancelText={translate('common.cancel')}
            shouldShowCancelButton={!isRefused}
            onConfirm={confirm}
            onCancel={() => setIsAsking(false)}
        />
    );
    return {ask, dialog};
}
