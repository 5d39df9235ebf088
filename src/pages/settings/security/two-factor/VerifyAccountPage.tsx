/*
 * Leaves the work to VerifyAccountPageBase and gives it two destinations from the route, with the
 * security settings and the start of the set-up as fallbacks.
 */
import {VerifyAccountPageBase} from '@src/components/people/VerifyAccount';
import ROUTES from '@src/constants/ROUTES';
import type {PageProps} from '@src/libs/Navigation/types';

/** Only a validated account can have a second factor. */
export default function VerifyAccountPage({route}: PageProps) {
    const {backTo = ROUTES.SETTINGS_SECURITY, forwardTo = ROUTES.SETTINGS_2FA_ROOT} = route.params ?? {};
    return <VerifyAccountPageBase navigateBackTo={backTo} navigateForwardTo={forwardTo} />;
}
