import {useEffect, useState} from 'react';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useCommandSuccess} from '@src/hooks/payments/useCommandSuccess';
import {useLodex} from '@src/hooks/useLodex';
import {clearErrors} from '@src/libs/actions/interface/FormActions';
import {clearWalletTermsError, openEnablePaymentsPage} from '@src/libs/actions/payments/WalletActions';
import Navigation from '@src/libs/Navigation/Navigation';

/**
 * The wallet, once the service has said at which step it stands. A check that waits for review or has failed leaves nothing to do
 * here, so the wallet's page, which says so, takes the flow's place.
 */
export function useFreshWallet() {
    const {isOffline} = useNetwork();
    const [wallet] = useLodex(LODEXKEYS.USER_WALLET);
    const [isFresh, setIsFresh] = useState(false);
    const isHeldUp = isFresh && (!!wallet?.isPendingOnfidoResult || !!wallet?.hasFailedOnfido);
    useCommandSuccess(wallet?.isLoading, true, () => setIsFresh(true));
    // What was refused the last time is not said again to whoever tries anew
    useEffect(() => {
        clearErrors(LODEXKEYS.FORMS.WALLET_ADDITIONAL_DETAILS);
        clearWalletTermsError();
    }, []);
    useEffect(() => {
        if (!isOffline && !isFresh) {
            openEnablePaymentsPage();
        }
    }, [isOffline, isFresh]);
    useEffect(() => {
        if (isHeldUp) {
            Navigation.dismissModal();
            Navigation.navigate(ROUTES.SETTINGS_WALLET);
        }
    }, [isHeldUp]);
    return isFresh && !isHeldUp ? wallet : undefined;
}
