/*
 * Shows a one-field form that renames the current workspace. The field starts from the stored
 * name, its text is checked by getWorkspaceNameError, and a submit sends the name on and leaves
 * the page. The rename goes through a general settings call that takes name and currency together,
 * so the present currency is passed back along with the new name.
 */
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import {TextInput} from '@src/components/controls/TextInput';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {updateGeneralSettings} from '@src/libs/actions/workspaces';
import Navigation from '@src/libs/Navigation/Navigation';
import {getWorkspaceNameError} from '@src/libs/workspaces/PolicyUtils';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';

/**
 * The form and its input must name the same form, so both take the ID from here.
 */
const FORM_ID = LODEXKEYS.FORMS.WORKSPACE_SETTINGS_FORM;

/** Gives a workspace another name. */
export default function WorkspaceNamePage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {policyID, policy} = useWorkspace();
    const label = translate('workspace.common.workspaceName');
    return (
        <WorkspacePane testID="WorkspaceNamePage" title={label}>
            <FormProvider
                formID={FORM_ID}
                style={[styles.flexGrow1, styles.ph5]}
                submitButtonText={translate('workspace.editor.save')}
                enabledWhenOffline
                shouldHideFixErrorsAlert
                shouldReturnRefused
                validate={({name}) => ({name: getWorkspaceNameError(name)})}
                onSubmit={({name}) => {
                    // While the workspace isn't loaded or an update of it is under way, a submit
                    // sends nothing and the page stays open.
                    if (policy && !policy.isPolicyUpdating) {
                        // Spaces at the ends are cut only here: " Ops " goes out as "Ops".
                        updateGeneralSettings(policyID, name.trim(), policy.outputCurrency);
                        Navigation.goBack();
                    }
                }}
            >
                <InputWrapper
                    formID={FORM_ID}
                    InputComponent={TextInput}
                    inputID="name"
                    label={label}
                    defaultValue={policy?.name}
                    autoFocus
                    spellCheck={false}
                />
            </FormProvider>
        </WorkspacePane>
    );
}
