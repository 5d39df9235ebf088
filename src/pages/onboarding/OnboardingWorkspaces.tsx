/*
 * Lists the company workspaces that the user may join and requests a fresh list on mount. Joining
 * with a known name ends the setup at once; otherwise the pick is stored and the name is asked for
 * first. An empty list moves the user on, and a request that ends without any list shows an error,
 * so the two must be told apart.
 */
import {useEffect} from 'react';
import {JoinableWorkspaces} from '@src/components/workspaces/JoinableWorkspaces';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {setOnboardingPolicyID, setOnboardingPurpose} from '@src/libs/actions/onboarding';
import {getAccessiblePolicies} from '@src/libs/actions/workspaces';
import Navigation from '@src/libs/Navigation/Navigation';
import {OnboardingStep} from './parts/OnboardingStep';
import {useMoveOn} from './parts/useMoveOn';
import {useOnboarding} from './parts/useOnboarding';

const {EMPLOYER, SUBMIT} = CONST.ONBOARDING_CHOICES;

/** The workspaces of the user's company. Who joins one has come to get paid back, and is asked nothing more than their name. */
export default function OnboardingWorkspaces() {
    const {translate} = useLocalize();
    const {person, isColleague, teamRoute, finish} = useOnboarding();
    const [joinable] = useLodex(LODEXKEYS.JOINABLE_POLICIES);
    const [request] = useLodex(LODEXKEYS.VALIDATE_USER_AND_GET_ACCESSIBLE_POLICIES);
    const workspaces = Object.values(joinable ?? {});
    const rest = teamRoute ?? ROUTES.ONBOARDING_PURPOSE.route;

    useEffect(() => getAccessiblePolicies(), []);
    // The list must have arrived, be empty, and the request must have ended. Comparing with false
    // matters: undefined means that no request has been recorded yet, and an old empty list alone
    // must not send the user away.
    useMoveOn(joinable && workspaces.length === 0 && request?.loading === false ? rest : undefined);

    const join = (policyID: string) => {
        if (person.firstName) {
            finish({engagementChoice: SUBMIT, onboardingPolicyID: policyID});
            return;
        }
        // The workspace and the purpose are stored before navigating, since the personal details
        // screen gets no parameters. With a purpose set, the name is the last question.
        void setOnboardingPolicyID(policyID);
        setOnboardingPurpose(EMPLOYER);
        Navigation.navigate(ROUTES.ONBOARDING_PERSONAL_DETAILS.getRoute(), {forceReplace: true});
    };

    // A missing list is an error once loading is false, whereas an empty one is not, because
    // useMoveOn deals with it.
    return (
        <OnboardingStep
            progress={20}
            title={translate('onboarding.joinAWorkspace')}
            subtitle={translate('onboarding.listOfWorkspaces')}
            error={!joinable && request?.loading === false ? 'common.genericErrorMessage' : undefined}
            onBack={isColleague ? () => Navigation.goBack(ROUTES.ONBOARDING_PERSONAL_DETAILS.route) : undefined}
            onSkip={() => Navigation.navigate(rest)}
        >
            <JoinableWorkspaces workspaces={workspaces} onJoin={join} />
        </OnboardingStep>
    );
}
