import {Str} from '@commonkit/str';
import {useRef} from 'react';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import SCREENS from '@src/constants/SCREENS';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useRootNavigationState} from '@src/hooks/navigation/useRootNavigationState';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {usePermissions} from '@src/hooks/people/usePermissions';
import {useLodex} from '@src/hooks/useLodex';
import {setDisableDismissOnEscape} from '@src/libs/actions/interface/ModalActions';
import {completeOnboarding, navigateAfterOnboardingWithMicrotaskQueue, setOnboardingErrorMessage} from '@src/libs/actions/onboarding';
import type {OnboardingAnswers} from '@src/libs/actions/onboarding';
import {getParam, listScreens} from '@src/libs/Navigation/helpers/state';
import Navigation from '@src/libs/Navigation/Navigation';
import {isEmailPublicDomain} from '@src/libs/people/LoginUtils';
import {isPublicRoom} from '@src/libs/reports/ReportUtils';
import {emailSelector} from '@src/libs/store/selectors/account';

const {VSB, SMB} = CONST.ONBOARDING_SIGNUP_QUALIFIERS;

/** What the steps know of the newcomer, and the way out of them. */
export function useOnboarding() {
    const [onboarding] = useLodex(LODEXKEYS.NVP_ONBOARDING);
    const [account] = useLodex(LODEXKEYS.ACCOUNT);
    const [email = ''] = useLodex(LODEXKEYS.SESSION, {selector: emailSelector});
    const [purpose] = useLodex(LODEXKEYS.ONBOARDING_PURPOSE_SELECTED);
    const [workEmail = ''] = useLodex(LODEXKEYS.FORMS.ONBOARDING_WORK_EMAIL_FORM, {selector: (form) => form?.onboardingWorkEmail});
    const [named] = useLodex(LODEXKEYS.FORMS.ONBOARDING_PERSONAL_DETAILS_FORM);
    const details = useCurrentUserPersonalDetails();
    // The service hears the name only at the end, so its records wipe it out at a restart.
    const person = named?.firstName ? {...details, firstName: named.firstName, lastName: named.lastName} : details;
    const {isSmallScreenWidth} = useResponsiveLayout();
    const {isBetaEnabled} = usePermissions();
    /** Whose code or link has led the user here. */
    const hostRoute = useRootNavigationState((state) => {
        const profile = listScreens(state).find(({name}) => name === SCREENS.PROFILE_ROOT);
        const accountID = getParam(profile, 'accountID');
        return accountID && ROUTES.PROFILE.getRoute(accountID, undefined, getParam(profile, 'login'));
    });
    const isFinishing = useRef(false);

    const [isVsb, isSmb] = [onboarding?.signupQualifier === VSB, onboarding?.signupQualifier === SMB];
    const teamRoute = (isVsb && ROUTES.ONBOARDING_ACCOUNTING.route) || (isSmb && ROUTES.ONBOARDING_EMPLOYEES.route) || undefined;

    const complete = async (answers: OnboardingAnswers) => {
        const {onboardingPolicyID, adminsChatReportID} = answers;
        const chatID = await completeOnboarding({
            firstName: person.firstName,
            lastName: person.lastName,
            shouldSkipTestDriveModal: !!onboardingPolicyID && !adminsChatReportID,
            ...answers,
        });
        if (!chatID) {
            setOnboardingErrorMessage('common.genericErrorMessage');
            return;
        }
        // A wide window always shows a chat: let that be the one with the tasks, unless the user has come to join a public room.
        if (!isSmallScreenWidth && chatID !== adminsChatReportID && !isPublicRoom(Navigation.getTopmostReportId())) {
            Navigation.dismissModalWithReport({reportID: chatID});
        }
        if (hostRoute && !adminsChatReportID) {
            setDisableDismissOnEscape(false);
            Navigation.dismissModal();
            Navigation.navigate(hostRoute);
            return;
        }
        const canUseDefaultRooms = isBetaEnabled(CONST.BETAS.DEFAULT_ROOMS);
        navigateAfterOnboardingWithMicrotaskQueue(
            isSmallScreenWidth,
            canUseDefaultRooms,
            onboardingPolicyID,
            adminsChatReportID,
            !Str.isSMSLogin(email) && email.includes('+'),
        );
    };

    /** Ends the questions, once however often it is called. What has to be made for the answers is made under the same guard. */
    const finish = (answers: OnboardingAnswers | (() => Promise<OnboardingAnswers>)) => {
        if (isFinishing.current) {
            return;
        }
        isFinishing.current = true;
        void Promise.resolve(typeof answers === 'function' ? answers() : answers)
            .then(complete)
            .finally(() => {
                isFinishing.current = false;
            });
    };

    return {
        onboarding,
        account,
        email,
        workEmail,
        person,
        purpose,
        isVsb,
        isSmb,
        /** The first open question of somebody who has signed up for a business. */
        teamRoute,
        /** Signed up with the address of a company that has a workspace: the name comes first, then the offer to join. */
        isColleague: !isEmailPublicDomain(email) && !!account?.hasAccessibleDomainPolicies,
        finish,
    };
}
