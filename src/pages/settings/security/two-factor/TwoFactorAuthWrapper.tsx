/*
 * Puts a header, an offline view and two barriers around the content of a page. A delegate with
 * restricted access gets the denial alone, before anything else is looked at. For others the
 * account record decides through isOutOfPlace whether the step makes sense now; if not, the
 * not-found view takes over, and its ways out lead to the security settings. Otherwise the page's
 * children appear below the header, whose back button the page may override.
 */
import {use} from 'react';
import type {ReactNode} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {DelegateNoAccessContext} from '@src/components/people/DelegateNoAccessModalProvider';
import {DelegateNoAccessWrapper} from '@src/components/people/DelegateNoAccessWrapper';
import {FullPageNotFoundView} from '@src/components/feedback/FullPageNotFoundView';
import {FullPageOfflineBlockingView} from '@src/components/feedback/FullPageOfflineBlockingView';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {Text} from '@src/components/controls/Text';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {quitAndNavigateBack} from '@src/libs/actions/people/Session/twoFactorAuth';
import type {Account} from '@src/types/lodex/people/Account';
import type {ValueOf} from '@src/types/utils/ValueOf';

type StepName = ValueOf<typeof CONST.TWO_FACTOR_AUTH_STEPS>;

interface TwoFactorAuthWrapperProps {
    stepName: StepName;
    /**
     * Up to 25 characters keep the usual headline style; from 26 on the title takes
     * textHeadlineH2.
     */
    title: string;
    /** How far the set-up has got. */
    stepCounter?: {step: number; total?: number; text?: string};
    /**
     * Replaces quit for the header only. The not-found view goes by quit even when a page passes
     * its own way back.
     */
    onBackButtonPress?: () => void;
    children: ReactNode;
}

/** Steps that an account in the wrong state can't show. */
const isOutOfPlace: Partial<Record<StepName, (account: Account) => boolean>> = {
    // A step without an entry here is never out of place as long as there is an account. Someone
    // who opens the verify step before codesAreCopied is set, for example, gets the not-found
    // view.
    [CONST.TWO_FACTOR_AUTH_STEPS.VERIFY]: (account) => !account.codesAreCopied,
    [CONST.TWO_FACTOR_AUTH_STEPS.SUCCESS]: (account) => !account.requiresTwoFactorAuth,
    [CONST.TWO_FACTOR_AUTH_STEPS.DISABLED]: (account) => !!account.requiresTwoFactorAuth,
};

const quit = () => quitAndNavigateBack(ROUTES.SETTINGS_SECURITY);

/** The frame of every page about the second factor. */
export function TwoFactorAuthWrapper({stepName, title, stepCounter, onBackButtonPress = quit, children}: TwoFactorAuthWrapperProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isDelegateAccessRestricted} = use(DelegateNoAccessContext);
    // The status tells a record that is still loading from one that doesn't exist. Without it, the
    // not-found view would flash up before the account has arrived.
    const [account, {status}] = useLodex(LODEXKEYS.ACCOUNT);

    // Must stay below the hooks, since React needs the same hooks on every render. The children
    // aren't rendered in this branch, so their effects don't run for a delegate.
    if (isDelegateAccessRestricted) {
        return (
            <ScreenWrapper testID={stepName} includeSafeAreaPaddingBottom={false}>
                <DelegateNoAccessWrapper accessDeniedVariants={[CONST.DELEGATE.DENIED_ACCESS_VARIANTS.DELEGATE]} />
            </ScreenWrapper>
        );
    }
    // Only the children sit inside the offline view; the header stays outside it and keeps its
    // back button.
    return (
        <ScreenWrapper testID={stepName} shouldShowOfflineIndicator={false} shouldEnableMaxHeight>
            <FullPageNotFoundView
                shouldShow={status === 'loaded' && (!account || !!isOutOfPlace[stepName]?.(account))}
                linkTranslationKey="securityPage.goToSecurity"
                onLinkPress={quit}
                onBackButtonPress={quit}
            >
                <HeaderWithBackButton
                    title={
                        // The longest title is cut at the usual size
                        <Text
                            role="heading"
                            aria-level={1}
                            numberOfLines={1}
                            style={title.length > 25 ? styles.textHeadlineH2 : styles.textHeadline}
                        >
                            {title}
                        </Text>
                    }
                    subtitle={stepCounter && translate('stepCounter', stepCounter)}
                    onBackButtonPress={onBackButtonPress}
                />
                <FullPageOfflineBlockingView>{children}</FullPageOfflineBlockingView>
            </FullPageNotFoundView>
        </ScreenWrapper>
    );
}
