/*
 * Chooses between two panes by the session's email: a public domain leads to the request for
 * another address, any other straight to the form about the principal.
 */
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {isEmailPublicDomain} from '@src/libs/people/LoginUtils';
import {emailSelector} from '@src/libs/store/selectors/account';
import {ImTeacherUpdateEmailPage} from './ImTeacherUpdateEmailPage';
import {IntroSchoolPrincipalPage} from './IntroSchoolPrincipalPage';

/** A teacher takes part with the address of their school. */
export default function ImTeacherPage() {
    const [email = ''] = useLodex(LODEXKEYS.SESSION, {selector: emailSelector});
    return isEmailPublicDomain(email) ? <ImTeacherUpdateEmailPage /> : <IntroSchoolPrincipalPage />;
}
