/*
 * Lets an admin tick the members whose expenses go through the workflow being drafted, and writes
 * them into the stored draft. Members who already belong to another workflow that isn't the
 * default one are listed last and disabled, with the name of the approver they submit to.
 * Confirming keeps what the draft already holds apart from its members and errors, then goes back
 * to the opener or on to the first approver.
 */
import {withAccountGuard} from '@src/components/people/AccountGuard';
import {partition} from 'es-toolkit';
import {useState} from 'react';
import {EmptyStateComponent} from '@src/components/feedback/EmptyStateComponent';
import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {setApprovalWorkflow} from '@src/libs/actions/workspaces';
import Navigation from '@src/libs/Navigation/Navigation';
import {MemberChecklist} from '../common/MemberChecklist';
import {useMemberChoices} from '../common/useMemberChoices';
import {useWorkflows, WORKFLOWS_FEATURE} from './useWorkflows';

/** Whose expenses take a workflow. It begins a new one, or returns to the editor that opened it. */
function WorkspaceWorkflowsApprovalsExpensesFromPage() {
    const {translate, formatPhoneNumber} = useLocalize();
    const {params, policyID, policy, draft, availableMembers, otherWorkflows} = useWorkflows();
    // Undefined until the admin changes something, and until then the draft's own members are
    // ticked. An empty list is a real choice and does not fall back to them.
    const [chosen, setChosen] = useState<string[]>();
    const own = draft?.members.map(({email}) => email) ?? [];
    const selected = chosen ?? own;
    // Maps a member's email to the name of the first approver in their present workflow. Members
    // of the default workflow are left out, since they may be taken from it freely.
    const approverOf = new Map(
        otherWorkflows
            .filter(({isDefault}) => !isDefault)
            .flatMap(({members, approvers}) => members.map(({email}) => [email, approvers[0]?.displayName])),
    );
    // Whoever has a workflow of their own leaves that one first. Those of this one can go, wherever another admin has put them meanwhile
    const getHindrance = (login: string) => {
        // False, undefined or an empty name all mean that nothing stands in the way, and the value
        // is passed on as it is.
        const name = !own.includes(login) && approverOf.get(login);
        return name && translate('iou.submitsTo', {name: formatPhoneNumber(name)});
    };
    // With nobody free the page shows the empty state, even if there are members who are taken.
    const [taken, free] = partition(useMemberChoices(policy, getHindrance), ({isDisabled}) => isDisabled);

    const goOn = () => {
        // Taking the members from the available ones drops a ticked login that is no longer among
        // them.
        const submitters = availableMembers.filter(({email}) => selected.includes(email));
        // The order of the spread matters: the values before it serve a draft that does not exist
        // yet, and the draft overrides them, so one being edited keeps its action and approvers.
        // Members and errors come after it and always win.
        setApprovalWorkflow({action: 'create', policyID, approvers: [], isDefault: false, ...draft, members: submitters, errors: null});
        if (params.backTo) {
            Navigation.goBack(params.backTo);
        } else {
            Navigation.navigate(ROUTES.WORKSPACE_WORKFLOWS_APPROVALS_APPROVER.getRoute(policyID, 0));
        }
    };

    return (
        <WorkspacePane
            testID="WorkspaceWorkflowsApprovalsExpensesFromPage"
            title={translate('workflowsExpensesFromPage.title')}
            description={free.length > 0 && translate('workflowsExpensesFromPage.header')}
            featureName={WORKFLOWS_FEATURE}
            backButtonRoute={params.backTo}
        >
            {free.length > 0 ? (
                <MemberChecklist
                    members={[...free, ...taken]}
                    selected={selected}
                    onChange={setChosen}
                    confirmText={translate(params.backTo ? 'common.save' : 'common.next')}
                    onConfirm={goOn}
                />
            ) : (
                <EmptyStateComponent
                    headerMedia="Members"
                    title={translate('workflowsPage.emptyContent.title')}
                    subtitle={translate('workflowsPage.emptyContent.expensesFromSubtitle')}
                />
            )}
        </WorkspacePane>
    );
}

export default withAccountGuard(WorkspaceWorkflowsApprovalsExpensesFromPage);
