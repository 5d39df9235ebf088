/*
 * Edits one of two custom fields of a workspace member. The route says which field, and that one
 * name then picks the label, the starting value and the property that is saved. Submitting stores
 * the text and returns to the member's details, as the back button does.
 */
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import {Text} from '@src/components/controls/Text';
import {TextInput} from '@src/components/controls/TextInput';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {updateMemberCustomField} from '@src/libs/actions/workspaces';
import Navigation from '@src/libs/Navigation/Navigation';
import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';
import {useMember} from './useMember';

/**
 * The provider and its input must be given the same form ID.
 */
const FORM_ID = LODEXKEYS.FORMS.WORKSPACE_MEMBER_CUSTOM_FIELD_FORM;

/** A note for accounting on everything that a member spends. */
export default function WorkspaceMemberCustomFieldPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {params, policyID, accountID, login, member} = useMember();
    // Any route value other than customField2, a missing one included, ends up as customField1, so
    // the name used below is one of the two known fields.
    const field = params.customFieldType === 'customField2' ? 'customField2' : 'customField1';
    const label = translate(`workspace.common.${field}`);
    // Names the details page as the place to go back to, so that leaving has a target even when
    // this page was opened directly.
    const goBack = () => Navigation.goBack(ROUTES.WORKSPACE_MEMBER_DETAILS.getRoute(policyID, accountID));
    return (
        <WorkspacePane testID="WorkspaceMemberCustomFieldPage" title={label} shouldBeBlocked={!member} onBackButtonPress={goBack}>
            <FormProvider
                formID={FORM_ID}
                style={[styles.flexGrow1, styles.ph5]}
                submitButtonText={translate('common.save')}
                enabledWhenOffline
                shouldReturnRefused
                onSubmit={({customField}) => {
                    // Surrounding spaces are dropped: " A12 " is saved as "A12", and input of
                    // spaces alone is saved as empty text.
                    updateMemberCustomField(policyID, login, field, customField.trim());
                    goBack();
                }}
            >
                <Text style={[styles.textSupporting, styles.mb4]}>{translate('workspace.common.customFieldHint')}</Text>
                <InputWrapper
                    formID={FORM_ID}
                    InputComponent={TextInput}
                    inputID="customField"
                    label={label}
                    defaultValue={member?.[field]}
                    autoFocus
                />
            </FormProvider>
        </WorkspacePane>
    );
}
