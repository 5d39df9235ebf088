import {VerifyAccountPageBase} from '@src/components/people/VerifyAccount';
import ROUTES from '@src/constants/ROUTES';
import SCREENS from '@src/constants/SCREENS';
import type {PageProps} from '@src/libs/Navigation/types';

/** Stands before enabling the wallet and before a US bank account, unless its address names other ways. */
export default function WalletVerifyAccountPage({route}: PageProps) {
    const [backTo, forwardTo] =
        route.name === SCREENS.SETTINGS.WALLET.VERIFY_ACCOUNT
            ? [ROUTES.SETTINGS_WALLET, ROUTES.SETTINGS_ENABLE_PAYMENTS]
            : [ROUTES.SETTINGS_ADD_BANK_ACCOUNT, ROUTES.SETTINGS_ADD_US_BANK_ACCOUNT];
    return (
        <VerifyAccountPageBase navigateBackTo={route.params?.backTo ?? backTo} navigateForwardTo={route.params?.forwardTo ?? forwardTo} />
    );
}
