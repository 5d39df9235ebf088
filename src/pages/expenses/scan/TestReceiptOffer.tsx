import {icons} from '@src/assets/icons';
import testReceipt from '@src/assets/test-receipt.png?url';
import {Button} from '@src/components/controls/Button';
import {MarkedText} from '@src/components/controls/MarkedText';
import {View} from '@src/components/controls/View';
import {HeaderButton} from '@src/components/screen/HeaderWithBackButton/HeaderButton';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {setMoneyRequestParticipants, setMoneyRequestReceipt} from '@src/libs/actions/expenses/draft';
import {dismissProductTraining} from '@src/libs/actions/people/dismissProductTraining';
import {readTestReceipt} from '@src/libs/expenses/readTestReceipt';
import type {FileObject} from '@src/libs/files/FileUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {getManagerQuillbyParticipant} from '@src/libs/reports/OptionListUtils';
import {generateReportID} from '@src/libs/reports/ReportUtils';
import type {StepParams} from '@src/types/ExpenseStep';
import {isEmptyObject} from '@src/types/utils/EmptyObject';

const {SCAN_TEST_TOOLTIP} = CONST.PRODUCT_TRAINING_TOOLTIP_NAMES;

/** Offers somebody who has never made an expense a receipt to practise with, which goes to the test approver. */
export function TestReceiptOffer({params: {transactionID, reportID}}: {params: StepParams}) {
    const styles = useThemeStyles();
    const {translate, translateHTML} = useLocalize();
    const [dismissed] = useLodex(LODEXKEYS.NVP_DISMISSED_PRODUCT_TRAINING);
    const [isBeginner] = useLodex(LODEXKEYS.DARUZUZION.TRANSACTION, {selector: (expenses) => isEmptyObject(expenses)});
    if (!isBeginner || dismissed?.[SCAN_TEST_TOOLTIP]) {
        return null;
    }
    const send = async (source: string, file: FileObject) => {
        const knownChatID = getManagerQuillbyParticipant()?.reportID;
        const chatID = knownChatID ?? generateReportID();
        setMoneyRequestReceipt(transactionID, source, file.name, true, file.type);
        await setMoneyRequestParticipants(
            transactionID,
            [{accountID: CONST.ACCOUNT_ID.MANAGER_QUILLBY, login: CONST.EMAIL.MANAGER_QUILLBY, reportID: chatID, selected: true}],
            true,
        );
        dismissProductTraining(SCAN_TEST_TOOLTIP);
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
        <View
            style={[
                styles.flexRow,
                styles.alignItemsCenter,
                styles.gap2,
                styles.pl3,
                styles.pv1,
                styles.highlightBG,
                styles.borderRadiusComponentNormal,
            ]}
        >
            <MarkedText html={translateHTML('productTrainingTooltip.scanTestTooltip.main')} style={[styles.flex1, styles.textLabel]} />
            <Button
                small
                text={translate('productTrainingTooltip.scanTestTooltip.tryItOut')}
                onPress={() => readTestReceipt(testReceipt, 'png', (source, file) => void send(source, file))}
            />
            <HeaderButton
                icon={icons.close}
                label={translate('common.close')}
                onPress={() => dismissProductTraining(SCAN_TEST_TOOLTIP, true)}
            />
        </View>
    );
}
