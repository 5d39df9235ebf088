/*
 * Shows the shared page for an outside sign-in, with Apple as provider.
 */
import CONST from '@src/constants/CONST';
import {ThirdPartySignInPage} from './ThirdPartySignInPage';

export default function AppleSignInDesktopPage() {
    return <ThirdPartySignInPage signInProvider={CONST.SIGN_IN_METHOD.APPLE} />;
}
