/*
 * Edits the name in the draft of a new group and goes back to the confirmation page. The field
 * starts with the stored name or, without one, with the name made from the members. Saving merges
 * the name into the draft, from which the confirmation page reads it. Without participants in the
 * draft there is nothing to name, and a not-found view takes the place of the form.
 */
import {useLodex} from '@src/hooks/useLodex';
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import {FullPageNotFoundView} from '@src/components/feedback/FullPageNotFoundView';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {TextInput} from '@src/components/controls/TextInput';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {mergeNewGroupChatDraft} from '@src/libs/actions/reports/ReportChatActions';
import Navigation from '@src/libs/Navigation/Navigation';
import {getGroupChatName} from '@src/libs/reports/ReportUtils';

const {NEW_CHAT_NAME_FORM} = LODEXKEYS.FORMS;
const {TITLE_CHARACTER_LIMIT} = CONST;

/** Names a group before it begins. Without a name it is called after its members. */
export default function GroupNamePage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const [draft, {status}] = useLodex(LODEXKEYS.NEW_GROUP_CHAT_DRAFT);
    const goBack = () => Navigation.goBack(ROUTES.NEW_CHAT_CONFIRM);
    // Computed before the early return below, and used twice: to fill the field and to notice on
    // saving that it was left as it was.
    const ownName = consult(() => getGroupChatName(draft?.participants));
    // An absent draft and an empty list end here alike. While the draft is still being read,
    // shouldShow stays false, so a valid draft does not flash up as not found.
    if (!draft?.participants?.length) {
        // Somebody came by the address alone
        return <FullPageNotFoundView shouldShow={status === 'loaded'} onBackButtonPress={goBack} />;
    }
    return (
        <ScreenWrapper testID="GroupNamePage" includeSafeAreaPaddingBottom={false}>
            <HeaderWithBackButton title={translate('newRoomPage.groupName')} onBackButtonPress={goBack} />
            <FormProvider
                formID={NEW_CHAT_NAME_FORM}
                style={styles.ph5}
                submitButtonText={translate('common.save')}
                enabledWhenOffline
                addBottomSafeAreaPadding
                validate={({newChatName}) => {
                    // Blanks at either end do not count towards the limit. A name exactly at the
                    // limit passes, and so does an empty one, which stands for no name of its own.
                    const {length} = newChatName.trim();
                    return length > TITLE_CHARACTER_LIMIT
                        ? {newChatName: translate('common.error.characterLimitExceedCounter', {length, limit: TITLE_CHARACTER_LIMIT})}
                        : {};
                }}
                onSubmit={({newChatName}) => {
                    // The members' name is stored as an empty string, not as text. If "Ann, Bob"
                    // is saved untouched, the draft keeps '', and the name still follows the
                    // members when one of them is taken out later. Stored as text, it would go on
                    // naming somebody who has left.
                    mergeNewGroupChatDraft({reportName: newChatName === ownName ? '' : newChatName});
                    goBack();
                }}
            >
                <InputWrapper
                    formID={NEW_CHAT_NAME_FORM}
                    InputComponent={TextInput}
                    inputID="newChatName"
                    label={translate('newRoomPage.groupName')}
                    accessibilityLabel={translate('newRoomPage.groupName')}
                    defaultValue={draft.reportName || ownName}
                    autoFocus
                />
            </FormProvider>
        </ScreenWrapper>
    );
}
