/*
 * Shows the last step of an invitation: the chosen people, their role and a welcome note. People,
 * role and note come from drafts stored per workspace, so the step that chooses people and this
 * one share them through the store and not through props. Submitting sends the invitation, keeps
 * the note for next time, clears the other drafts and then calls onInvited. Because clearing would
 * empty the pane while it is still visible, the sent members are also held in local state.
 */
import {useState} from 'react';
import type {ReactNode} from 'react';
import {Text} from '@src/components/controls/Text';
import {TextInput} from '@src/components/controls/TextInput';
import {View} from '@src/components/controls/View';
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import {RadioButtons} from '@src/components/forms/RadioButtons';
import {MenuItemWithTopDescription} from '@src/components/lists/MenuItemWithTopDescription';
import {useUnlessRestricted} from '@src/components/people/useUnlessRestricted';
import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {clearDraftValues} from '@src/libs/actions/interface/FormActions';
import {
    addMembersToWorkspace,
    setWorkspaceInviteMembersDraft,
    setWorkspaceInviteMessageDraft,
    setWorkspaceInviteRoleDraft,
} from '@src/libs/actions/workspaces';
import {Parser} from '@src/libs/text/Parser';
import {getLengthError} from '@src/libs/validation/getLengthError';
import {getMemberAccountIDsForWorkspace} from '@src/libs/workspaces/PolicyUtils';
import {getRoleRows} from './getRoleRows';

const FORM_ID = LODEXKEYS.FORMS.WORKSPACE_INVITE_MESSAGE_FORM;
/**
 * These are key prefixes: the policy ID is appended, so the drafts of two workspaces don't mix.
 */
const {WORKSPACE_INVITE_MEMBERS_DRAFT, WORKSPACE_INVITE_MESSAGE_DRAFT, WORKSPACE_INVITE_ROLE_DRAFT} = LODEXKEYS.DARUZUZION;
const {MAX_COMMENT_LENGTH} = CONST;

/** The note is sent as a message, whose markup counts. A text that is too long without it need not be read. */
const getNoteLength = (text: string) => (text.length > MAX_COMMENT_LENGTH ? text.length : Parser.replace(text).length);

interface WorkspaceInviteMessageProps {
    policyID: string;

    /** The name of a longer flow, where this is one of its steps. */
    title?: string;

    /** Leads to the step in which the people were chosen. */
    onBack: () => void;

    /** Leads on once the invitation is on its way. Gets the accounts by login. */
    onInvited: (members: Record<string, number>) => void;

    /** Stands over the form, as the steps of a longer flow do. */
    children?: ReactNode;
}

/** What the invited people may do in the workspace, and a word of welcome. */
export function WorkspaceInviteMessage({policyID, title, onBack, onInvited, children}: WorkspaceInviteMessageProps) {
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber} = useLocalize();
    const unlessRestricted = useUnlessRestricted();
    const {policy} = useWorkspace(policyID);
    const [people] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST);
    // The status tells an empty draft from one that is still being read. The pane is blocked for
    // lack of people only after loading, or it would refuse its page for a moment at the start.
    const [draft = {}, {status}] = useLodex(`${WORKSPACE_INVITE_MEMBERS_DRAFT}${policyID}`);
    // The form waits for this status, because the note becomes the field's default value and has
    // to be known when the field first renders.
    const [message, {status: messageStatus}] = useLodex(`${WORKSPACE_INVITE_MESSAGE_DRAFT}${policyID}`);
    // With no draft the role is the plain user, which is also what clearing the draft leads back
    // to.
    const [role = CONST.POLICY.ROLE.USER] = useLodex(`${WORKSPACE_INVITE_ROLE_DRAFT}${policyID}`);
    // The names stay while the pane closes
    const [sent, setSent] = useState<Record<string, number>>();
    // Once sent, the local copy wins over the draft. Otherwise clearing the draft would leave no
    // names, and the pane would turn into its blocked state while closing.
    const members = sent ?? draft;

    const roles = getRoleRows(translate, role);
    // The fallback uses || so that an empty display name gives way to the login as well, not just
    // a missing one.
    const names = Object.entries(members).map(([login, accountID]) => formatPhoneNumber(people?.[accountID]?.displayName || login));

    const invite = (welcomeMessage: string) => {
        // After an invitation has gone out, another submit from the closing pane must not send it
        // again.
        if (sent) {
            return;
        }
        // Must go along with the clearing of the members draft below, as it keeps the names on
        // screen.
        setSent(members);
        // The helper's result is keyed by login, and only the account IDs of those already in the
        // workspace are passed on.
        const present = Object.values(getMemberAccountIDsForWorkspace(policy?.employeeList, false, false));
        // The workspace's name becomes a Markdown heading above the note: for a workspace "Team"
        // and the note "Hi" the text is "# Team", an empty line, then "Hi". Members and role are
        // this render's values, so clearing their drafts afterwards doesn't alter what is sent.
        addMembersToWorkspace(members, `# ${policy?.name ?? ''}\n\n${welcomeMessage}`, policyID, present, role);
        // The note outlives the invitation and fills the field next time. An empty one is stored
        // as null, so the field then starts with the standard welcome text instead of staying
        // blank.
        setWorkspaceInviteMessageDraft(policyID, welcomeMessage || null);
        setWorkspaceInviteMembersDraft(policyID, null);
        setWorkspaceInviteRoleDraft(policyID, null);
        // The field saves what is typed as a form draft, separate from the note kept above, so it
        // needs clearing of its own.
        clearDraftValues(FORM_ID);
        // Gets the same record that was sent, since the draft is already being cleared.
        onInvited(members);
    };
    return (
        <WorkspacePane
            testID="WorkspaceInviteMessagePage"
            title={title ?? translate('workspace.inviteMessage.confirmDetails')}
            shouldBeBlocked={status === 'loaded' && names.length === 0}
            policyID={policyID}
            onBackButtonPress={onBack}
        >
            {children}
            {messageStatus === 'loaded' && (
                <FormProvider
                    isDecisive
                    formID={FORM_ID}
                    style={[styles.flexGrow1, styles.ph5]}
                    submitButtonText={translate('common.invite')}
                    enabledWhenOffline
                    allowHTML
                    validate={({welcomeMessage}) => ({welcomeMessage: getLengthError(getNoteLength(welcomeMessage), MAX_COMMENT_LENGTH)})}
                    onSubmit={({welcomeMessage}) => invite(welcomeMessage.trim())}
                >
                    <View style={[styles.gap4, styles.pb4]}>
                        <View style={{marginHorizontal: -20}}>
                            <MenuItemWithTopDescription
                                description={translate('workspace.common.members')}
                                title={names.join(', ')}
                                numberOfLinesTitle={3}
                                shouldShowRightIcon
                                onPress={onBack}
                            />
                        </View>
                        <View>
                            <Text style={[styles.textLabelSupporting, styles.mb1]}>{translate('common.role')}</Text>
                            <RadioButtons
                                accessibilityLabel={translate('common.role')}
                                items={roles.map(({role: value, text: label}) => ({value, label}))}
                                value={role}
                                onPress={(value) => {
                                    const chosen = roles.find((row) => row.role === value);
                                    // A value that matches no row stores null, which resets the
                                    // role to the default.
                                    const choose = () => setWorkspaceInviteRoleDraft(policyID, chosen?.role ?? null);
                                    // Choosing the plain user role takes effect directly, while
                                    // the other roles go through the restriction check. Both
                                    // branches yield a function, hence the call at the end.
                                    (value === CONST.POLICY.ROLE.USER ? choose : unlessRestricted(choose))();
                                }}
                            />
                            <Text style={[styles.textLabelSupporting, styles.mt1]}>
                                {roles.find(({isSelected}) => isSelected)?.alternateText}
                            </Text>
                        </View>
                        <Text style={styles.textSupporting}>{translate('workspace.inviteMessage.inviteMessagePrompt')}</Text>
                        <InputWrapper
                            formID={FORM_ID}
                            InputComponent={TextInput}
                            inputID="welcomeMessage"
                            shouldSaveDraft
                            type="markdown"
                            multiline
                            autoGrowHeight
                            label={translate('workspace.inviteMessage.personalMessagePrompt')}
                            accessibilityLabel={translate('workspace.inviteMessage.personalMessagePrompt')}
                            defaultValue={message ?? translate('workspace.common.welcomeNote')}
                        />
                    </View>
                </FormProvider>
            )}
        </WorkspacePane>
    );
}
