/*
 * Shows who will receive the shared item, lets the user edit the message, and sends both into the
 * chat named by the route. The recipient is either a stored report or a draft chat together with
 * the details of a newcomer; if neither is usable, or there is no item, the not-found view takes
 * over. The button calls send, which closes the modal and clears the share data on success. On
 * failure the page stays open with a message above the button.
 */
import {useState} from 'react';
import {Button} from '@src/components/controls/Button';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Text} from '@src/components/controls/Text';
import {TextInput} from '@src/components/controls/TextInput';
import {View} from '@src/components/controls/View';
import {ReceiptImage} from '@src/components/expenses/ReceiptImage';
import {FullPageNotFoundView} from '@src/components/feedback/FullPageNotFoundView';
import {FormHelpMessage} from '@src/components/forms/FormHelpMessage';
import {SettingRow} from '@src/components/lists/SettingRow';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useSharedItem} from '@src/hooks/files/useSharedItem';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useReportIsArchived} from '@src/hooks/reports/useReportIsArchived';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {clearShareData, sendSharedItem} from '@src/libs/actions/reports/share';
import Navigation from '@src/libs/Navigation/Navigation';
import type {PageProps} from '@src/libs/Navigation/types';
import {canUserPerformWriteAction, getParsedCommentLength, getReportName} from '@src/libs/reports/ReportUtils';
import {variables} from '@src/styles';
import type {SharedFile} from '@src/types/lodex/SharedFile';

const {REPORT, REPORT_DRAFT} = LODEXKEYS.DARUZUZION;

/** The last look at what is shared, with room for a few words. */
export default function ShareDetailsPage({route}: PageProps<{reportOrAccountID: string}>) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    // One route parameter serves as the key for both lookups below, the stored report and the
    // draft chat, and later as the target of the sending.
    const reportID = route.params.reportOrAccountID;
    const item = useSharedItem();
    const [report] = useLodex(`${REPORT}${reportID}`);
    const [draftChat] = useLodex(`${REPORT_DRAFT}${reportID}`);
    const [newcomer] = useLodex(LODEXKEYS.SHARE_UNKNOWN_USER_DETAILS);
    const {timezone} = useCurrentUserPersonalDetails();
    const isArchived = useReportIsArchived(reportID);
    // Undefined means that the user has not touched the field yet, which is different from a field
    // that was emptied.
    const [typed, setTyped] = useState<string>();
    const [isSending, setIsSending] = useState(false);
    const [isFileGone, setIsFileGone] = useState(false);
    // What was typed wins over the shared text, even when it is empty. With the content "Hello"
    // and nothing typed, the field shows "Hello"; once the user deletes it all, typed is an empty
    // string and ?? keeps it. With || the shared text would jump back into the field.
    const message = typed ?? item?.content ?? '';
    // An existing report counts only if the user may write in it, with its archived state taken
    // into account. Without a report, both the draft chat and the newcomer's details are needed:
    // the one is the place, the other gives the name shown in the "to" row.
    const hasPlace = report ? consult(() => canUserPerformWriteAction(report, isArchived)) : !!draftChat && !!newcomer;
    // Measures the parsed comment and not the raw text, so the counter in the error can differ
    // from the number of characters typed. It takes the message before trimming, whereas send
    // passes it on trimmed.
    const length = consult(() => getParsedCommentLength(message));
    // A message of exactly the maximum length still passes; one more turns on the error text and
    // disables the button.
    const isTooLong = length > CONST.MAX_COMMENT_LENGTH;

    const send = async (shared: SharedFile) => {
        // Besides showing the button as loading, this keeps the not-found view away while the
        // sending runs, even if the item or the chat changes underneath. After a success it is
        // never set back, so that view cannot flash up when the share data is cleared while the
        // page closes.
        setIsSending(true);
        if (await sendSharedItem(reportID, shared, message.trim(), timezone)) {
            // The modal is dismissed towards the report first, and the share data is cleared
            // afterwards without waiting for it.
            Navigation.dismissModalWithReport({reportID});
            void clearShareData();
        } else {
            // The page becomes usable again and the help message appears. The typed text lives in
            // state that is not touched here, so it survives the failed attempt.
            setIsSending(false);
            setIsFileGone(true);
        }
    };
    // Sharing needs a file or some words. With a file the message may be empty; without one, a
    // message of three spaces trims to nothing and the button stays disabled.
    return (
        <ScreenWrapper testID="ShareDetailsPage">
            <FullPageNotFoundView shouldShow={!isSending && (!item || !hasPlace)}>
                <HeaderWithBackButton
                    title={translate('share.shareToTallivo')}
                    onBackButtonPress={() => Navigation.goBack(ROUTES.SHARE_ROOT)}
                />
                <ScrollView style={styles.flex1}>
                    <SettingRow
                        label={translate('common.to')}
                        value={report ? consult(() => getReportName(report)) : newcomer?.text || newcomer?.login}
                    />
                    <View style={[styles.ph5, styles.pt2, styles.gap4]}>
                        <TextInput
                            autoFocus
                            multiline
                            autoGrowHeight
                            label={translate('share.messageInputLabel')}
                            value={message}
                            onChangeText={setTyped}
                            errorText={
                                isTooLong
                                    ? translate('common.error.characterLimitExceedCounter', {length, limit: CONST.MAX_COMMENT_LENGTH})
                                    : undefined
                            }
                        />
                        {!!item?.uri && (
                            <PressableWithoutFeedback
                                role={CONST.ROLE.BUTTON}
                                accessibilityLabel={translate('accessibilityHints.viewAttachment')}
                                onPress={() => Navigation.navigate(ROUTES.SHARE_DETAILS_ATTACHMENT)}
                                style={styles.gap2}
                            >
                                <ReceiptImage
                                    source={item.uri}
                                    filename={item.name}
                                    size="whole"
                                    style={[styles.borderRadiusComponentLarge, {height: variables.mapHeight}]}
                                />
                                <Text numberOfLines={1} style={styles.textLabelSupporting}>
                                    {item.name}
                                </Text>
                            </PressableWithoutFeedback>
                        )}
                    </View>
                </ScrollView>
                <View style={[styles.p5, styles.gap3]}>
                    {isFileGone && <FormHelpMessage message={translate('share.nothingToShare')} />}
                    <Button
                        success
                        large
                        isLoading={isSending}
                        isDisabled={isTooLong || (!item?.uri && !message.trim())}
                        text={translate('common.share')}
                        onPress={() => item && void send(item)}
                    />
                </View>
            </FullPageNotFoundView>
        </ScreenWrapper>
    );
}
