/*
 * Shows the draft of a new group with its picture, name and members, and opens the chat on
 * confirmation. The stored draft is the source of what is shown: taking out a member or changing
 * the picture merges into it, and the page draws itself again from the result. The File itself is
 * kept in component state, and after a reload useAvatarFile rebuilds it from the address in the
 * draft. The draft is cleared only after the modal has been dismissed.
 */
import {useEffect, useState} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {Checkbox} from '@src/components/controls/Checkbox';
import {View} from '@src/components/controls/View';
import {FullPageNotFoundView} from '@src/components/feedback/FullPageNotFoundView';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {MenuItemWithTopDescription} from '@src/components/lists/MenuItemWithTopDescription';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {ChoiceListItem} from '@src/components/lists/SelectionList';
import {SelectionListWithSections} from '@src/components/lists/SelectionListWithSections';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {clearNewGroupChatDraft, mergeNewGroupChatDraft, navigateToAndOpenReport} from '@src/libs/actions/reports/ReportChatActions';
import Log from '@src/libs/diagnostics/Log';
import Navigation from '@src/libs/Navigation/Navigation';
import {getParticipantsOption} from '@src/libs/reports/OptionListUtils';
import {generateReportID, getCurrentUserAccountID, getGroupChatName} from '@src/libs/reports/ReportUtils';
import type {NewGroupChatDraft} from '@src/types/lodex/people/Profile';
import {ChatAvatarPicker} from '@src/components/reports/ChatAvatarPicker';

/**
 * The three fields are cleared together, so that no name or type of an old picture stays behind to
 * be put on the next one.
 */
const NO_AVATAR = {avatarUri: null, avatarFileName: null, avatarFileType: null};

/** The chosen picture. After the page was loaded again its address may lead nowhere: then there is none. */
function useAvatarFile(draft: NewGroupChatDraft | undefined) {
    const [file, setFile] = useState<File>();
    const {avatarUri, avatarFileName, avatarFileType} = draft ?? {};
    useEffect(() => {
        // The old file may still be in the state here; the return value of the hook hides it.
        if (!avatarUri) {
            return undefined;
        }
        // Set once the address changes or the page goes, so that a slow answer for an earlier
        // picture can't replace a later one.
        let isGone = false;
        fetch(avatarUri)
            .then((response) => response.blob())
            .then((blob) => !isGone && setFile(new File([blob], avatarFileName ?? '', {type: avatarFileType ?? blob.type})))
            .catch((error: unknown) => {
                // Logged before the check below, so a failure leaves a trace even when the page
                // has moved on.
                Log.info('[NewChat] The picture of a group is gone', false, {error: String(error)});
                // Without this check a late failure of an old address would wipe the picture
                // chosen since.
                if (!isGone) {
                    setFile(undefined);
                    mergeNewGroupChatDraft(NO_AVATAR);
                }
            });
        return () => {
            isGone = true;
        };
    }, [avatarUri, avatarFileName, avatarFileType]);
    // The address decides: once the draft has none, a file left in the state is not handed out.
    // The setter is passed on so that a newly picked file can be used before the effect has read
    // it back.
    return [avatarUri ? file : undefined, setFile] as const;
}

/** The last look at a group before it begins. */
export default function NewChatConfirmPage() {
    const styles = useThemeStyles();
    const {translate, localeCompare, formatPhoneNumber} = useLocalize();
    const consult = useRule();
    // Passing the function itself makes React call it for the first render alone. The avatar and
    // the new report thus share one ID for as long as the page stands.
    const [optimisticReportID] = useState(generateReportID);
    const [draft, {status}] = useLodex(LODEXKEYS.NEW_GROUP_CHAT_DRAFT);
    const [personalDetails] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST);
    const [avatarFile, setAvatarFile] = useAvatarFile(draft);
    const participants = draft?.participants ?? [];
    // An empty name counts as none, which ?? would let through: GroupNamePage stores '' when the
    // group is to be called after its members.
    const groupName = draft?.reportName || consult(() => getGroupChatName(participants));
    const ownAccountID = consult(getCurrentUserAccountID);

    const members = consult(() =>
        participants.map((participant) => {
            const {
                text = '',
                icons,
                login = '',
                keyForList = login,
            } = getParticipantsOption({...participant, reportID: ''}, personalDetails);
            // The user stays in the list with the admin badge but is disabled and not selected,
            // which also leaves the row without the checkbox that removes a member.
            const isUser = participant.accountID === ownAccountID;
            return {
                login,
                text,
                keyForList,
                icons,
                alternateText: formatPhoneNumber(login),
                badge: isUser ? translate('common.admin') : undefined,
                isDisabled: isUser,
                isSelected: !isUser,
            };
        }),
    ).toSorted((a, b) => localeCompare(a.text.toLowerCase(), b.text.toLowerCase()));
    type Member = (typeof members)[number];

    // Writes the whole remaining list back. With Ann, Bob and the user in the draft, removing Bob
    // stores Ann and the user.
    const removeMember = ({login}: Member) =>
        mergeNewGroupChatDraft({participants: participants.filter((participant) => participant.login !== login)});
    // The file goes into the state and its address into the draft: the state serves the upload,
    // while the draft feeds the picture on the page and lets the file be read again.
    const changeAvatar = (file: File | undefined) => {
        setAvatarFile(file);
        mergeNewGroupChatDraft(
            file ? {avatarUri: URL.createObjectURL(file), avatarFileName: file.name, avatarFileType: file.type} : NO_AVATAR,
        );
    };
    const startGroup = () => {
        // Participants without a login, or with an empty one, fall out here, since flatMap drops
        // an empty array: 'a', undefined and 'b' become 'a' and 'b'.
        const logins = participants.flatMap(({login}) => login || []);
        // Registered before the navigation that dismisses the modal. Clearing the draft at once
        // would empty the participants, and this page would turn into the not-found view while
        // still on screen.
        Navigation.onModalDismissedOnce(clearNewGroupChatDraft);
        // Passes the stored name and not groupName, so a group without a name of its own is begun
        // with an empty one rather than with the text made up for display.
        navigateToAndOpenReport(logins, true, draft?.reportName ?? '', draft?.avatarUri ?? '', avatarFile, optimisticReportID, true);
    };
    const goBack = () => Navigation.goBack(ROUTES.NEW_CHAT);
    // Comes after the hooks above, which have to run in the same order on every render. The view
    // stays hidden until the draft has been read.
    if (participants.length === 0) {
        // Somebody came by the address alone
        return <FullPageNotFoundView shouldShow={status === 'loaded'} onBackButtonPress={goBack} />;
    }
    return (
        <ScreenWrapper testID="NewChatConfirmPage" includeSafeAreaPaddingBottom={false}>
            <HeaderWithBackButton title={translate('common.group')} onBackButtonPress={goBack} />
            <View style={styles.ph5}>
                <ChatAvatarPicker source={draft?.avatarUri} groupName={groupName} reportID={optimisticReportID} onChange={changeAvatar} />
            </View>
            <MenuItemWithTopDescription
                shouldShowRightIcon
                title={groupName}
                description={translate('newRoomPage.groupName')}
                onPress={() => Navigation.navigate(ROUTES.NEW_CHAT_EDIT_NAME)}
            />
            <SelectionListWithSections<Member>
                canSelectMultiple
                sections={[{title: translate('common.members'), data: members}]}
                ListItem={ChoiceListItem}
                hasRowControls
                onSelectRow={removeMember}
                shouldHighlightSelectedItem={false}
                rightHandSideComponent={(member) =>
                    member.isSelected && (
                        <Checkbox isChecked accessibilityLabel={member.text} tabIndex={-1} onPress={() => removeMember(member)} />
                    )
                }
                showConfirmButton={participants.length > 0}
                confirmButtonText={translate('newChatPage.startGroup')}
                isConfirmButtonDecisive
                onConfirm={startGroup}
                addBottomSafeAreaPadding
            />
        </ScreenWrapper>
    );
}
