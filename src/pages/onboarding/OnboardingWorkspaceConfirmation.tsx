/*
 * Collects the name and currency of the first workspace, then creates it or updates it, and goes
 * on to the invitations. Both inputs belong to one form, whose draft outlives the screen, so the
 * currency can be picked elsewhere and the name is still there on return. Whether to create or
 * update is settled at submit time by asking getOnboardingWorkspace, which the invitation step
 * asks again.
 */
import {useState} from 'react';
import {TextInput} from '@src/components/controls/TextInput';
import {View} from '@src/components/controls/View';
import {InputWrapper} from '@src/components/forms/Form';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {setDraftValues} from '@src/libs/actions/interface/FormActions';
import {getOnboardingWorkspace, createOnboardingWorkspace} from '@src/libs/actions/onboarding';
import {updateGeneralSettings} from '@src/libs/actions/workspaces';
import Navigation from '@src/libs/Navigation/Navigation';
import {generateDefaultWorkspaceName, getWorkspaceNameError} from '@src/libs/workspaces/PolicyUtils';
import {OnboardingCurrencyPicker} from './parts/OnboardingCurrencyPicker';
import {OnboardingFormStep} from './parts/OnboardingFormStep';

const FORM_ID = LODEXKEYS.FORMS.ONBOARDING_WORKSPACE_DETAILS_FORM;

/** What the first workspace is called and counts in. Who comes back here changes the one that they have made. */
export default function OnboardingWorkspaceConfirmation() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    // The initializer runs once per mount, so the proposed name stays the same through later
    // renders, even when the data it was worked out from changes.
    const [proposedName] = useState(() => consult(generateDefaultWorkspaceName));

    const submit = async (policyName: string, currency: string) => {
        // Looked up on each submit and not during render, so a workspace made by an earlier submit
        // is found. This is what keeps a second pass through the form from creating a second
        // workspace.
        const existing = getOnboardingWorkspace();
        if (existing) {
            updateGeneralSettings(existing.policyID, policyName, currency);
        } else {
            // Awaited so that the steps below run after the creation has resolved; the invitation
            // screen looks the workspace up and turns back if there is none.
            await createOnboardingWorkspace({policyName, currency, engagementChoice: CONST.ONBOARDING_CHOICES.TRACK_WORKSPACE});
        }
        // The next proposal would count this workspace.
        await setDraftValues(FORM_ID, {name: policyName});
        // Comes after the draft is saved, so the submitted name is in place before the user can
        // return to this form.
        Navigation.navigate(ROUTES.ONBOARDING_WORKSPACE_INVITE.getRoute());
    };

    // Only the name is validated here. Its draft takes precedence over the proposal in
    // defaultValue, which serves a form that has no saved name yet.
    return (
        <OnboardingFormStep
            formID={FORM_ID}
            progress={80}
            title={translate('onboarding.confirmWorkspace.title')}
            subtitle={translate('onboarding.confirmWorkspace.subtitle')}
            onBack={() => Navigation.goBack(ROUTES.ONBOARDING_WORKSPACE.route)}
            validate={({name}) => ({name: getWorkspaceNameError(name)})}
            onSubmit={({name, currency}) => void submit(name, currency)}
        >
            <InputWrapper
                formID={FORM_ID}
                InputComponent={TextInput}
                inputID="name"
                label={translate('workspace.common.workspaceName')}
                defaultValue={proposedName}
                spellCheck={false}
                shouldSaveDraft
                autoFocus
            />
            <View style={styles.mhn5}>
                <InputWrapper
                    formID={FORM_ID}
                    InputComponent={OnboardingCurrencyPicker}
                    inputID="currency"
                    label={translate('workspace.editor.currencyInputLabel')}
                />
            </View>
        </OnboardingFormStep>
    );
}
