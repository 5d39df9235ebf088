import {VerifyAccountPageBase} from '@src/components/people/VerifyAccount';
import ROUTES from '@src/constants/ROUTES';

/** Only a validated account can let others in. */
export default function VerifyAccountPage() {
    return <VerifyAccountPageBase navigateBackTo={ROUTES.SETTINGS_SECURITY} navigateForwardTo={ROUTES.SETTINGS_ADD_DELEGATE} />;
}
