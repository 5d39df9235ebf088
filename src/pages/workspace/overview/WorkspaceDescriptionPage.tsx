/*
 * Edits a workspace description as markdown, although it is stored as HTML. The stored text is
 * converted for the input, checked for length while in the form, and handed to the update action
 * as trimmed markdown. The page then goes back.
 */
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import {Text} from '@src/components/controls/Text';
import {TextInput} from '@src/components/controls/TextInput';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {updateWorkspaceDescription} from '@src/libs/actions/workspaces';
import Navigation from '@src/libs/Navigation/Navigation';
import {Parser} from '@src/libs/text/Parser';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';
import {getLengthError} from '@src/libs/validation/getLengthError';
import {useRule} from '@src/hooks/useRule';

/**
 * Shared by the provider and the input, which have to name the same form.
 */
const FORM_ID = LODEXKEYS.FORMS.WORKSPACE_DESCRIPTION_FORM;

/** What members should know of the workspace. */
export default function WorkspaceDescriptionPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The conversion from HTML runs during rendering, so it is called through consult.
    const consult = useRule();
    const {policyID, policy} = useWorkspace();
    const label = translate('workspace.editor.descriptionInputLabel');
    // The length check measures the markdown as typed, markup and outer spaces included, and not
    // the HTML it came from. A bold "hi" written as *hi* counts as 4 characters.
    const limit = CONST.DESCRIPTION_LIMIT;
    return (
        <WorkspacePane testID="WorkspaceDescriptionPage" title={label}>
            <FormProvider
                formID={FORM_ID}
                style={[styles.flexGrow1, styles.ph5]}
                submitButtonText={translate('workspace.editor.save')}
                enabledWhenOffline
                allowHTML
                shouldHideFixErrorsAlert
                shouldReturnRefused
                shouldKeepTyped
                validate={({description: {length}}) => ({
                    description: getLengthError(length, limit),
                })}
                onSubmit={({description}) => {
                    // The description as it was before the edit goes along as the third argument,
                    // in its stored form and not as the markdown shown in the input. Outer spaces
                    // are removed from the new text only.
                    updateWorkspaceDescription(policyID, description.trim(), policy?.description);
                    // No route is named, so this returns to wherever the page was opened from.
                    Navigation.goBack();
                }}
            >
                <Text style={[styles.textSupporting, styles.mb4]}>{translate('workspace.common.descriptionHint')}</Text>
                <InputWrapper
                    formID={FORM_ID}
                    InputComponent={TextInput}
                    inputID="description"
                    type="markdown"
                    multiline
                    autoGrowHeight
                    autoFocus
                    label={label}
                    accessibilityLabel={label}
                    defaultValue={consult(() => Parser.htmlToMarkdown(policy?.description ?? ''))}
                />
            </FormProvider>
        </WorkspacePane>
    );
}
