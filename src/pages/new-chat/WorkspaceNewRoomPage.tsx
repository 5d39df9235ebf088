/*
 * Offers the form for a new room, or an empty view when the user has no workspace to put it in.
 * Workspaces come from the store, reduced to choices, and the active one is proposed where
 * possible. On submit the values pass through validateRoom, then createRoom builds a complete
 * report locally and hands it to the report actions. Drafts of the name and description are kept
 * while the user types and cleared once the room is handed over.
 */
import {useEffect, useRef} from 'react';
import {ChoiceInput} from '@src/components/forms/ChoiceInput';
import {useLodex} from '@src/hooks/useLodex';
import type {Choice} from '@src/components/lists/ChoiceList';
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import type {FormValuesOf} from '@src/components/forms/Form';
import {RoomNameInput} from '@src/components/reports/RoomNameInput';
import {TextInput} from '@src/components/controls/TextInput';
import type {TextInputElement} from '@src/components/controls/TextInput';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {addPolicyReport, setNewRoomFormLoading} from '@src/libs/actions/reports/ReportChatActions';
import {clearDraftValues} from '@src/libs/actions/interface/FormActions';
import {buildOptimisticChatReport, getAllReports, getCurrentUserAccountID, getParsedComment} from '@src/libs/reports/ReportUtils';
import {getPolicy, isPolicyAdmin} from '@src/libs/workspaces/PolicyUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {RoomVisibility, WriteCapability} from '@src/types/lodex/reports/Report';
import {EmptyWorkspaceView} from './EmptyWorkspaceView';
import {validateRoom} from './validateRoom';

const {NEW_ROOM_FORM} = LODEXKEYS.FORMS;
const {CHAT_TYPE, NOTIFICATION_PREFERENCE, OWNER_ACCOUNT_ID_FAKE, VISIBILITY, WRITE_CAPABILITIES} = CONST.REPORT;

/**
 * The form lists the visibilities in this order, and only these three can be chosen here.
 */
const OFFERED_VISIBILITIES = [VISIBILITY.RESTRICTED, VISIBILITY.PRIVATE, VISIBILITY.PUBLIC] as const;

type RoomValues = FormValuesOf<typeof NEW_ROOM_FORM>;

/**
 * Filters and maps in one pass: a dropped policy yields an empty array, which flatMap removes.
 * Missing entries, personal policies and those awaiting deletion are left out, so a collection of
 * one personal and two team policies, one of them being deleted, gives a single choice. An
 * undefined collection gives an empty list.
 */
const pickWorkspaces = (policies: Record<string, Policy | undefined> | undefined): Choice[] =>
    Object.values(policies ?? {}).flatMap((policy) =>
        policy && policy.type !== CONST.POLICY.TYPE.PERSONAL && policy.pendingAction !== 'delete'
            ? [{value: policy.id, text: policy.name}]
            : [],
    );

/**
 * Runs only with values that validateRoom accepted, so policyID is filled in. The report is built
 * from those values right away and the frame callback merely sends it, so edits made in between do
 * not reach the room.
 */
function createRoom({roomName, reportDescription, policyID, visibility, writeCapability}: RoomValues) {
    setNewRoomFormLoading();
    // The current user is the sole first participant, with a default number standing in when no
    // account ID is known. The writeCapability field is drawn only for admins of the chosen
    // workspace; without a value, or with an empty one, everybody may write. The description is
    // parsed with the policyID, just as validateRoom measures it, so the length that was checked
    // belongs to the same text.
    const room = buildOptimisticChatReport({
        participantList: [getCurrentUserAccountID() ?? CONST.DEFAULT_NUMBER_ID],
        reportName: roomName,
        chatType: CHAT_TYPE.POLICY_ROOM,
        policyID,
        ownerAccountID: OWNER_ACCOUNT_ID_FAKE,
        visibility: visibility as RoomVisibility,
        writeCapability: (writeCapability || WRITE_CAPABILITIES.ALL) as WriteCapability,
        notificationPreference: NOTIFICATION_PREFERENCE.DAILY,
        description: getParsedComment(reportDescription, {policyID}),
    });
    // The button shows that it was pressed before the pane leaves
    requestAnimationFrame(() => {
        // The room is handed over before the draft is cleared, and both wait for the frame, so the
        // fields keep their text while the pressed button is painted.
        addPolicyReport(room);
        clearDraftValues(NEW_ROOM_FORM);
    });
}

/** Creates a room in one of the user's workspaces. */
export function WorkspaceNewRoomPage() {
    const styles = useThemeStyles();
    const {translate, localeCompare} = useLocalize();
    const consult = useRule();
    // Undefined, as before the first value arrives, counts as no workspaces, so the code below can
    // rely on an array.
    const [workspaces = []] = useLodex(LODEXKEYS.DARUZUZION.POLICY, {selector: pickWorkspaces});
    const [activePolicyID] = useLodex(LODEXKEYS.NVP_ACTIVE_POLICY_ID);
    const nameInput = useRef<TextInputElement>(null);
    // Focuses the name once, on mount. If the empty view is drawn then, the ref is null and
    // nothing happens. preventScroll keeps the browser from scrolling the field into view as it
    // gains focus.
    useEffect(() => nameInput.current?.focus({preventScroll: true}), []);

    // This return has to stay below the use… calls, since React needs the same hooks in the same
    // order whether or not there are workspaces.
    if (workspaces.length === 0) {
        return <EmptyWorkspaceView />;
    }
    // toSorted makes a copy, so the array that came from useLodex keeps its order.
    const choices = workspaces.toSorted((a, b) => localeCompare(a.text, b.text));
    // The active workspace wins if it is among the choices. Otherwise a sole workspace is
    // proposed: with one choice it is preselected, with three and none active the field starts
    // empty and validateRoom asks for a workspace.
    const likelyWorkspace = choices.find(({value}) => value === activePolicyID) ?? (choices.length === 1 ? choices[0] : undefined);
    // Only admins say who may post, here as in the settings of a room
    const administered = consult(() => choices.filter(({value}) => isPolicyAdmin(getPolicy(value))));
    // Validation reads the reports afresh on each call, so a name is checked against the rooms
    // known at that moment and not at the last render. The write capability field follows
    // inputValues.policyID: it comes and goes as the user switches between workspaces they
    // administer and others. Name and description save drafts because they are typed; the choices
    // start from their defaults.
    return (
        <FormProvider
            formID={NEW_ROOM_FORM}
            validate={(values) => validateRoom(values, getAllReports())}
            onSubmit={createRoom}
            submitButtonText={translate('newRoomPage.createRoom')}
            submitButtonStyles={styles.ph5}
            enabledWhenOffline
            addBottomSafeAreaPadding
        >
            {({inputValues}) => (
                <>
                    <View style={[styles.ph5, styles.gap4, styles.pb2]}>
                        <InputWrapper
                            formID={NEW_ROOM_FORM}
                            InputComponent={RoomNameInput}
                            inputID="roomName"
                            shouldSaveDraft
                            ref={nameInput}
                        />
                        <InputWrapper
                            formID={NEW_ROOM_FORM}
                            InputComponent={TextInput}
                            inputID="reportDescription"
                            shouldSaveDraft
                            label={translate('reportDescriptionPage.roomDescriptionOptional')}
                            accessibilityLabel={translate('reportDescriptionPage.roomDescriptionOptional')}
                            multiline
                            autoGrowHeight
                        />
                    </View>
                    <InputWrapper
                        formID={NEW_ROOM_FORM}
                        InputComponent={ChoiceInput<string>}
                        inputID="policyID"
                        label={translate('workspace.common.workspace')}
                        choices={choices}
                        defaultValue={likelyWorkspace?.value}
                    />
                    {administered.some(({value}) => value === inputValues.policyID) && (
                        <InputWrapper
                            formID={NEW_ROOM_FORM}
                            InputComponent={ChoiceInput<string>}
                            inputID="writeCapability"
                            label={translate('writeCapabilityPage.label')}
                            choices={Object.values(WRITE_CAPABILITIES).map((value) => ({
                                value,
                                text: translate(`writeCapabilityPage.writeCapability.${value}`),
                            }))}
                            defaultValue={WRITE_CAPABILITIES.ALL}
                        />
                    )}
                    <InputWrapper
                        formID={NEW_ROOM_FORM}
                        InputComponent={ChoiceInput<string>}
                        inputID="visibility"
                        label={translate('newRoomPage.visibility')}
                        choices={OFFERED_VISIBILITIES.map((value) => ({
                            value,
                            text: translate(`newRoomPage.visibilityOptions.${value}`),
                            alternateText: translate(`newRoomPage.${value}Description`),
                        }))}
                        defaultValue={VISIBILITY.RESTRICTED}
                    />
                </>
            )}
        </FormProvider>
    );
}
