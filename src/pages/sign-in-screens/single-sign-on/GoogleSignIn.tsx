import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {openExternalLink} from '@src/libs/actions/platform/Link';
import {IconButton} from './IconButton';

/** Signs in with an account at Google, on the web: its page must not run in the client's window. */
export function GoogleSignIn() {
    return (
        <IconButton
            provider={CONST.SIGN_IN_METHOD.GOOGLE}
            onPress={() => openExternalLink(`${window.location.origin}/${ROUTES.GOOGLE_SIGN_IN}`)}
        />
    );
}
