import {useLodex} from '@src/hooks/useLodex';
import {FullScreenLoadingIndicator} from '@src/components/feedback/FullScreenLoadingIndicator';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {SettingsPane} from '../SettingsPane';
import type {SettingsPaneProps} from '../SettingsPane';

/** A pane for something that only the user knows. It waits until the account has been loaded, so that no old value is lost. */
export function PrivateDetailsPane({children, ...pane}: Omit<SettingsPaneProps, 'isForOwnerOnly'>) {
    const [isLoadingApp = true] = useLodex(LODEXKEYS.IS_LOADING_APP);
    const [privateDetails, {status}] = useLodex(LODEXKEYS.PRIVATE_PERSONAL_DETAILS);
    const isWaiting = status === 'loading' || (isLoadingApp && !privateDetails);
    return (
        <SettingsPane {...pane} isForOwnerOnly>
            {isWaiting ? <FullScreenLoadingIndicator /> : children}
        </SettingsPane>
    );
}
