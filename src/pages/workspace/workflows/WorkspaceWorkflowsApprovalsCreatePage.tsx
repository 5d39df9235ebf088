/*
 * Shows the editor for a draft whose action is "create" and turns it into a workflow on submit.
 * The draft comes from the store through useWorkflows, so this page holds no copy of it and
 * depends on the earlier steps having written one. While the draft loads, a spinner stands in for
 * the editor; once loading is over without such a draft, the pane is blocked. The back button
 * leads to the choice of the first approver, index 0.
 */
import {withAccountGuard} from '@src/components/people/AccountGuard';
import {useState} from 'react';
import {View} from '@src/components/controls/View';
import {FullScreenLoadingIndicator} from '@src/components/feedback/FullScreenLoadingIndicator';
import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';
import ROUTES from '@src/constants/ROUTES';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {createApprovalWorkflow} from '@src/libs/actions/workspaces';
import Navigation from '@src/libs/Navigation/Navigation';
import {ApprovalWorkflowEditor} from './ApprovalWorkflowEditor';
import {useWorkflows, WORKFLOWS_FEATURE} from './useWorkflows';

/** The last step of adding a workflow. */
function WorkspaceWorkflowsApprovalsCreatePage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {policyID, draft, isLoadingDraft} = useWorkflows();
    // Once true, it keeps the pane from being blocked when the draft disappears while the modal is
    // still closing.
    const [isClosing, setIsClosing] = useState(false);
    return (
        <WorkspacePane
            testID="WorkspaceWorkflowsApprovalsCreatePage"
            title={translate('workflowsCreateApprovalsPage.title')}
            description={!!draft && translate('workflowsCreateApprovalsPage.header')}
            featureName={WORKFLOWS_FEATURE}
            shouldBeBlocked={draft?.action !== 'create' && !isLoadingDraft && !isClosing}
            backButtonRoute={draft && ROUTES.WORKSPACE_WORKFLOWS_APPROVALS_APPROVER.getRoute(policyID, 0)}
        >
            {draft?.action === 'create' ? (
                <ApprovalWorkflowEditor
                    draft={draft}
                    submitText={translate('workflowsCreateApprovalsPage.submitButton')}
                    onSubmit={() => {
                        // Set before the draft is used up, so that a change of the stored draft
                        // cannot block the pane on its way out.
                        setIsClosing(true);
                        createApprovalWorkflow(policyID, draft);
                        Navigation.dismissModal();
                    }}
                />
            ) : (
                <View style={styles.flex1}>
                    <FullScreenLoadingIndicator />
                </View>
            )}
        </WorkspacePane>
    );
}

export default withAccountGuard(WorkspaceWorkflowsApprovalsCreatePage);
