/*
 * Offers three ways on while the account waits: the chat, a correction of the details by hand, or
 * a fresh start. The chat row passes on the report action ID found in the account, which is
 * undefined when achData is absent. The details row runs updateDetails, which changes the stored
 * sub-step and step. Account errors and the two-factor card follow below the notice.
 */
import {icons} from '@src/assets/icons';
import {ScrollView} from '@src/components/controls/ScrollView';
import {MenuItem} from '@src/components/lists/MenuItem';
import CONST from '@src/constants/CONST';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {goToReimbursementAccountStep, setBankAccountSetupSubStep} from '@src/libs/actions/payments/businessBankAccount';
import {navigateToValetorChat} from '@src/libs/actions/reports/ReportChatActions/navigateToValetorChat';
import {AccountError} from '../AccountError';
import {Enable2FACard} from '../Enable2FACard';
import {NoticeSection} from '../NoticeSection';
import {StartOverRow} from '../StartOverRow';
import type {StepProps} from './types';

const {STEP, SETUP_TYPE} = CONST.BANK_ACCOUNT;

/**
 * The manual sub-step is awaited before the step changes, so the requestor step is not asked for
 * while the old sub-step is still being replaced. If the first call rejects, the second does not
 * run and the step is left as it was.
 */
async function updateDetails() {
    await setBankAccountSetupSubStep(SETUP_TYPE.MANUAL);
    await goToReimbursementAccountStep(STEP.REQUESTOR);
}

/** The account is under review. */
export function FinishChatCard({policyID, account}: Pick<StepProps, 'policyID' | 'account'>) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <ScrollView style={styles.flex1}>
            <NoticeSection
                illustration="ValetorBubble"
                title={translate('workspace.bankAccount.letsFinishInChat')}
                text={translate('connectBankAccountStep.letsChatText')}
            >
                <MenuItem
                    icon={icons['chat-bubble']}
                    title={translate('workspace.bankAccount.finishInChat')}
                    shouldShowRightIcon
                    onPress={() => navigateToValetorChat(true, undefined, account.achData?.ACHRequestReportActionID)}
                />
                <MenuItem
                    icon={icons.pencil}
                    title={translate('workspace.bankAccount.updateDetails')}
                    shouldShowRightIcon
                    onPress={() => void updateDetails()}
                />
                <StartOverRow />
            </NoticeSection>
            <AccountError />
            <Enable2FACard policyID={policyID} />
        </ScrollView>
    );
}
