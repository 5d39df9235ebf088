/*
 * Shows the receipt of a saved expense or of a draft, and offers to replace or delete it. The
 * route decides which record is read, and that choice also settles the editing rights, the page
 * for a replacement and the action that deletes. What gets drawn depends on the kind of expense: a
 * file, a route on the map or a receipt made from the expense's data. Replacing takes two steps,
 * as the new page is opened only after this modal has been left.
 */
import {useState} from 'react';
import {icons} from '@src/assets/icons';
import {View} from '@src/components/controls/View';
import {ConfirmedRoute} from '@src/components/expenses/map/ConfirmedRoute';
import {ReceiptImage} from '@src/components/expenses/ReceiptImage';
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import {AttachmentModalContainer, useDownloadAttachment} from '@src/components/media/AttachmentModal';
import {AttachmentView} from '@src/components/media/AttachmentView';
import {HeaderButton} from '@src/components/screen/HeaderWithBackButton/HeaderButton';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getUrlWithBackToParam} from '@src/constants/navigation/route';
import ROUTES from '@src/constants/ROUTES';
import {useThreadExpense} from '@src/hooks/expenses/useThreadExpense';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {detachReceipt} from '@src/libs/actions/expenses/receipts';
import {removeTransactionReceipt} from '@src/libs/actions/expenses/TransactionDraftActions';
import {getThumbnailAndImageURIs} from '@src/libs/expenses/receipts/ReceiptImageUtils';
import {isDistanceRequest, isManualDistanceRequest, isPerDiemRequest, isScanRequest} from '@src/libs/expenses/TransactionUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import type {AttachmentRouteParams} from './types';

const {REPORT, TRANSACTION, TRANSACTION_DRAFT} = LODEXKEYS.DARUZUZION;

/** The receipt of an expense, or of its draft, in full. From here it is replaced or deleted. */
export function TransactionReceiptModalContent({params}: {params: AttachmentRouteParams}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {ask} = useConfirmModal();
    // The draft's type comes from the route. For a saved expense it isn't used, because
    // useThreadExpense supplies the type.
    const {reportID = '', transactionID = '', action, iouType: draftType = CONST.IOU.TYPE.CREATE} = params;
    // An action in the route is what marks a draft.
    const isDraft = !!action;
    const [transaction] = useLodex(`${isDraft ? TRANSACTION_DRAFT : TRANSACTION}${transactionID}`);
    const [thread] = useLodex(`${REPORT}${reportID}`);
    const [isLoadingApp = true] = useLodex(LODEXKEYS.IS_LOADING_APP);
    const expense = useThreadExpense(thread, params.readonly === 'true');
    // Where to go once the modal has been left. It stays undefined when the user merely closes,
    // and onLeft then does nothing.
    const [next, setNext] = useState<string>();
    const {image = '', filename = '', isLocalFile, transaction: eReceipt} = getThumbnailAndImageURIs(transaction);
    const download = useDownloadAttachment({isAuthTokenRequired: !isLocalFile});

    // If a transaction comes back along with the image, the receipt is drawn from its data, so it
    // can't be downloaded or deleted as a file.
    const hasFile = !!image && !eReceipt;
    const isDrive = isDistanceRequest(transaction) && !isManualDistanceRequest(transaction);
    // These expenses need no file, so a missing image doesn't bring up the not-found page for
    // them.
    const isOwnProof = !!eReceipt || isPerDiemRequest(transaction);
    // A draft may change unless it is a drive, and the argument plays no part. A saved expense
    // must be the very one that the thread is about, and canEditField must agree. Deleting asks
    // with true, replacing with false.
    const mayChange = (isForOwnerOnly: boolean) =>
        isDraft
            ? !isDrive
            : expense.transaction?.transactionID === transactionID &&
              expense.canEditField(CONST.EDIT_REQUEST_FIELD.RECEIPT, isForOwnerOnly);
    // A scan is nothing without its receipt
    const canDelete = hasFile && mayChange(true) && !(isDraft && isScanRequest(transaction));

    // The address is stored before closing, since onLeft reads it. The route to come back to is
    // worked out only when onLeft runs.
    const replace = (close: () => void) => {
        setNext(
            ROUTES.MONEY_REQUEST_STEP_SCAN.getRoute(
                action ?? CONST.IOU.ACTION.EDIT,
                isDraft ? draftType : expense.iouType,
                transactionID,
                reportID,
            ),
        );
        close();
    };
    const remove = async (close: () => void) => {
        if (
            await ask({
                title: translate('receipt.deleteReceipt'),
                prompt: translate('receipt.deleteConfirmation'),
                confirmText: translate('common.delete'),
                danger: true,
            })
        ) {
            // Closing goes first. Once the receipt is gone hasFile turns false, and for an
            // ordinary expense a modal still open would switch to the not-found page.
            close();
            (isDraft ? removeTransactionReceipt : detachReceipt)(transactionID);
        }
    };
    const draw = () => {
        // A file wins even for a drive, so the map appears only when there is no image to show.
        if (hasFile) {
            return <AttachmentView source={image} file={{name: filename}} isAuthTokenRequired={!isLocalFile} isUploaded={!isLocalFile} />;
        }
        return isDrive ? (
            <View style={[styles.flex1, styles.p5]}>
                <ConfirmedRoute transaction={transaction} interactive shouldExplainPending />
            </View>
        ) : (
            <ReceiptImage transaction={transaction} size="whole" style={styles.flex1} />
        );
    };
    // Counts as loading only while the transaction is absent. Once it is here, a loading app no
    // longer matters.
    return (
        <AttachmentModalContainer
            headerTitle={translate('common.receipt')}
            isLoading={!transaction && isLoadingApp}
            shouldShowNotFoundPage={!hasFile && !isDrive && !isOwnProof}
            onDownloadAttachment={hasFile ? () => download({source: image, file: {name: filename}}) : undefined}
            onLeft={() => next && Navigation.navigate(getUrlWithBackToParam(next, Navigation.getActiveRoute()))}
            renderHeaderButtons={(close) => (
                <>
                    {mayChange(false) && (
                        <HeaderButton icon={icons.camera} label={translate('dropzone.replaceReceipt')} onPress={() => replace(close)} />
                    )}
                    {canDelete && (
                        <HeaderButton icon={icons.trashcan} label={translate('receipt.deleteReceipt')} onPress={() => void remove(close)} />
                    )}
                </>
            )}
        >
            {draw()}
        </AttachmentModalContainer>
    );
}
