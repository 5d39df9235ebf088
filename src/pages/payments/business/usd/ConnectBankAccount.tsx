/*
 * Picks what to show for an account whose details have been given, going by its state and by
 * whether the attempts are used up. Used-up attempts come first and replace both other views with
 * a way to contact support. Otherwise a pending account gets the form for the test amounts and a
 * verifying one gets the chat card.
 */
import {Text} from '@src/components/controls/Text';
import {TextLink} from '@src/components/controls/TextLink';
import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';
import CONST from '@src/constants/CONST';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {navigateToValetorChat} from '@src/libs/actions/reports/ReportChatActions/navigateToValetorChat';
import {BankAccountValidationForm} from './BankAccountValidationForm';
import {FinishChatCard} from './FinishChatCard';
import type {StepProps} from './types';

const {STATE} = CONST.BANK_ACCOUNT;

/** All is said: the account waits for its test amounts, or for a review. */
export function ConnectBankAccount({policyID, bankAccountID, account, onBackButtonPress}: StepProps) {
    const styles = useThemeStyles();
    const {translate, wordSpace, fullStop} = useLocalize();
    const {achData, maxAttemptsReached} = account;
    // Also sets the title, independently of maxAttemptsReached, so a pending account without
    // attempts left keeps the title about validating.
    const isPending = achData?.state === STATE.PENDING;
    // The three conditions exclude one another, so at most one block appears. In a state other
    // than PENDING or VERIFYING, with attempts left, the pane has just its title and back button.
    return (
        <WorkspacePane
            testID="ConnectBankAccount"
            title={translate(isPending ? 'connectBankAccountStep.validateYourBankAccount' : 'bankAccount.addBankAccount')}
            onBackButtonPress={onBackButtonPress}
        >
            {!!maxAttemptsReached && (
                <Text style={styles.ph5}>
                    {`${translate('connectBankAccountStep.maxAttemptsReached')}${wordSpace}${translate('common.please')}${wordSpace}`}
                    <TextLink onPress={() => navigateToValetorChat(true)}>{translate('common.contactUs')}</TextLink>
                    {fullStop}
                </Text>
            )}
            {!maxAttemptsReached && isPending && <BankAccountValidationForm policyID={policyID} bankAccountID={bankAccountID} />}
            {!maxAttemptsReached && achData?.state === STATE.VERIFYING && <FinishChatCard policyID={policyID} account={account} />}
        </WorkspacePane>
    );
}
