/*
 * Lets the user lock the account after a confirmation. The button opens the question, and
 * confirming it sends the request and shows a loading button until the answer is there. The two
 * outcomes take different paths: a failure navigates from lock itself, while success is noticed
 * through the isLocked value in the store, whose effect moves on to the unlock page. That effect
 * also serves somebody who opens this page with an account that is locked already.
 */
import {useEffect, useState} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {Button} from '@src/components/controls/Button';
import {ConfirmModal} from '@src/components/layers/ConfirmModal';
import {FixedFooter} from '@src/components/screen/FixedFooter';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Text} from '@src/components/controls/Text';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {lockAccount} from '@src/libs/actions/people/UserAccountActions';
import Log from '@src/libs/diagnostics/Log';
import Navigation from '@src/libs/Navigation/Navigation';
import {withAccountGuard} from '@src/components/people/AccountGuard';

/** Locks the account of whoever has noticed something odd. */
function LockAccountPage() {
    const styles = useThemeStyles();
    const {translate, wordSpace, fullStop} = useLocalize();
    const {isOffline} = useNetwork();
    // Missing details count as not locked, so the page shows its normal content until the store
    // says otherwise.
    const [isLocked = false] = useLodex(LODEXKEYS.NVP_PRIVATE_LOCK_ACCOUNT_DETAILS, {selector: (details) => details?.isLocked});
    const [isAsking, setIsAsking] = useState(false);
    const [isLocking, setIsLocking] = useState(false);

    useEffect(() => {
        if (isLocked) {
            // Asks for this page to be replaced rather than covered: it has nothing left to offer
            // once the account is locked.
            Navigation.navigate(ROUTES.SETTINGS_UNLOCK_ACCOUNT, {forceReplace: true});
        }
    }, [isLocked]);

    // Closes the question first, so that the loading state of the button behind it can be seen.
    const lock = async () => {
        setIsAsking(false);
        setIsLocking(true);
        // A rejected request is logged and turned into undefined. So lock does not throw here, and
        // the loading state below is reset in this case too.
        const response = await lockAccount().catch((error: unknown) => {
            Log.hmmm('[Account] The account could not be locked', {error});
            return undefined;
        });
        setIsLocking(false);
        // Covers both kinds of failure: undefined after a rejected request, and an answer with any
        // other code. For success there is deliberately no navigation here, as the effect on
        // isLocked takes care of it.
        if (response?.jsonCode !== CONST.JSON_CODE.SUCCESS) {
            Navigation.navigate(ROUTES.SETTINGS_FAILED_TO_LOCK_ACCOUNT);
        }
    };
    return (
        <ScreenWrapper testID="LockAccountPage" includeSafeAreaPaddingBottom>
            <HeaderWithBackButton title={translate('lockAccountPage.reportSuspiciousActivity')} />
            <ScrollView style={styles.flex1} contentContainerStyle={[styles.ph5, styles.gap4]}>
                <Text>{translate('lockAccountPage.compromisedDescription')}</Text>
                <Text>{translate('lockAccountPage.domainAdminsDescription')}</Text>
            </ScrollView>
            <FixedFooter>
                {isOffline && (
                    <Text style={[styles.textLabelSupporting, styles.mb3]}>{translate('common.thisFeatureRequiresInternet')}</Text>
                )}
                <Button
                    large
                    danger
                    text={translate('lockAccountPage.lockAccount')}
                    isLoading={isLocking}
                    isDisabled={isOffline}
                    onPress={() => setIsAsking(true)}
                />
            </FixedFooter>
            <ConfirmModal
                danger
                isVisible={isAsking}
                title={translate('lockAccountPage.lockAccount')}
                prompt={`${translate('lockAccountPage.areYouSure')}${wordSpace}${translate('lockAccountPage.onceLocked')}${fullStop}`}
                confirmText={translate('lockAccountPage.lockAccount')}
                cancelText={translate('common.cancel')}
                onConfirm={() => void lock()}
                onCancel={() => setIsAsking(false)}
            />
        </ScreenWrapper>
    );
}

/**
 * The page has to stay mounted when the account becomes locked, since its own effect leads on from
 * there.
 */
export default withAccountGuard(LockAccountPage, {isOpenWhenLocked: true});
