/*
 * Finds out which workspace the set-up belongs to, checks that the user may see it, and then picks
 * the screen that fits its bank account. ReimbursementAccountPage settles the workspace and the
 * access, BusinessAccount loads the account and handles waiting and failure, and USDSetup chooses
 * between the entry point and the steps. The screens do not hand results back up: the steps are
 * changed by actions, and this code renders again from the account it then reads. The one piece of
 * local state is a counter that starts a set-up afresh after a reset.
 */
import {useNavigation} from '@react-navigation/core';
import type {NavigationProp, ParamListBase} from '@react-navigation/core';
import {use, useEffect, useState} from 'react';
import {Button} from '@src/components/controls/Button';
import {View} from '@src/components/controls/View';
import {FullPageOfflineBlockingView} from '@src/components/feedback/FullPageOfflineBlockingView';
import {FullScreenLoadingIndicator} from '@src/components/feedback/FullScreenLoadingIndicator';
import {FormHelpMessage} from '@src/components/forms/FormHelpMessage';
import {DelegateNoAccessWrapper} from '@src/components/people/DelegateNoAccessWrapper';
import {LockedAccountContext} from '@src/components/people/LockedAccountModalProvider';
import {PageAccessGuard} from '@src/components/workspaces/PageAccessGuard';
import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useHandedParam} from '@src/hooks/navigation/useHandedParam';
import {useLodex} from '@src/hooks/useLodex';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {goToReimbursementAccountStep} from '@src/libs/actions/payments/businessBankAccount';
import Navigation from '@src/libs/Navigation/Navigation';
import type {PageProps} from '@src/libs/Navigation/types';
import {getStepToOpenFromRouteParams, hasInProgressVBBA} from '@src/libs/payments/ReimbursementAccountStepUtils';
import {limitStep} from '@src/libs/payments/usdSteps';
import type {BankAccountStep, ReimbursementAccount} from '@src/types/lodex/payments/BankAccount';
import {NonUSDBankAccountFlow} from './abroad/NonUSDBankAccountFlow';
import {ConnectedVerifiedBankAccount} from './ConnectedVerifiedBankAccount';
import {ReimbursementAccountLoadingIndicator} from './ReimbursementAccountLoadingIndicator';
import {USDVerifiedBankAccountFlow} from './usd/USDVerifiedBankAccountFlow';
import {useBusinessAccount} from './useBusinessAccount';
import {VerifiedBankAccountFlowEntryPoint} from './VerifiedBankAccountFlowEntryPoint';
import {WorkspaceResetBankAccountModal} from './WorkspaceResetBankAccountModal';

const {STEP, STATE} = CONST.BANK_ACCOUNT;

/**
 * BusinessAccount takes the same props without the account, which it loads itself and adds before
 * it renders a set-up.
 */
interface SetupProps {
    policyID: string;
    currency: string;
    account: ReimbursementAccount;
    /** The step that the address names. */
    stepToOpen: BankAccountStep | '';
    onClose: () => void;
}

/**
 * Shows the entry point until the account has a draftStep, and the step flow from then on. An
 * empty stepToOpen is turned into undefined, so that an address without a step hands nothing on.
 */
function USDSetup({policyID, currency, account, stepToOpen, onClose}: SetupProps) {
    const {achData, draftStep} = account;
    // A restart leads back into the step that is reached by then
    useHandedParam('stepToOpen', stepToOpen || undefined, (step) => void goToReimbursementAccountStep(step));

    // The drafted step goes through limitStep together with achData before it is shown, so the
    // draft alone does not decide which step opens.
    if (draftStep) {
        return <USDVerifiedBankAccountFlow USDBankAccountStep={limitStep(draftStep, achData)} policyID={policyID} account={account} />;
    }
    // Going on returns to the step stored in achData, or to BANK_ACCOUNT when none is stored,
    // whereas a fresh start goes to COUNTRY. The entry point gets this callback only if a set-up
    // is in progress, and its absence makes it offer the ways to connect instead.
    const resume = () => void goToReimbursementAccountStep(achData?.currentStep ?? STEP.BANK_ACCOUNT);
    return (
        <VerifiedBankAccountFlowEntryPoint
            currency={currency}
            onContinue={hasInProgressVBBA(achData, false) ? resume : undefined}
            onStart={() => void goToReimbursementAccountStep(STEP.COUNTRY)}
            onBackButtonPress={onClose}
        />
    );
}

/**
 * Works through the cases in order: no account but still loading, no account at all, an open
 * account, and last a set-up to be done. The later cases rely on the account being there.
 */
function BusinessAccount({policyID, ...setup}: Omit<SetupProps, 'account'>) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {account, isLoading, tryAgain} = useBusinessAccount(policyID, setup.stepToOpen);
    // Serves as the key of the set-up. A confirmed reset raises it, say from 0 to 1, and the new
    // key makes React drop the old set-up with all its local state and mount a new one.
    const [resets, setResets] = useState(0);
    const isNonUSDWorkspace = setup.currency !== CONST.CURRENCY.USD;

    // Loading matters only while there is nothing to show. If the account is read again later, the
    // set-up stays mounted and keeps its local state.
    if (!account && isLoading) {
        return <ReimbursementAccountLoadingIndicator onBackButtonPress={setup.onClose} />;
    }
    // Loading has ended without an account, so the user gets an error and a button that calls the
    // hook's tryAgain.
    if (!account) {
        return (
            <WorkspacePane
                testID="ReimbursementAccountPage"
                title={translate('bankAccount.addBankAccount')}
                onBackButtonPress={setup.onClose}
            >
                <FullPageOfflineBlockingView>
                    <View style={[styles.ph5, styles.gap4]}>
                        <FormHelpMessage isAnswer message={translate('common.genericErrorMessage')} />
                        <Button large text={translate('onfidoStep.tryAgain')} onPress={tryAgain} />
                    </View>
                </FullPageOfflineBlockingView>
            </WorkspacePane>
        );
    }

    // Both set-ups accept the same props, so one element serves for either. USD goes to USDSetup,
    // and any other currency to the flow abroad.
    const Setup = isNonUSDWorkspace ? NonUSDBankAccountFlow : USDSetup;
    // An open account is shown as connected whatever the currency. The reset question stands
    // beside both branches, since it can be asked of an open account as well as of an unfinished
    // set-up.
    return (
        <View style={styles.flex1} fsClass={CONST.FULLSTORY.CLASS.MASK}>
            {account.achData?.state === STATE.OPEN ? (
                <ConnectedVerifiedBankAccount achData={account.achData} onBackButtonPress={setup.onClose} />
            ) : (
                <Setup key={resets} {...setup} policyID={policyID} account={account} />
            )}
            {!!account.shouldShowResetModal && (
                <WorkspaceResetBankAccountModal
                    reimbursementAccount={account}
                    policyID={policyID}
                    isNonUSDWorkspace={isNonUSDWorkspace}
                    onReset={() => setResets(resets + 1)}
                />
            )}
        </View>
    );
}

/** A workspace's business bank account: its set-up in the workspace's currency, or the account once it is open. */
export default function ReimbursementAccountPage({route}: PageProps) {
    const {policyID, policy, params} = useWorkspace();
    const {isAccountLocked} = use(LockedAccountContext);
    // A bank's own sign-in page leads back to an address that names no workspace: the set-up that was left goes on
    const navigation = useNavigation<NavigationProp<ParamListBase>>();
    // The stored workspace ID is asked for only when the address has none, so it cannot override a
    // workspace that the address names.
    const [leftPolicyID, {status}] = useLodex(policyID ? undefined : LODEXKEYS.REIMBURSEMENT_ACCOUNT_WORKSPACE_ID);
    // The ID is written into the route's params, so from then on the page's own address names the
    // workspace.
    useEffect(() => {
        if (leftPolicyID) {
            navigation.setParams({policyID: leftPolicyID});
        }
    }, [leftPolicyID, navigation]);
    // Without this wait the guard below would block the page for lack of a policyID, although a
    // stored one may still be on its way. If loading ends and nothing is stored, the guard does
    // block.
    if (!policyID && (leftPolicyID || status === 'loading')) {
        return <FullScreenLoadingIndicator />;
    }
    // The policyID is the key of BusinessAccount, so a change of workspace mounts it anew and its
    // reset counter begins at 0 again. A policy without an output currency is treated as USD. The
    // guard also blocks while the account is locked.
    return (
        <PageAccessGuard accessVariants={[CONST.POLICY.ACCESS_VARIANTS.ADMIN]} shouldBeBlocked={!policyID || isAccountLocked}>
            <DelegateNoAccessWrapper accessDeniedVariants={[CONST.DELEGATE.DENIED_ACCESS_VARIANTS.SUBMITTER]}>
                <BusinessAccount
                    key={policyID}
                    policyID={policyID}
                    currency={policy?.outputCurrency ?? CONST.CURRENCY.USD}
                    stepToOpen={getStepToOpenFromRouteParams(route, false)}
                    onClose={() => Navigation.goBack(params.backTo)}
                />
            </DelegateNoAccessWrapper>
        </PageAccessGuard>
    );
}
