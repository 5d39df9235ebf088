import {useLodex} from '@src/hooks/useLodex';
import {AccountGuard} from '@src/components/people/AccountGuard';
import {FullScreenLoadingIndicator} from '@src/components/feedback/FullScreenLoadingIndicator';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {SettingsPane} from '../SettingsPane';
import type {SettingsPaneProps} from '../SettingsPane';

/**
 * A pane for something that only the user knows, and that nobody changes while the account is locked. It waits until the account has been
 * loaded, so that no old value is lost.
 */
export function PrivateDetailsPane({children, ...pane}: Omit<SettingsPaneProps, 'isForOwnerOnly'>) {
    const [isLoadingApp = true] = useLodex(LODEXKEYS.IS_LOADING_APP);
    const [privateDetails, {status}] = useLodex(LODEXKEYS.PRIVATE_PERSONAL_DETAILS);
    const isWaiting = status === 'loading' || (isLoadingApp && !privateDetails);
    return (
        <AccountGuard isForOwnerOnly>
            <SettingsPane {...pane}>{isWaiting ? <FullScreenLoadingIndicator /> : children}</SettingsPane>
        </AccountGuard>
    );
}
