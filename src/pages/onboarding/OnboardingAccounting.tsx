/*
 * Asks which accounting software the company uses and leads on to the question about features. The
 * rows are built from the accounting mapping in the constants, and ChoiceStep keeps the pick until
 * the user continues. Only then is the answer stored and the next screen opened.
 */
import {LetterTile} from '@src/components/media/LetterTile';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {setOnboardingIntegration} from '@src/libs/actions/onboarding';
import Navigation from '@src/libs/Navigation/Navigation';
import {ChoiceStep} from './parts/ChoiceStep';
import {useOnboarding} from './parts/useOnboarding';
import type {OnboardingAccounting as Software} from '@src/types/lodex/Onboarding';

const NAMES = CONST.ONBOARDING_ACCOUNTING_MAPPING;

export default function OnboardingAccounting() {
    const {translate} = useLocalize();
    const {isVsb} = useOnboarding();
    const [software] = useLodex(LODEXKEYS.ONBOARDING_USER_REPORTED_INTEGRATION);
    // The mapping's keys set the order of the rows, with 'none' added as the last one.
    const answers = [...(Object.keys(NAMES) as Software[]), 'none' as const];
    return (
        <ChoiceStep
            progress={70}
            title={translate('onboarding.accounting.title')}
            isPaired
            choices={answers.map((value) => {
                // Product names are shown as they stand in the mapping, while 'other' and 'none'
                // are phrases and need translating. The same text also feeds the letter tile.
                const text = value === 'other' || value === 'none' ? translate(`onboarding.accounting.${value}`) : NAMES[value];
                return {value, text, picture: <LetterTile name={text} />};
            })}
            storedValue={software}
            onBack={isVsb ? undefined : () => Navigation.goBack(ROUTES.ONBOARDING_EMPLOYEES.route)}
            onContinue={(value) => {
                setOnboardingIntegration(value);
                Navigation.navigate(ROUTES.ONBOARDING_INTERESTED_FEATURES.getRoute());
            }}
        />
    );
}
