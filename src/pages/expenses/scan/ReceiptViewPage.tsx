/*
 * Shows one draft's receipt in full size and lets the user delete it after a confirmation. The
 * draft is looked up by the transaction ID of the route and held in state, while the live
 * collection serves to choose how to delete. After a deletion the object URL of the picture is
 * released and the page goes back.
 */
import {useState} from 'react';
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {View} from '@src/components/controls/View';
import {ReceiptImage} from '@src/components/expenses/ReceiptImage';
import {StepScreenWrapper} from '@src/components/expenses/steps';
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {
    removeDraftTransaction,
    removeTransactionReceipt,
    replaceDefaultDraftTransaction,
} from '@src/libs/actions/expenses/TransactionDraftActions';
import {releaseObjectURL} from '@src/libs/files/FileUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import type {PageProps} from '@src/libs/Navigation/types';

/** One of the pictures taken so far, large enough to see whether it is any good. */
export default function ReceiptViewPage({route: {params}}: PageProps<{transactionID: string; backTo?: string}>) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {ask} = useConfirmModal();
    // The live drafts, which change as soon as something is deleted. The state below takes only
    // its first value from them, so the not-found page does not appear while this one closes.
    const [drafts] = useLodex(LODEXKEYS.DARUZUZION.TRANSACTION_DRAFT);
    // What was opened stays in sight while the page leaves after a deletion
    const [draft] = useState(drafts?.[`${LODEXKEYS.DARUZUZION.TRANSACTION_DRAFT}${params.transactionID}`]);
    const goBack = () => Navigation.goBack(params.backTo);

    const remove = async () => {
        if (
            !(await ask({
                title: translate('receipt.deleteReceipt'),
                prompt: translate('receipt.deleteConfirmation'),
                confirmText: translate('common.delete'),
                danger: true,
            }))
        ) {
            return;
        }
        // Looks for another draft with a receipt, which can take the place of the default draft if
        // that is the one being deleted.
        const other = Object.values(drafts ?? {}).find((one) => one?.receipt?.source && one.transactionID !== params.transactionID);
        // The draft with the optimistic ID is the one the flow starts from, so it is not simply
        // removed. With a second picture B in the collection, B is passed on to replace it; if it
        // is the only picture, it stays and loses just its receipt. Drafts with any other ID are
        // dropped whole.
        if (params.transactionID !== CONST.IOU.OPTIMISTIC_TRANSACTION_ID) {
            removeDraftTransaction(params.transactionID);
        } else if (other) {
            replaceDefaultDraftTransaction(other);
        } else {
            removeTransactionReceipt(params.transactionID);
        }
        // Comes after the draft has been dealt with, because an object URL stops working once
        // released. The source is taken from the held draft, as the live one may already be gone.
        releaseObjectURL({uri: draft?.receipt?.source});
        goBack();
    };
    return (
        <StepScreenWrapper
            testID="ReceiptViewPage"
            headerTitle={translate('common.receipt')}
            onBackButtonPress={goBack}
            shouldShowWrapper
            shouldShowNotFoundPage={!draft?.receipt?.source}
        >
            <View style={[styles.flex1, styles.ph5, styles.pb5, styles.gap4]}>
                <ReceiptImage transaction={draft} size="whole" style={[styles.flex1, styles.borderRadiusComponentLarge, {minHeight: 0}]} />
                <Button large icon={icons.trashcan} text={translate('receipt.deleteReceipt')} onPress={() => void remove()} />
            </View>
        </StepScreenWrapper>
    );
}
