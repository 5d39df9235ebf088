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
import {canRenameChat, getAllReports, getReportName, isGroupChat} from '@src/libs/reports/ReportUtils';
import {getRoomNameError} from '@src/libs/reports/roomNames';

const {ROOM_NAME_FORM} = LODEXKEYS.FORMS;
const {TITLE_CHARACTER_LIMIT} = CONST;

/** Renames a room or a group. A group without a name is called after its members. */
function ReportNamePage({report, policy, isArchived, backTo}: ReportPageProps) {
    const {reportID, reportName = '', policyID = ''} = report;
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const isGroup = isGroupChat(report);
    const name = isGroup ? consult(() => getReportName(report)) : reportName;
    const input = {formID: ROOM_NAME_FORM, inputID: 'roomName', defaultValue: name, autoFocus: true} as const;

    const goBack = () => Navigation.goBack(ROUTES.REPORT_SETTINGS.getRoute(reportID, backTo));
    const getError = (newName: string) => {
        if (!isGroup) {
            return newName === name ? undefined : getRoomNameError(newName, policyID, getAllReports());
        }
        const {length} = newName;
        return length > TITLE_CHARACTER_LIMIT
            ? translate('common.error.characterLimitExceedCounter', {length, limit: TITLE_CHARACTER_LIMIT})
            : undefined;
    };
    const save = (newName: string) => {
        if (newName !== name && isGroup) {
            updateChatName(reportID, newName, CONST.REPORT.CHAT_TYPE.GROUP);
        } else if (!isGroup) {
            updatePolicyRoomName(report, newName);
        }
        goBack();
    };
    return (
        <ScreenWrapper testID="ReportNamePage" includeSafeAreaPaddingBottom={false}>
            <FullPageNotFoundView shouldShow={!consult(() => canRenameChat(report, policy, isArchived))} onBackButtonPress={goBack}>
                <HeaderWithBackButton
                    title={translate(isGroup ? 'newRoomPage.groupName' : 'newRoomPage.roomName')}
                    onBackButtonPress={goBack}
                />
                <FormProvider
                    formID={ROOM_NAME_FORM}
                    style={styles.ph5}
                    submitButtonText={translate('common.save')}
                    enabledWhenOffline
                    shouldReturnRefused
                    addBottomSafeAreaPadding
                    validate={({roomName}) => {
                        const error = getError(roomName.trim());
                        return error ? {roomName: error} : {};
                    }}
                    onSubmit={({roomName}) => save(roomName.trim())}
                >
                    {isGroup ? (
                        <InputWrapper
                            {...input}
                            InputComponent={TextInput}
                            label={translate('newRoomPage.groupName')}
                            accessibilityLabel={translate('newRoomPage.groupName')}
                        />
                    ) : (
                        <InputWrapper {...input} InputComponent={RoomNameInput} />
                    )}
                </FormProvider>
            </FullPageNotFoundView>
        </ScreenWrapper>
    );
}

export default withExistingReport(ReportNamePage);
