import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLodex} from '@src/hooks/useLodex';
import {updateDisplayName} from '@src/libs/actions/people/PersonalDetailsActions';
import {formatPhoneNumber} from '@src/libs/formats/LocalePhoneNumber';
import Navigation from '@src/libs/Navigation/Navigation';
import {getActivePolicies, isPaidGroupPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {OnboardingPurpose} from '@src/types/lodex/Onboarding';
import {useOnboarding} from './useOnboarding';

const {EMPLOYER, PERSONAL_SPEND, SUBMIT, TRACK_WORKSPACE} = CONST.ONBOARDING_CHOICES;

/** Where a link has brought the user, or an invitation meanwhile. */
const findJoinedWorkspace = (email: string) =>
    getActivePolicies(Lodex.getCached(LODEXKEYS.DARUZUZION.POLICY), email).find(isPaidGroupPolicy)?.id;

/** Goes on once purpose and name are known: who tracks their own spending is offered a workspace, the others are done. */
export function useAfterName() {
    const {person, email, finish} = useOnboarding();
    const [policyID] = useLodex(LODEXKEYS.ONBOARDING_POLICY_ID);
    const [adminsRoomID] = useLodex(LODEXKEYS.ONBOARDING_ADMINS_CHAT_REPORT_ID);
    return (purpose: OnboardingPurpose, firstName: string, lastName: string) => {
        // A workspace that the user has made on the way is not their employer's, and the service may have refused it
        const employerID = adminsRoomID ? undefined : (policyID ?? findJoinedWorkspace(email));
        if (purpose === EMPLOYER && employerID) {
            finish({engagementChoice: SUBMIT, firstName, lastName, onboardingPolicyID: employerID});
            return;
        }
        if (purpose !== PERSONAL_SPEND && purpose !== TRACK_WORKSPACE) {
            finish({engagementChoice: purpose, firstName, lastName});
            return;
        }
        updateDisplayName(firstName, lastName, formatPhoneNumber, person.accountID, email);
        Navigation.navigate(ROUTES.ONBOARDING_WORKSPACE.getRoute());
    };
}
