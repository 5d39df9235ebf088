/*
 * Frames each step of an owner change in a pane with one title and one access rule, for admins of
 * paid workspaces. It makes a single close function, gives it to the back button and passes it to
 * the children, so that a button inside a step can end the flow exactly as the back button does.
 */
import type {ReactNode} from 'react';
import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {clearWorkspaceOwnerChangeFlow} from '@src/libs/actions/workspaces';
import Navigation from '@src/libs/Navigation/Navigation';

const {ADMIN, PAID} = CONST.POLICY.ACCESS_VARIANTS;

/** The frame of the steps of a change of owner. They all end it in the same way. */
export function OwnerChangePane({testID, children}: {testID: string; children: (close: () => void) => ReactNode}) {
    const {translate} = useLocalize();
    const {params, policyID} = useWorkspace();
    // The stored state of the flow is cleared before leaving. Without a backTo in the route, the
    // user lands on the member details of the account that the route names.
    const close = () => {
        clearWorkspaceOwnerChangeFlow(policyID);
        Navigation.goBack(params.backTo ?? ROUTES.WORKSPACE_MEMBER_DETAILS.getRoute(policyID, params.accountID ?? ''));
    };
    return (
        <WorkspacePane
            testID={testID}
            title={translate('workspace.changeOwner.changeOwnerPageTitle')}
            accessVariants={[ADMIN, PAID]}
            onBackButtonPress={close}
        >
            {children(close)}
        </WorkspacePane>
    );
}
