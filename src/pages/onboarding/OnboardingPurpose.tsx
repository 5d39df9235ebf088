/*
 * Asks what the user wants to do and sends them down the matching branch. Managing a team leads to
 * the company questions; the other choices need just a name, which is asked for next unless a
 * colleague has given it already. The choice is stored before any branch is taken, and a colleague
 * who goes back has it cleared again.
 */
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {setOnboardingPurpose, setOnboardingErrorMessage} from '@src/libs/actions/onboarding';
import Navigation from '@src/libs/Navigation/Navigation';
import {ChoiceStep} from './parts/ChoiceStep';
import {Picture} from './parts/Picture';
import {useAfterName} from './parts/useAfterName';
import {useOnboarding} from './parts/useOnboarding';

const {EMPLOYER, MANAGE_TEAM, PERSONAL_SPEND, CHAT_SPLIT, LOOKING_AROUND} = CONST.SELECTABLE_ONBOARDING_CHOICES;

/**
 * The order here is the order of the rows when no custom choices apply.
 */
const PURPOSES = [
    {value: EMPLOYER, picture: 'MoneyWings'},
    {value: MANAGE_TEAM, picture: 'Members'},
    {value: PERSONAL_SPEND, picture: 'RealtimeReport'},
    {value: CHAT_SPLIT, picture: 'Friends'},
    {value: LOOKING_AROUND, picture: 'Telescope'},
] as const;

/** What the user has come for. It decides the other questions and the first tasks. */
export default function OnboardingPurpose() {
    const {translate} = useLocalize();
    const {purpose, person, isColleague} = useOnboarding();
    const afterName = useAfterName();
    const [customChoices = []] = useLodex(LODEXKEYS.ONBOARDING_CUSTOM_CHOICES);
    // Rows follow the order of customChoices, and a choice without an entry in PURPOSES yields an
    // empty array and drops out. Two choices of which one is unknown give one row; if none is
    // known, the full list is shown instead of an empty question.
    const custom = customChoices.flatMap((choice) => PURPOSES.filter(({value}) => value === choice));
    return (
        <ChoiceStep
            progress={isColleague ? 30 : 20}
            greeting={translate('onboarding.explanationModal.title')}
            title={translate('onboarding.purpose.title')}
            choices={(custom.length > 0 ? custom : PURPOSES).map(({value, picture}) => ({
                value,
                text: translate(`onboarding.purpose.${value}`),
                picture: <Picture name={picture} />,
            }))}
            storedValue={purpose}
            onBack={
                isColleague
                    ? () => {
                          // With a purpose, the name would be the last question again.
                          setOnboardingPurpose(null);
                          Navigation.goBack(ROUTES.ONBOARDING_WORKSPACES.route);
                      }
                    : undefined
            }
            onContinue={(choice) => {
                setOnboardingPurpose(choice);
                // An error left by an earlier step would otherwise still be stored when the next
                // screen opens.
                setOnboardingErrorMessage(null);
                if (choice === MANAGE_TEAM) {
                    Navigation.navigate(ROUTES.ONBOARDING_EMPLOYEES.getRoute());
                } else if (isColleague && person.firstName) {
                    // The name is already known, so the name screen is passed over and afterName
                    // gets the choice directly. It is handed over as an argument because purpose
                    // in this render still holds the old value.
                    afterName(choice, person.firstName, person.lastName ?? '');
                } else {
                    Navigation.navigate(ROUTES.ONBOARDING_PERSONAL_DETAILS.getRoute());
                }
            }}
        />
    );
}
