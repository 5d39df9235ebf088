/*
 * Asks for the first and last name, saves them, and leads on to a step that depends on when the
 * question is asked. For a colleague at the start it is the opening step, with a greeting and no
 * way back; later it follows the purpose and can end the questions. The same isFirst value governs
 * the look, the back button and the next route, so these have to change together.
 */
import {TextInput} from '@src/components/controls/TextInput';
import {InputWrapper} from '@src/components/forms/Form';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useMessageText} from '@src/hooks/reports/useMessageText';
import {useLocalize} from '@src/hooks/useLocalize';
import {setOnboardingName} from '@src/libs/actions/onboarding';
import {setDisplayName} from '@src/libs/actions/people/PersonalDetailsActions';
import {formatPhoneNumber} from '@src/libs/formats/LocalePhoneNumber';
import Navigation from '@src/libs/Navigation/Navigation';
import {getDisplayNameErrors} from '@src/libs/validation/nameErrors';
import {OnboardingFormStep} from './parts/OnboardingFormStep';
import {useAfterName} from './parts/useAfterName';
import {useOnboarding} from './parts/useOnboarding';

const FORM_ID = LODEXKEYS.FORMS.ONBOARDING_PERSONAL_DETAILS_FORM;

/** The user's name: the first question for somebody whose colleagues are here, else one of the last. */
export default function BaseOnboardingPersonalDetails() {
    const {translate} = useLocalize();
    const {account, person, email, purpose, isColleague, teamRoute} = useOnboarding();
    const getMessageText = useMessageText();
    // Joins several messages with line breaks. No messages give an empty string, which becomes
    // undefined so that the field counts as valid.
    const getError = (name: string) => getDisplayNameErrors(name).map(getMessageText).join('\n') || undefined;
    const afterName = useAfterName();
    // Signing up for a business sets a purpose that the user has not been asked for.
    const isFirst = isColleague && (!purpose || !!teamRoute);

    const submit = (firstName: string, lastName: string) => {
        // Both saves come before any navigation, so the next step starts with the name already
        // handed over.
        setDisplayName(firstName, lastName, formatPhoneNumber, person.accountID, email);
        setOnboardingName(firstName, lastName);
        if (isFirst) {
            // A validated account goes straight to the workspaces; any other goes through the
            // private domain step first.
            Navigation.navigate((account?.validated ? ROUTES.ONBOARDING_WORKSPACES : ROUTES.ONBOARDING_PRIVATE_DOMAIN).getRoute());
        } else if (purpose) {
            // The names are passed along because the person captured by this render still holds
            // the old ones.
            afterName(purpose, firstName, lastName);
        } else {
            Navigation.navigate(ROUTES.ONBOARDING_PURPOSE.getRoute());
        }
    };

    // A first name of spaces alone is rejected as missing, while the last name has no such check
    // here. Validation sees the text as typed, and submit receives it trimmed.
    return (
        <OnboardingFormStep
            formID={FORM_ID}
            progress={isFirst ? 10 : 60}
            greeting={isFirst ? translate('onboarding.explanationModal.title') : undefined}
            title={translate('onboarding.whatsYourName')}
            onBack={isFirst ? undefined : () => Navigation.goBack(ROUTES.ONBOARDING_PURPOSE.route)}
            validate={({firstName, lastName}) => ({
                firstName: firstName.trim() ? getError(firstName) : 'onboarding.error.requiredFirstName',
                lastName: getError(lastName),
            })}
            onSubmit={({firstName, lastName}) => submit(firstName.trim(), lastName.trim())}
        >
            {(['firstName', 'lastName'] as const).map((name) => (
                <InputWrapper
                    key={name}
                    formID={FORM_ID}
                    InputComponent={TextInput}
                    inputID={name}
                    label={translate(`common.${name}`)}
                    defaultValue={person[name]}
                    spellCheck={false}
                    shouldSaveDraft
                    autoFocus={name === 'firstName'}
                />
            ))}
        </OnboardingFormStep>
    );
}
