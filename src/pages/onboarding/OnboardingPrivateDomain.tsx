/*
 * Has the user prove an address at their company with a code, then moves on to the company's
 * workspaces. A colleague proves the address they signed up with, anybody else the work address
 * that they added, and the two cases differ in where the proof is read and how a code is
 * requested. Submitting only calls getAccessiblePolicies; leaving the screen follows from the
 * stored account or login changing, through useMoveOn.
 */
import {useEffect} from 'react';
import {MagicCodeEntryForm} from '@src/components/people/ValidateCodeAction';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {
    requestContactMethodValidateCode,
    requestValidateCodeAction,
    resetActionCodeSentState,
} from '@src/libs/actions/people/UserAccountActions';
import {getAccessiblePolicies} from '@src/libs/actions/workspaces';
import Navigation from '@src/libs/Navigation/Navigation';
import {dismissError} from '@src/libs/server/API';
import {OnboardingStep} from './parts/OnboardingStep';
import {useMoveOn} from './parts/useMoveOn';
import {useOnboarding} from './parts/useOnboarding';

const REQUEST = LODEXKEYS.VALIDATE_USER_AND_GET_ACCESSIBLE_POLICIES;

/** The company's workspaces are shown only to somebody who has proven an address there. */
export default function OnboardingPrivateDomain() {
    const {translate} = useLocalize();
    const {account, email: ownEmail, workEmail, isColleague, teamRoute} = useOnboarding();
    const [request] = useLodex(REQUEST);
    const [logins] = useLodex(LODEXKEYS.LOGIN_LIST);
    const email = isColleague ? ownEmail : workEmail;
    // The two kinds of address keep their proof in different places: a flag on the account, or a
    // validation date on the entry for workEmail in the login list.
    const isProven = isColleague ? account?.validated : !!logins?.[workEmail]?.validatedDate;
    const rest = teamRoute ?? ROUTES.ONBOARDING_PURPOSE.route;
    // An account that has not loaded yet does not count as pointless, so the screen is not left
    // too early.
    const isPointless = !!account && !account.hasAccessibleDomainPolicies;
    // Pointless is tested first: with no accessible policies, even a proven user goes to rest and
    // not to the workspaces.
    useMoveOn((isPointless && rest) || (isProven ? ROUTES.ONBOARDING_WORKSPACES.route : undefined));

    // A work address was sent its code when it was added.
    const needsCode = isColleague && !isProven;
    useEffect(() => {
        if (needsCode) {
            requestValidateCodeAction();
        }
    }, [needsCode]);
    // The function is returned, not called, so React runs it as the cleanup when the screen
    // unmounts.
    useEffect(() => resetActionCodeSentState, []);

    if (isPointless) {
        return null;
    }
    return (
        <OnboardingStep
            progress={15}
            title={translate('onboarding.peopleYouMayKnow')}
            subtitle={translate('onboarding.workspaceYouMayJoin', {domain: email.split('@')[1] ?? '', email})}
            onBack={isColleague ? () => Navigation.goBack(ROUTES.ONBOARDING_PERSONAL_DETAILS.route) : undefined}
            onSkip={() => Navigation.navigate(rest)}
        >
            <MagicCodeEntryForm
                validateCodeActionErrorField="getAccessiblePolicies"
                validateError={request?.errors}
                isLoading={request?.loading}
                handleSubmitForm={getAccessiblePolicies}
                sendValidateCode={() => (isColleague ? requestValidateCodeAction() : requestContactMethodValidateCode(email))}
                clearError={() => dismissError(REQUEST)}
            />
        </OnboardingStep>
    );
}
