/*
 * Finds the workflow whose first approver is named in the address, and edits a draft of it that
 * lives in the store. If the screen is focused and no matching draft exists, it starts one itself,
 * so the address also works when opened directly. Saving passes both the original and the draft to
 * the update, while deleting needs the original alone. Both ways close the modal first, because
 * the change can take the original out of the list that the page looks it up in.
 */
import {withAccountGuard} from '@src/components/people/AccountGuard';
import {useEffect, useEffectEvent, useState} from 'react';
import {icons} from '@src/assets/icons';
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import {MenuItem} from '@src/components/lists/MenuItem';
import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';
import {useIsScreenFocused} from '@src/hooks/navigation/useIsScreenFocused';
import {useLocalize} from '@src/hooks/useLocalize';
import {removeApprovalWorkflow, startEditingApprovalWorkflow, updateApprovalWorkflow} from '@src/libs/actions/workspaces';
import Navigation from '@src/libs/Navigation/Navigation';
import {ApprovalWorkflowEditor} from './ApprovalWorkflowEditor';
import {useWorkflows, WORKFLOWS_FEATURE} from './useWorkflows';

/** Changes or deletes the workflow that begins with the address's approver. */
function WorkspaceWorkflowsApprovalsEditPage() {
    const {translate} = useLocalize();
    const {ask} = useConfirmModal();
    const {params, policyID, workflows, draft: anyDraft, isLoadingDraft} = useWorkflows();
    const [isClosing, setIsClosing] = useState(false);
    // A workflow is known by the email of its first approver. If that approver changes, this
    // address no longer finds it.
    const original = workflows.find(({approvers}) => approvers[0]?.email === params.firstApproverEmail);
    // A draft of another workflow, or a new one, is treated as none, so its values never show up
    // under this address.
    const draft = anyDraft?.originalApproverEmail === params.firstApproverEmail ? anyDraft : undefined;

    // Being out of focus counts as not needing one, so a page lying under another does not
    // overwrite the draft in use there.
    const needsDraft = useIsScreenFocused() && !!original && !draft && !isLoadingDraft;
    // An effect event reads the latest workflow and workspace without making them dependencies.
    // The effect thus runs when the need arises, not whenever the list is rebuilt.
    const begin = useEffectEvent(() => original && startEditingApprovalWorkflow(policyID, original));
    useEffect(() => {
        if (needsDraft) {
            begin();
        }
    }, [needsDraft]);

    const close = () => {
        // Without this, the pane would be blocked as soon as the original is gone from the list,
        // while it is still visible.
        setIsClosing(true);
        Navigation.dismissModal();
    };

    const remove = async () => {
        const question = {
            title: translate('workflowsEditApprovalsPage.deleteTitle'),
            prompt: translate('workflowsEditApprovalsPage.deletePrompt'),
            confirmText: translate('common.delete'),
            danger: true,
        };
        // The question is put only if there is a workflow to delete, and a refusal leaves
        // everything as it was.
        if (original && (await ask(question))) {
            close();
            removeApprovalWorkflow(policyID, original);
        }
    };

    return (
        <WorkspacePane
            testID="WorkspaceWorkflowsApprovalsEditPage"
            title={translate('workflowsEditApprovalsPage.title')}
            featureName={WORKFLOWS_FEATURE}
            shouldBeBlocked={!original && !isClosing}
        >
            {draft && (
                <ApprovalWorkflowEditor
                    draft={draft}
                    submitText={translate('common.save')}
                    onSubmit={() => {
                        close();
                        if (original) {
                            updateApprovalWorkflow(policyID, original, draft);
                        }
                    }}
                >
                    {!draft.isDefault && (
                        <MenuItem icon={icons.trashcan} title={translate('common.delete')} onPress={() => void remove()} />
                    )}
                </ApprovalWorkflowEditor>
            )}
        </WorkspacePane>
    );
}

export default withAccountGuard(WorkspaceWorkflowsApprovalsEditPage);
