/*
 * Asks for the name of a workspace's copy, as the first of two steps. The form checks the name,
 * stores it in the draft of the copy and moves on to the choice of features; no workspace is
 * created here. The step works offline, since it stores a name and navigates. It is blocked where
 * the user's primary policy restricts creating workspaces.
 */
import {TextInput} from '@src/components/controls/TextInput';
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRestrictedPrimaryPolicy} from '@src/hooks/workspaces/useRestrictedPrimaryPolicy';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {setDuplicateWorkspaceData} from '@src/libs/actions/workspaces';
import Navigation from '@src/libs/Navigation/Navigation';
import {getWorkspaceNameError} from '@src/libs/workspaces/PolicyUtils';

/**
 * The form and its input are both given this ID, and they have to agree for the input's value to
 * belong to this form.
 */
const FORM_ID = LODEXKEYS.FORMS.WORKSPACE_DUPLICATE_FORM;

/** What the copy of a workspace is called. */
export default function WorkspaceDuplicatePage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {policyID, policy} = useWorkspace();
    const {isRestrictedPolicyCreation} = useRestrictedPrimaryPolicy();
    return (
        <WorkspacePane
            testID="WorkspaceDuplicatePage"
            title={translate('workspace.common.duplicateWorkspace')}
            description={translate('workspace.duplicateWorkspace.title')}
            shouldBeBlocked={isRestrictedPolicyCreation}
        >
            <FormProvider
                formID={FORM_ID}
                style={[styles.flexGrow1, styles.ph5]}
                submitButtonText={translate('common.next')}
                enabledWhenOffline
                shouldHideFixErrorsAlert
                validate={({name}) => ({name: getWorkspaceNameError(name)})}
                onSubmit={({name}) => {
                    // The name is stored before navigating, because the next page shows and sends
                    // the name it finds in the draft. Spaces at the ends are dropped, so " Shop
                    // copy " is kept as "Shop copy".
                    setDuplicateWorkspaceData({name: name.trim()});
                    Navigation.navigate(ROUTES.WORKSPACE_DUPLICATE_SELECT_FEATURES.getRoute(policyID));
                }}
            >
                <InputWrapper
                    formID={FORM_ID}
                    InputComponent={TextInput}
                    inputID="name"
                    label={translate('workspace.common.workspaceName')}
                    defaultValue={translate('workspace.duplicateWorkspace.proposedName', {name: policy?.name ?? ''})}
                    autoFocus
                    spellCheck={false}
                />
            </FormProvider>
        </WorkspacePane>
    );
}
