/*
 * Asks the user to confirm taking over a workspace, sends the request and moves on once there is
 * an outcome. The outcome isn't taken from the request call: it arrives as a success or failure
 * flag on the workspace, which selects the next route, and an effect then goes there. The page is
 * exported inside an account guard.
 */
import {withAccountGuard} from '@src/components/people/AccountGuard';
import {useEffect, useState} from 'react';
import {Text} from '@src/components/controls/Text';
import {FormSubmitWithAlert} from '@src/components/forms/FormSubmitWithAlert';
import ROUTES from '@src/constants/ROUTES';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {requestWorkspaceOwnerChange} from '@src/libs/actions/workspaces';
import Navigation from '@src/libs/Navigation/Navigation';
import {OwnerChangePane} from './OwnerChangePane';

/** Asks before the user takes a workspace over, so that no link does it alone, and waits for the outcome. */
function WorkspaceOwnerChangeWrapperPage() {
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber} = useLocalize();
    const {params, policyID, policy} = useWorkspace();
    // Keeps the button in its loading state from the press until the outcome page takes over.
    const [wasAsked, setWasAsked] = useState(false);
    // Success is tested first, so it wins if both flags are set. With neither set there is no next
    // route and the question stays on screen.
    const outcome =
        (policy?.isChangeOwnerSuccessful && ROUTES.WORKSPACE_OWNER_CHANGE_SUCCESS) ||
        (policy?.isChangeOwnerFailed && ROUTES.WORKSPACE_OWNER_CHANGE_ERROR);
    // backTo is handed on so that the outcome page can return to where the flow began.
    const nextRoute = outcome ? outcome.getRoute(policyID, params.accountID ?? '', params.backTo) : undefined;

    useEffect(() => {
        if (nextRoute) {
            // Replacing this step keeps it out of the way back. The flag would still be set there
            // and would send the user forward again.
            Navigation.goOn(nextRoute, {forceReplace: true});
        }
    }, [nextRoute]);

    return (
        <OwnerChangePane testID="WorkspaceOwnerChangeWrapperPage">
            {() => (
                <>
                    <Text style={[styles.ph5, styles.flex1]}>
                        {translate('workspace.changeOwner.prompt', {
                            workspaceName: policy?.name ?? '',
                            owner: formatPhoneNumber(policy?.owner ?? ''),
                        })}
                    </Text>
                    <FormSubmitWithAlert
                        isDecisive
                        buttonText={translate('workspace.people.transferOwner')}
                        isLoading={wasAsked}
                        containerStyles={[styles.ph5, styles.pb5]}
                        onSubmit={() => {
                            setWasAsked(true);
                            requestWorkspaceOwnerChange(policyID);
                        }}
                    />
                </>
            )}
        </OwnerChangePane>
    );
}

export default withAccountGuard(WorkspaceOwnerChangeWrapperPage);
