import {Str} from '@commonkit/str';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {getPhoneLogin, validateNumber} from '@src/libs/people/LoginUtils';
import {IntroductionPane} from './IntroductionPane';

export default function KnowATeacherPage() {
    const [countryCode = CONST.DEFAULT_COUNTRY_CODE] = useLodex(LODEXKEYS.COUNTRY_CODE);
    return (
        <IntroductionPane
            formID={LODEXKEYS.FORMS.I_KNOW_A_TEACHER_FORM}
            title="chalkwingPage.iKnowATeacher"
            explanation="chalkwingPage.getInTouch"
            labels={{firstName: 'common.firstName', lastName: 'common.lastName', partnerUserID: 'loginForm.phoneOrEmail'}}
            readLogin={(typed) => {
                const login = Str.isValidEmail(typed) ? typed.toLowerCase() : validateNumber(getPhoneLogin(typed, countryCode));
                return login ? {login} : {error: 'chalkwingPage.error.enterPhoneEmail'};
            }}
        />
    );
}
