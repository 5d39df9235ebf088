/*
 * Asks for the size of the company, stores the answer and leads on to the accounting question. An
 * isSmb user gets a shorter list and no way back, since the purpose question is where the back
 * button would lead.
 */
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {setOnboardingCompanySize} from '@src/libs/actions/onboarding';
import Navigation from '@src/libs/Navigation/Navigation';
import {ChoiceStep} from './parts/ChoiceStep';
import {useOnboarding} from './parts/useOnboarding';

const {MICRO} = CONST.ONBOARDING_COMPANY_SIZE;

export default function OnboardingEmployees() {
    const {translate} = useLocalize();
    const {isSmb} = useOnboarding();
    // The stored size may be one that is filtered out below. ChoiceStep looks it up among the
    // offered rows, so a stored MICRO leaves an isSmb user with nothing selected.
    const [companySize] = useLodex(LODEXKEYS.ONBOARDING_COMPANY_SIZE);
    // Who signed up for a larger business has ruled the smallest size out.
    const sizes = Object.values(CONST.ONBOARDING_COMPANY_SIZE).filter((size) => !isSmb || size !== MICRO);
    return (
        <ChoiceStep
            progress={45}
            title={translate('onboarding.employees.title')}
            choices={sizes.map((value) => ({value, text: translate(`onboarding.employees.${value}`)}))}
            storedValue={companySize}
            onBack={isSmb ? undefined : () => Navigation.goBack(ROUTES.ONBOARDING_PURPOSE.route)}
            onContinue={(size) => {
                setOnboardingCompanySize(size);
                Navigation.navigate(ROUTES.ONBOARDING_ACCOUNTING.getRoute());
            }}
        />
    );
}
