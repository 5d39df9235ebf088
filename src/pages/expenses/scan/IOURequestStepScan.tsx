/*
 * Takes receipts by upload, drop or camera and decides what becomes of them. Files from upload and
 * drop pass through validation, camera pictures come in as promises, and both paths end in
 * takeFiles. There an edit replaces the receipt of the existing expense, multi-scan collects
 * drafts and stays on the step, and a single receipt leads straight on. The drafts in the store
 * are the shared state: the previews are drawn from them, and submitting reads them again. Going
 * on happens in one place, goOn, which lets through one call at a time.
 */
import {useIsFocused, useNavigation} from '@react-navigation/core';
import {useRef, useState} from 'react';
import Lodex from '@lodex';
import {ScrollView} from '@src/components/controls/ScrollView';
import {withFullTransactionOrNotFound, withWritableReportOrNotFound} from '@src/components/expenses/steps';
import type {StepProps} from '@src/components/expenses/steps';
import {FullScreenLoadingIndicator} from '@src/components/feedback/FullScreenLoadingIndicator';
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import {getDroppedFiles} from '@src/components/media/DragAndDrop';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useExpensePosition} from '@src/hooks/expenses/useExpensePosition';
import {useThreadExpense} from '@src/hooks/expenses/useThreadExpense';
import {useFilesValidation} from '@src/hooks/files/useFilesValidation';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {addReceiptDrafts} from '@src/libs/actions/expenses/draft';
import {goToNextStep} from '@src/libs/actions/expenses/flow';
import {replaceReceipt} from '@src/libs/actions/expenses/receipts';
import {removeDraftTransactions} from '@src/libs/actions/expenses/TransactionDraftActions';
import {dismissTrainingTooltip} from '@src/libs/actions/people/dismissTrainingTooltip';
import {hasReceipt} from '@src/libs/expenses/TransactionUtils';
import {withObjectURL} from '@src/libs/files/FileUtils';
import type {FileObject} from '@src/libs/files/FileUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {AlternativeMethods} from './AlternativeMethods';
import {CameraView} from './CameraView';
import {ReceiptDropZone} from './ReceiptDropZone';
import {ReceiptPreviews} from './ReceiptPreviews';
import {StepScreenDragAndDropWrapper} from './StepScreenDragAndDropWrapper';
import {TestReceiptOffer} from './TestReceiptOffer';
import {UploadArea} from './UploadArea';

const {SKIP_CONFIRMATION, TRANSACTION_DRAFT} = LODEXKEYS.DARUZUZION;
const {MULTI_SCAN_EDUCATIONAL_MODAL} = CONST.PRODUCT_TRAINING_TOOLTIP_NAMES;

/**
 * Keeps only drafts that have a receipt source, so the empty default draft of a fresh expense does
 * not count as a picture taken.
 */
const findTaken = (drafts: Record<string, Transaction | undefined> | undefined) =>
    Object.values(drafts ?? {}).filter((draft): draft is Transaction => !!draft?.receipt?.source);

/** Turns files and pictures of the camera into expenses, one each; or gives an expense another receipt. */
function IOURequestStepScan({route: {params}, report, transaction, isLoadingTransaction, isTab = false}: StepProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {tell} = useConfirmModal();
    const {action, iouType, transactionID, reportID, backTo} = params;
    const [allDrafts] = useLodex(TRANSACTION_DRAFT);
    const [shouldSkipConfirmation] = useLodex(`${SKIP_CONFIRMATION}${transactionID}`);
    const [dismissed] = useLodex(LODEXKEYS.NVP_DISMISSED_PRODUCT_TRAINING);
    const [isCameraOpen, setIsCameraOpen] = useState(false);
    // Undefined until the user touches the switch. From then on their choice outweighs what the
    // existing drafts suggest.
    const [chosenMultiScan, setIsMultiScan] = useState<boolean>();
    const navigation = useNavigation();
    const isFocused = useIsFocused();
    // A ref rather than state, because a second call must see the change at once and not after the
    // next render.
    const isGoingOn = useRef(false);
    const [isLocating, setIsLocating] = useState(false);
    /** Settles once all pictures have their files. */
    const pictures = useRef<Promise<unknown>>(undefined);
    const findPosition = useExpensePosition();
    const isEditing = action === CONST.IOU.ACTION.EDIT;
    const {canEditField} = useThreadExpense(isEditing ? report : undefined);
    // An edit is refused if the receipt may not be changed. A new expense is refused only outside
    // a tab, and only once loading has ended without a transaction, so the not-found page does not
    // flash up while loading.
    const isRefused = isEditing ? !canEditField(CONST.EDIT_REQUEST_FIELD.RECEIPT) : !isTab && !transaction && !isLoadingTransaction;
    const isSplitAtOnce = !!shouldSkipConfirmation && iouType === CONST.IOU.TYPE.SPLIT;
    // Several receipts are possible only for new expenses on the normal way through. With backTo
    // set, the step was opened to change one receipt and takes a single file.
    const allowMultiple = !isEditing && !backTo && !isSplitAtOnce;
    const taken = findTaken(allDrafts);
    // After a reload, or on the way back from a later step
    const hasTakenBefore = allowMultiple && isFocused && taken.length > 0;
    // With no choice made, two or more drafts found on a focused step turn multi-scan on. A single
    // draft leaves it off, though its preview still shows through hasTakenBefore.
    const isMultiScan = chosenMultiScan ?? (hasTakenBefore && taken.length > 1);

    const goOn = async (transactionIDs: string[]) => {
        // Whoever has left while a picture was still being made stays where they are
        if (isGoingOn.current || !navigation.isFocused()) {
            return;
        }
        isGoingOn.current = true;
        // True when the expense will be made without a confirmation page, which is when the
        // position has to be found here. A submit with skipping on and no backTo qualifies; a
        // split, a create or a return to an earlier page does not.
        const isMadeHere = shouldSkipConfirmation && !isSplitAtOnce && !backTo && iouType !== CONST.IOU.TYPE.CREATE;
        setIsLocating(!!isMadeHere);
        // The loading indicator covers the step during this wait, since finding the position can
        // take a while.
        const gpsPoint = isMadeHere ? await findPosition() : undefined;
        await goToNextStep({params, report, transaction, transactionIDs, gpsPoint});
        isGoingOn.current = false;
        setIsLocating(false);
    };
    // Does nothing without a file or a transaction; an empty list is what addPicture passes when
    // the camera yields no file.
    const takeFiles = async (files: FileObject[]) => {
        const [file] = files;
        if (!file || !transaction) {
            return;
        }
        if (isEditing) {
            // An edit uses the first file only. The receipt is replaced even if the user has left
            // meanwhile, but going back happens only from a focused step, as it would otherwise
            // close the page they moved to.
            replaceReceipt({transactionID, file, source: withObjectURL(file).uri});
            if (navigation.isFocused()) {
                Navigation.goBack(backTo);
            }
        } else if (isMultiScan) {
            // The drafts are added to those already there, and the user goes on later through the
            // previews.
            addReceiptDrafts(transaction, files, reportID, true);
        } else {
            // Old drafts are cleared before new ones are added, and awaited, so that the clearing
            // cannot catch the new receipt. With backTo they stay, since only one receipt of a
            // running flow is being changed.
            if (!backTo) {
                // What was picked before the user came back to this step gives way
                await removeDraftTransactions(true);
            }
            await goOn(addReceiptDrafts(transaction, files, reportID));
        }
    };
    const addPicture = (making: Promise<FileObject | undefined>) => {
        const adding = making.then((file) => {
            void takeFiles(file ? [file] : []);
        });
        // Each picture is chained to all before it: after pictures A and B, the promise waits for
        // the one holding A and for B itself. allSettled does not reject, so one failed picture
        // cannot block submitting the others. The caller gets adding instead of the chain, so that
        // it still learns of a failure.
        pictures.current = Promise.allSettled([pictures.current, adding]);
        return adding;
    };
    const submitTaken = async () => {
        await pictures.current;
        // Drafts are read from the store's cache, because allDrafts belongs to the render in which
        // the button was pressed and lacks pictures finished during the wait above.
        await goOn(findTaken(Lodex.getCached(TRANSACTION_DRAFT)).map(({transactionID: id}) => id));
    };
    const {validateFiles, errorModal} = useFilesValidation((files) => void takeFiles(files));
    const drop = (event: DragEvent) => {
        // Where one receipt is allowed, only the first of the dropped files is validated; dropping
        // three brings in one and no error for the rest.
        const {files, items} = getDroppedFiles(event);
        validateFiles(allowMultiple ? files : files.slice(0, 1), items);
    };

    const toggleMultiScan = () => {
        // The explanation appears when multi-scan is switched on and has not been dismissed
        // before. It is marked as dismissed right away, and the switch turns without waiting for
        // the dialog.
        if (!isMultiScan && !dismissed?.[MULTI_SCAN_EDUCATIONAL_MODAL]) {
            tell({title: translate('iou.scanMultipleReceipts'), prompt: translate('iou.scanMultipleReceiptsDescription')});
            dismissTrainingTooltip(MULTI_SCAN_EDUCATIONAL_MODAL);
        }
        setIsMultiScan(!isMultiScan);
    };

    return (
        <StepScreenDragAndDropWrapper
            testID="IOURequestStepScan"
            headerTitle={translate('common.receipt')}
            onBackButtonPress={() => Navigation.goBack(backTo)}
            shouldShowWrapper={!isTab}
            shouldShowNotFoundPage={isRefused}
        >
            <ScrollView style={styles.flex1} contentContainerStyle={[styles.flexGrow1, styles.ph5, styles.pt2, styles.pb5, styles.gap4]}>
                {allowMultiple && iouType === CONST.IOU.TYPE.CREATE && !isCameraOpen && <TestReceiptOffer params={params} />}
                {isCameraOpen ? (
                    <CameraView
                        isMultiScan={isMultiScan}
                        onToggleMultiScan={allowMultiple ? toggleMultiScan : undefined}
                        onPicture={addPicture}
                        onLeave={() => setIsCameraOpen(false)}
                    />
                ) : (
                    <UploadArea
                        allowMultiple={allowMultiple}
                        onPicked={(files) => validateFiles(files)}
                        onTakePhoto={() => setIsCameraOpen(true)}
                    />
                )}
                {(isMultiScan || hasTakenBefore) && <ReceiptPreviews drafts={taken} onSubmit={() => void submitTaken()} />}
                {allowMultiple && !isCameraOpen && !isMultiScan && <AlternativeMethods />}
            </ScrollView>
            <ReceiptDropZone allowMultiple={allowMultiple} isReplacing={hasReceipt(transaction)} onDrop={drop} />
            {isLocating && <FullScreenLoadingIndicator />}
            {errorModal}
        </StepScreenDragAndDropWrapper>
    );
}

/**
 * The report check is the outer wrapper and the transaction check the inner one, so the step
 * itself renders inside both.
 */
export default withWritableReportOrNotFound(withFullTransactionOrNotFound(IOURequestStepScan), true);
