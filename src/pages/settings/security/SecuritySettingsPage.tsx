/*
 * Lists the security settings and the section on delegates, and decides for each entry whether the
 * current user may open it. Most entries pass through runGuarded, which either shows a modal that
 * says why not or carries out the action. Callers choose the ground for refusal: restricted access
 * for two-factor authentication and closing the account, any acting as a delegate for merging
 * accounts and for the delegates section. Locking and unlocking go around the guard.
 */
import {use, useEffect} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {icons} from '@src/assets/icons';
import {DelegateNoAccessContext} from '@src/components/people/DelegateNoAccessModalProvider';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {LockedAccountContext} from '@src/components/people/LockedAccountModalProvider';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Section} from '@src/components/screen/Section';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import SCREENS from '@src/constants/SCREENS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {openSecuritySettingsPage} from '@src/libs/actions/people/Delegate';
import Navigation from '@src/libs/Navigation/Navigation';
import {isUserValidatedSelector} from '@src/libs/store/selectors/account';
import {SettingsMenu} from '../SettingsMenu';
import type {SettingsMenuItem} from '../types';
import {DelegatesSection} from './delegates/DelegatesSection';

/** What keeps the account safe, and who else may use it. */
export default function SecuritySettingsPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const {isActingAsDelegate, isDelegateAccessRestricted, showDelegateNoAccessModal} = use(DelegateNoAccessContext);
    const {isAccountLocked, showLockedAccountModal} = use(LockedAccountContext);
    // False until the account has loaded, so an early press on two-factor authentication leads to
    // the verification step first.
    const [isValidated = false] = useLodex(LODEXKEYS.ACCOUNT, {selector: isUserValidatedSelector});
    // Handed over as the effect itself, with no wrapper, so React would take a function it
    // returned for a cleanup. The empty list runs it on mount only.
    useEffect(openSecuritySettingsPage, []);

    // Exactly one of three things happens, and the order matters: a refused delegate in a locked
    // account sees the delegate modal, not the one about the lock. The action runs only when
    // neither applies.
    const runGuarded = (isRefused: boolean, action: () => void) => {
        if (isRefused) {
            showDelegateNoAccessModal();
        } else if (isAccountLocked) {
            showLockedAccountModal();
        } else {
            action();
        }
    };
    // For panes that a delegate with sufficient access may still open; a locked account stops them
    // too.
    const openPane = (route: string) => runGuarded(isDelegateAccessRestricted, () => Navigation.navigate(route));

    const items: SettingsMenuItem[] = [
        {
            translationKey: 'twoFactorAuth.headerTitle',
            icon: icons.shield,
            action: () => openPane(isValidated ? ROUTES.SETTINGS_2FA_ROOT : ROUTES.SETTINGS_2FA_VERIFY_ACCOUNT),
        },
        {
            translationKey: 'mergeAccountsPage.mergeAccount',
            icon: icons['arrows-inward'],
            screenName: SCREENS.SETTINGS.MERGE_ACCOUNTS.ACCOUNT_DETAILS,
            // Stricter than openPane: acting as a delegate is enough to be refused, whatever the
            // level of access.
            action: () => runGuarded(isActingAsDelegate, () => Navigation.navigate(ROUTES.SETTINGS_MERGE_ACCOUNTS)),
        },
        {
            translationKey: isAccountLocked ? 'lockAccountPage.unlockAccount' : 'lockAccountPage.reportSuspiciousActivity',
            icon: icons['user-lock'],
            // Goes without runGuarded, since in a locked account the guard would show its modal in
            // place of the page that unlocks it. The label and the route both follow
            // isAccountLocked, so they have to switch together.
            action: () => Navigation.navigate(isAccountLocked ? ROUTES.SETTINGS_UNLOCK_ACCOUNT : ROUTES.SETTINGS_LOCK_ACCOUNT),
        },
        {
            translationKey: 'closeAccountPage.closeAccount',
            icon: icons['closed-sign'],
            screenName: SCREENS.SETTINGS.CLOSE,
            action: () => openPane(ROUTES.SETTINGS_CLOSE),
        },
    ];
    return (
        <ScreenWrapper testID="SecuritySettingsPage" shouldShowOfflineIndicatorInWideScreen>
            <HeaderWithBackButton
                title={translate('initialSettingsPage.security')}
                shouldShowBackButton={shouldUseNarrowLayout}
                onBackButtonPress={Navigation.popToSidebar}
            />
            <ScrollView style={styles.flex1} addBottomSafeAreaPadding>
                <Section title={translate('securityPage.title')} subtitle={translate('securityPage.subtitle')}>
                    <SettingsMenu items={items.map((item) => ({...item, shouldShowRightIcon: true}))} />
                </Section>
                <DelegatesSection guard={(action) => runGuarded(isActingAsDelegate, action)} />
            </ScrollView>
        </ScreenWrapper>
    );
}
