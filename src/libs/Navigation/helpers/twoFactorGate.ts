import ROUTES from '@src/constants/ROUTES';
import type {Account} from '@src/types/lodex/people/Account';

const SETUP_PATHS = new Set<string>([
    ROUTES.REQUIRE_TWO_FACTOR_AUTH,
    ROUTES.SETTINGS_2FA_ROOT,
    ROUTES.SETTINGS_2FA_VERIFY,
    ROUTES.SETTINGS_2FA_VERIFY_ACCOUNT,
    ROUTES.SETTINGS_2FA_SUCCESS,
]);

export const mustSetUpTwoFactor = (account: Account | undefined) => !!account?.needsTwoFactorAuthSetup && !account.requiresTwoFactorAuth;

/** Whether a route stays open while two-factor authentication has to be set up. */
export const isTwoFactorSetupRoute = (route: string) => SETUP_PATHS.has(route.replace(/^\/|\?.*/gs, ''));
