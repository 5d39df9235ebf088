/*
 * Sets up IntroductionPane for a school principal, who must be reached by a work email; phone
 * numbers are refused.
 */
import {Str} from '@commonkit/str';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {isEmailPublicDomain} from '@src/libs/people/LoginUtils';
import {IntroductionPane} from './IntroductionPane';

/**
 * Checks validity before the domain, so each mistake gets its own message: empty text asks for an
 * email, "abc" for a valid one, and a public domain for a different one. A good address comes back
 * in lower case.
 */
function readWorkEmail(typed: string) {
    if (!Str.isValidEmail(typed)) {
        return {error: typed ? 'chalkwingPage.error.enterValidEmail' : 'chalkwingPage.error.enterEmail'} as const;
    }
    return isEmailPublicDomain(typed) ? ({error: 'chalkwingPage.error.tryDifferentEmail'} as const) : {login: typed.toLowerCase()};
}

export function IntroSchoolPrincipalPage() {
    return (
        <IntroductionPane
            formID={LODEXKEYS.FORMS.INTRO_SCHOOL_PRINCIPAL_FORM}
            title="chalkwingPage.introSchoolPrincipal"
            explanation="chalkwingPage.schoolPrincipalVerifyExpense"
            labels={{
                firstName: 'chalkwingPage.principalFirstName',
                lastName: 'chalkwingPage.principalLastName',
                partnerUserID: 'chalkwingPage.principalWorkEmail',
            }}
            readLogin={readWorkEmail}
        />
    );
}
