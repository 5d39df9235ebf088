/*
 * Takes in a shared text or file, checks it, and lets the user choose where it goes. An effect
 * calls receiveSharedItem and records in hasArrived whether that went without an error; a second
 * effect then validates a received file for which there is no item yet. Once the item is there,
 * the skeleton gives way to the tabs, and the chosen tab decides which details page a picked
 * recipient leads to. An error, or the back button, closes the modal and clears the share data.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {icons} from '@src/assets/icons';
import {TabSelector} from '@src/components/controls/TabSelector';
import {ExpenseParticipantsSelector} from '@src/components/expenses/ExpenseParticipantsSelector';
import {BlockingMessageView} from '@src/components/feedback/BlockingMessageView';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useFilesValidation} from '@src/hooks/files/useFilesValidation';
import {useSharedItem} from '@src/hooks/files/useSharedItem';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {addValidatedShareFile, clearShareData, pickShareChat, readShareFile, receiveSharedItem} from '@src/libs/actions/reports/share';
import {getFileValidationErrorText, validateAttachment} from '@src/libs/files/FileUtils';
import type {FileValidationError} from '@src/libs/files/FileUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import type {PageProps} from '@src/libs/Navigation/types';
import type {SharedFile} from '@src/types/lodex/SharedFile';
import type {TransactionParticipant} from '@src/types/lodex/expenses/Transaction';
import {ShareTab} from './ShareTab';
import {TabNavigatorSkeleton} from './TabNavigatorSkeleton';
import {useShowErrorAlert} from './useShowErrorAlert';

const {SHARE, SUBMIT} = CONST.TAB.SHARE;

/** Where something from outside arrives: it goes into a chat, or becomes the receipt of an expense. */
export default function ShareRootPage({route}: PageProps<{text?: string}>) {
    const {translate} = useLocalize();
    const consult = useRule();
    const showErrorAlert = useShowErrorAlert();
    // What was received and the item are two separate values. The first without the second is the
    // case that convert deals with below.
    const [received] = useLodex(LODEXKEYS.SHARE_TEMP_FILE);
    const item = useSharedItem();
    const [hasArrived, setHasArrived] = useState(false);
    // Sharing comes first, and for a plain text it is also the only choice: the tab selector is
    // drawn only for an item with a uri.
    const [tab, setTab] = useState<typeof SHARE | typeof SUBMIT>(SHARE);
    const {validateFiles, errorModal} = useFilesValidation(addValidatedShareFile);

    const text = route.params?.text;
    // As an effect event it sees the current translate and showErrorAlert without making the
    // effect depend on them, so a new language does not receive the item again. A corrupted file
    // gets the "nothing to share" text in place of the general reason. After an error hasArrived
    // is false, so the skeleton stays.
    const arrive = useEffectEvent((error: FileValidationError) => {
        if (error) {
            const {title, reason} = getFileValidationErrorText(error);
            showErrorAlert(title, error === CONST.FILE_VALIDATION_ERRORS.FILE_CORRUPTED ? translate('share.nothingToShare') : reason);
        }
        setHasArrived(!error);
    });
    useEffect(() => void receiveSharedItem(text).then((error) => arrive(error)), [text]);
    // The first run, on mount, does nothing because hasArrived is still false. Later the file is
    // read only if something was received and no item exists; otherwise the chain ends in a falsy
    // value and validation is skipped.
    const convert = useEffectEvent(async () => {
        const file = hasArrived && received && !item && (await readShareFile(received));
        if (file) {
            // The general rules apply here, not those for receipts, as the user may still send the
            // file to a chat. The stricter question is asked in drawTab. The outcome goes to
            // addValidatedShareFile, which was handed to useFilesValidation above.
            validateFiles([file], [], {isValidatingReceipts: false});
        }
    });
    // Only a change of hasArrived starts this. The received file and the item are read as they are
    // at that moment, and later changes to them do not repeat the validation.
    useEffect(() => void convert(), [hasArrived]);

    const leave = () => {
        Navigation.dismissModal();
        void clearShareData();
    };
    // The option can be undefined, since the submit tab passes on the first of a list that may be
    // empty; then nothing happens. Otherwise the page waits for pickShareChat, because its result
    // fills the parameter of the route.
    const pick = async (option: TransactionParticipant | undefined) => {
        if (option) {
            const next = tab === SHARE ? ROUTES.SHARE_DETAILS : ROUTES.SHARE_SUBMIT_DETAILS;
            Navigation.navigate(next.getRoute(await pickShareChat(option)));
        }
    };
    const drawTab = (file: SharedFile) => {
        if (tab === SHARE) {
            return <ShareTab onPick={(option) => void pick(option)} />;
        }
        // Checks the file again, this time as a receipt, so a file that is fine for a chat can
        // still be refused on this tab. An empty title means no error, and the participants can be
        // picked.
        const {title, reason} = consult(() => getFileValidationErrorText(validateAttachment(file, {isValidatingReceipts: true}), {}, true));
        return title ? (
            <BlockingMessageView icon={icons.receipt} title={title} subtitle={reason} />
        ) : (
            <ExpenseParticipantsSelector
                iouType={CONST.IOU.TYPE.SUBMIT}
                action={CONST.IOU.ACTION.CREATE}
                onParticipantsAdded={([first]) => void pick(first)}
            />
        );
    };
    const tabs = [
        {name: SHARE, title: translate('common.share'), icon: icons.upload},
        {name: SUBMIT, title: translate('common.submit'), icon: icons.receipt},
    ];
    return (
        <ScreenWrapper testID="ShareRootPage">
            <HeaderWithBackButton
                title={translate('share.shareToTallivo')}
                subtitle={hasArrived ? item?.name : undefined}
                onBackButtonPress={leave}
            />
            {hasArrived && item ? (
                <>
                    {!!item.uri && <TabSelector tabs={tabs} selectedTab={tab} onSelect={setTab} />}
                    {drawTab(item)}
                </>
            ) : (
                <TabNavigatorSkeleton />
            )}
            {errorModal}
        </ScreenWrapper>
    );
}
