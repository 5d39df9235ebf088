import {icons} from '@src/assets/icons';
import {MenuItem} from '@src/components/lists/MenuItem';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getUrlWithBackToParam} from '@src/constants/navigation/route';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import Navigation from '@src/libs/Navigation/Navigation';
import {NoticeSection} from './NoticeSection';

/** Offers a second factor to somebody who has none. */
export function Enable2FACard({policyID}: {policyID: string}) {
    const {translate} = useLocalize();
    const [account] = useLodex(LODEXKEYS.ACCOUNT);
    if (account?.requiresTwoFactorAuth) {
        return null;
    }
    const route = getUrlWithBackToParam(ROUTES.SETTINGS_2FA_ROOT, ROUTES.BANK_ACCOUNT_WITH_STEP_TO_OPEN.getRoute(policyID));
    return (
        <NoticeSection
            illustration="LockClosedOrange"
            title={translate('connectBankAccountStep.enable2FATitle')}
            text={translate('connectBankAccountStep.enable2FAText')}
        >
            <MenuItem
                icon={icons.shield}
                title={translate('connectBankAccountStep.secureYourAccount')}
                shouldShowRightIcon
                onPress={() => Navigation.navigate(route)}
            />
        </NoticeSection>
    );
}
