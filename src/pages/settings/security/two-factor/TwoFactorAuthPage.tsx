import {useLodex} from '@src/hooks/useLodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {PageProps} from '@src/libs/Navigation/types';
import {withAccountGuard} from '@src/components/people/AccountGuard';
import {CopyCodesPage} from './CopyCodesPage';
import {EnabledPage} from './EnabledPage';

/** Where the second factor is turned on, or off once it is on. */
function TwoFactorAuthPage({route}: PageProps) {
    const [isEnabled = false] = useLodex(LODEXKEYS.ACCOUNT, {selector: (account) => account?.requiresTwoFactorAuth});
    return isEnabled ? <EnabledPage /> : <CopyCodesPage route={route} />;
}

export default withAccountGuard(TwoFactorAuthPage);
