//use getUrlWithBackToParam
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
