/*
 * Lets the user pick an approver from the workspace members, for a category as well as for a tag.
 * The current choice is read from the policy's approver rules, and a new one goes to the setter
 * the caller supplies.
 */
import {withAccountGuard} from '@src/components/people/AccountGuard';
import {WorkspaceMembersSelectionList} from '@src/components/workspaces/WorkspaceMembersSelectionList';
import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';
import type {WorkspacePaneProps} from '@src/components/workspaces/WorkspacePane';
import {useLocalize} from '@src/hooks/useLocalize';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import Navigation from '@src/libs/Navigation/Navigation';
import {getApproverRule} from '@src/libs/workspaces/PolicyUtils';

/**
 * The title is left out because the pane sets its own.
 */
interface ApproverPaneProps extends Omit<WorkspacePaneProps, 'title'> {
    /**
     * Tells which kind of rule to look up; it must match what setApprover writes.
     */
    field: 'category' | 'tag';
    /** Name of the category or tag. */
    name: string;
    setApprover: (policyID: string, name: string, login: string) => void;
}

/** Chooses who approves the expenses of a category or tag. Choosing the same person again leaves it to the workspace. */
export const ApproverPane = withAccountGuard(({field, name, setApprover, ...pane}: ApproverPaneProps) => {
    const {translate} = useLocalize();
    const {policyID, policy} = useWorkspace();
    return (
        <WorkspacePane {...pane} title={translate('workspace.rules.categoryRules.approver')}>
            <WorkspaceMembersSelectionList
                policy={policy}
                selectedApprover={getApproverRule(policy, field, name)?.approver ?? ''}
                setApprover={(login) => {
                    // The list knows only the login, so the workspace and the name are added here.
                    // The page closes right after the call, without waiting for a result.
                    setApprover(policyID, name, login);
                    Navigation.goBack(pane.backButtonRoute);
                }}
            />
        </WorkspacePane>
    );
});
