/*
 * Shows a hint with a practice receipt to users who have no expenses yet. Confirming it reads the
 * bundled picture, puts it on the current draft as a test receipt, sets the test approver as the
 * participant and opens the confirmation step. Dismissing it only records that the hint was turned
 * down.
 */
import {useRef} from 'react';
import testReceipt from '@src/assets/test-receipt.png?url';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLodex} from '@src/hooks/useLodex';
import {setMoneyRequestParticipants, setMoneyRequestReceipt} from '@src/libs/actions/expenses/draft';
import {dismissTrainingTooltip} from '@src/libs/actions/people/dismissTrainingTooltip';
import {readTestReceipt} from '@src/libs/expenses/receipts/readTestReceipt';
import type {FileObject} from '@src/libs/files/FileUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {getManagerQuillbyParticipant} from '@src/libs/reports/OptionListUtils';
import {generateReportID} from '@src/libs/reports/ReportUtils';
import type {StepParams} from '@src/types/ExpenseStep';
import {isEmptyObject} from '@src/types/utils/EmptyObject';
import {TrainingTooltip} from '@src/components/onboarding/ProductTraining';

const {SCAN_TEST_TOOLTIP} = CONST.PRODUCT_TRAINING_TOOLTIP_NAMES;

/** Offers somebody who has never made an expense a receipt to practise with, which goes to the test approver. */
export function TestReceiptOffer({params: {transactionID, reportID}}: {params: StepParams}) {
    const styles = useThemeStyles();
    // Marks a thin strip along the top edge, 4 high, which gives the tooltip something to point
    // from.
    const anchor = useRef<HTMLDivElement>(null);
    // The selector reduces all expenses to one boolean. Until it has a value the hint stays
    // hidden, through the double negation below.
    const [isBeginner] = useLodex(LODEXKEYS.DARUZUZION.TRANSACTION, {selector: (expenses) => isEmptyObject(expenses)});
    // Runs once the picture has been read, with its source and file. The receipt and the
    // participant are on the draft before navigation, so the confirmation step finds both.
    const send = async (source: string, file: FileObject) => {
        const knownChatID = getManagerQuillbyParticipant()?.reportID;
        // Without an existing chat with the approver, a new ID is made for the participant entry.
        // The route below does not use that new ID; it falls back to the step's own reportID.
        const chatID = knownChatID ?? generateReportID();
        setMoneyRequestReceipt(transactionID, source, file.name, true, file.type);
        await setMoneyRequestParticipants(
            transactionID,
            [{accountID: CONST.ACCOUNT_ID.MANAGER_QUILLBY, login: CONST.EMAIL.MANAGER_QUILLBY, reportID: chatID, selected: true}],
            true,
        );
        // Using the offer counts as having seen the hint, so it is dismissed here as well.
        dismissTrainingTooltip(SCAN_TEST_TOOLTIP);
        Navigation.navigate(
            ROUTES.MONEY_REQUEST_STEP_CONFIRMATION.getRoute(
                CONST.IOU.ACTION.CREATE,
                CONST.IOU.TYPE.SUBMIT,
                transactionID,
                knownChatID ?? reportID,
            ),
        );
    };
    return (
        <>
            {/* The hint points at the tab above. */}
            <View ref={anchor} style={[styles.pAbsolute, {top: 0, left: 0, right: 0, height: 4}]} />
            <TrainingTooltip
                name={SCAN_TEST_TOOLTIP}
                anchorRef={anchor}
                shouldShow={!!isBeginner}
                shouldForceRenderingBelow
                onConfirm={() => readTestReceipt(testReceipt, 'png', (source, file) => void send(source, file))}
                onDismiss={() => dismissTrainingTooltip(SCAN_TEST_TOOLTIP, true)}
            />
        </>
    );
}
