/*
 * Shows the shared page for an outside sign-in, with Google as provider.
 */
import CONST from '@src/constants/CONST';
import {ThirdPartySignInPage} from './ThirdPartySignInPage';

export default function GoogleSignInDesktopPage() {
    return <ThirdPartySignInPage signInProvider={CONST.SIGN_IN_METHOD.GOOGLE} />;
}
