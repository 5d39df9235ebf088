/*
 * Sets up IntroductionPane for a teacher whom the user knows, reachable by email or by phone.
 */
import {Str} from '@commonkit/str';
import {useOwnCountryCode} from '@src/hooks/formats/useOwnCountryCode';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getPhoneLogin, validateNumber} from '@src/libs/people/LoginUtils';
import {IntroductionPane} from './IntroductionPane';

export default function KnowATeacherPage() {
    const countryCode = useOwnCountryCode();
    return (
        <IntroductionPane
            formID={LODEXKEYS.FORMS.I_KNOW_A_TEACHER_FORM}
            title="chalkwingPage.iKnowATeacher"
            explanation="chalkwingPage.getInTouch"
            labels={{firstName: 'common.firstName', lastName: 'common.lastName', partnerUserID: 'loginForm.phoneOrEmail'}}
            readLogin={(typed) => {
                // Email is tried first and put in lower case. Anything else is read as a phone
                // number with the user's own country code, and an empty result from validateNumber
                // becomes the error.
                const login = Str.isValidEmail(typed) ? typed.toLowerCase() : validateNumber(getPhoneLogin(typed, countryCode));
                return login ? {login} : {error: 'chalkwingPage.error.enterPhoneEmail'};
            }}
        />
    );
}
