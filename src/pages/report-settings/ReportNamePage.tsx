/*
 * Shows a form with one name field and saves what is typed there as the report's name. The kind of
 * report decides the input, the check and the action: user-created policy rooms go through
 * getRoomNameError and updatePolicyRoomName, others through a length check and updateChatName.
 * Validation and submitting both trim the text first, so the name that was checked is the name
 * that is saved.
 */
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import {FullPageNotFoundView} from '@src/components/feedback/FullPageNotFoundView';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {RoomNameInput} from '@src/components/reports/RoomNameInput';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {TextInput} from '@src/components/controls/TextInput';
import {withExistingReport} from '@src/components/reports/withExistingReport';
import type {ReportPageProps} from '@src/components/reports/withExistingReport';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {updateChatName, updatePolicyRoomName} from '@src/libs/actions/reports/ReportChatActions';
import Navigation from '@src/libs/Navigation/Navigation';
import {canRenameChat, getAllReports, getReportName, isGroupChat, isUserCreatedPolicyRoom} from '@src/libs/reports/ReportUtils';
import {getRoomNameError} from '@src/libs/reports/roomNames';
import {getLengthError} from '@src/libs/validation/getLengthError';

const {ROOM_NAME_FORM} = LODEXKEYS.FORMS;
const {TITLE_CHARACTER_LIMIT} = CONST;

/** Renames a room, a trip or a group. A group without a name is called after its members. */
function ReportNamePage({report, policy, isArchived, backTo}: ReportPageProps) {
    const {reportID, policyID = '', chatType} = report;
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const isGroup = isGroupChat(report);
    /** Only these have a "#", and no blanks. */
    const isRoom = isUserCreatedPolicyRoom(report);
    // Serves as the page title too, and as the label of the plain text input.
    const label = translate(isGroup ? 'newRoomPage.groupName' : 'newRoomPage.roomName');
    const name = consult(() => getReportName(report));
    // Shared by both inputs. The inputID has to stay equal to the roomName key that validate and
    // onSubmit read.
    const input = {formID: ROOM_NAME_FORM, inputID: 'roomName', defaultValue: name, autoFocus: true} as const;

    const goBack = () => Navigation.goBack(ROUTES.REPORT_SETTINGS.getRoute(reportID, backTo));
    // Expects a trimmed name and returns the message to show, or undefined when the name will do.
    const getError = (newName: string) => {
        if (isRoom) {
            // An unchanged room name passes at once, so it is never compared with the names of all
            // reports.
            return newName === name ? undefined : getRoomNameError(newName, policyID, getAllReports());
        }
        // An empty name is refused unless the report is a group. For a group it goes on to the
        // length check with a length of 0.
        return newName || isGroup ? getLengthError(newName.length, TITLE_CHARACTER_LIMIT) : translate('newRoomPage.pleaseEnterRoomName');
    };
    const save = (newName: string) => {
        if (isRoom) {
            updatePolicyRoomName(report, newName);
        } else if (newName !== name) {
            updateChatName(reportID, newName, chatType || undefined);
        }
        // Runs on both paths, also when nothing was changed.
        goBack();
    };
    return (
        <ScreenWrapper testID="ReportNamePage" includeSafeAreaPaddingBottom={false}>
            <FullPageNotFoundView shouldShow={!consult(() => canRenameChat(report, policy, isArchived))} onBackButtonPress={goBack}>
                <HeaderWithBackButton title={label} onBackButtonPress={goBack} />
                <FormProvider
                    formID={ROOM_NAME_FORM}
                    style={styles.ph5}
                    submitButtonText={translate('common.save')}
                    enabledWhenOffline
                    shouldReturnRefused
                    addBottomSafeAreaPadding
                    validate={({roomName}) => {
                        const error = getError(roomName.trim());
                        // The key names the input that shows the message; an empty object lets the
                        // form submit.
                        return error ? {roomName: error} : {};
                    }}
                    onSubmit={({roomName}) => save(roomName.trim())}
                >
                    {isRoom ? (
                        <InputWrapper {...input} InputComponent={RoomNameInput} />
                    ) : (
                        <InputWrapper {...input} InputComponent={TextInput} label={label} accessibilityLabel={label} />
                    )}
                </FormProvider>
            </FullPageNotFoundView>
        </ScreenWrapper>
    );
}

export default withExistingReport(ReportNamePage);
