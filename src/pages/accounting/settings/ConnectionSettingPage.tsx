/*
 * Turns the slugs of an address into one pane of a connection's settings. ConnectionSettingPage
 * finds the entry with findPane, builds the frame that the panes share, and picks the pane by the
 * kind of entry: a text field, a list of choices, or a list of further entries. The entries bring
 * their own values and handlers, such as onSave, onSelect and removal.run, so the panes never
 * write a setting themselves.
 */
import {useState} from 'react';
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {WorkspaceEmptyStateSection} from '@src/components/workspaces/WorkspaceEmptyStateSection';
import {errorWithMessage} from '@src/libs/basics/ErrorUtils';
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import {MenuItem} from '@src/components/lists/MenuItem';
import {FixedFooter} from '@src/components/screen/FixedFooter';
import {SettingChoiceScreen} from '@src/components/workspaces/SettingChoiceScreen';
import {TextPane} from '@src/components/workspaces/TextPane';
import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';
import type {WorkspacePaneProps} from '@src/components/workspaces/WorkspacePane';
import CONST from '@src/constants/CONST';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {getConnectionNameFromRouteParam} from '@src/libs/accounting';
import Navigation from '@src/libs/Navigation/Navigation';
import type {Errors} from '@src/types/lodex/OfflineFeedback';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import {CONNECTION_ACCESS, ConnectionLayout} from '../ConnectionLayout';
import {Explanation} from '../Explanation';
import {findPane, getSettingsRoute} from './entries';
import type {ChoiceEntry, PageEntry} from './entries';
import {EntryList} from './EntryList';
import {getFeedback} from './getFeedback';
import {useEntries} from './useEntries';

/**
 * What ChoicePane and ListPane have in common. frame arrives complete, with the access rules, the
 * title and the route back.
 */
interface PaneProps<Entry> {
    entry: Entry;
    policy: Policy;
    frame: WorkspacePaneProps;
}

/**
 * Draws nothing if the text is missing or empty, so callers can pass an optional note as it is.
 */
function Note({text}: {text?: string}) {
    const styles = useThemeStyles();
    return !!text && <Explanation text={text} isSmall style={[styles.ph5, styles.pv3]} />;
}

function ChoicePane({entry, policy, frame}: PaneProps<ChoiceEntry>) {
    const {translate} = useLocalize();
    const {ask} = useConfirmModal();
    // Lives in this pane only and is not stored. While it is set, its errors and onClose replace
    // those from getFeedback, because they are spread later; closing it lets the stored ones show
    // again.
    const [refusal, setRefusal] = useState<Errors>();
    const {choices, value, whenEmpty} = entry;

    // Takes a fixed order: refusal, question, selection, going back. A refused choice keeps the
    // pane open with its reason, and choosing an option without one clears that reason.
    const choose = async (chosen: string) => {
        const option = choices.find((candidate) => candidate.value === chosen);
        setRefusal(option?.refusal ? errorWithMessage(option.refusal) : undefined);
        // Choosing the current value again only goes back, unless the entry sets shouldSelectAgain
        // and wants onSelect called all the same.
        const isChange = chosen !== value || entry.shouldSelectAgain;
        // The conditions are evaluated from left to right, so no question is put for a refused
        // option or for one that changes nothing. Saying no returns before onSelect, with the pane
        // still open.
        if (
            option?.refusal ||
            (isChange &&
                option?.question &&
                !(await ask({title: translate('common.areYouSure'), prompt: option.question, confirmText: translate('common.confirm')})))
        ) {
            return;
        }
        if (isChange) {
            entry.onSelect(chosen);
        }
        Navigation.goBack(frame.backButtonRoute);
    };
    // choose decides itself when to leave, hence shouldStayOpen: the screen must not close while a
    // question or a refusal is showing. shouldSelectAgain lets a tap on the current value reach
    // choose too, which then goes back.
    return (
        <SettingChoiceScreen
            {...frame}
            {...getFeedback(policy, entry.marks)}
            {...(refusal && {errors: refusal, onClose: () => setRefusal(undefined)})}
            choices={choices.map(({value: option, text, alternateText}) => ({
                value: option,
                text,
                alternateText,
                keyForList: `choice_${option}`,
            }))}
            value={value}
            onSelect={(chosen) => void choose(chosen)}
            shouldSelectAgain
            shouldStayOpen
            listEmptyContent={whenEmpty && <WorkspaceEmptyStateSection icon="Telescope" {...whenEmpty} />}
            footer={<Note text={entry.note} />}
        />
    );
}

/**
 * Besides the shared props it takes its own address, which EntryList gets along with the entries.
 */
function ListPane({entry: {entries, note, button, emptyTitle, removal}, policy, frame, address}: PaneProps<PageEntry> & {address: string}) {
    const {translate} = useLocalize();
    const {ask} = useConfirmModal();
    const remove = async () => {
        // Checks removal first, so an entry without one never raises the question. Without a yes
        // the pane stays and nothing is removed.
        if (removal && (await ask({title: removal.title, prompt: removal.prompt, confirmText: translate('common.remove'), danger: true}))) {
            Navigation.goBack(frame.backButtonRoute);
            // Only once the pane has left, which would otherwise show that it has nothing to show
            Navigation.setNavigationActionToMicrotaskQueue(removal.run);
        }
    };
    const footer = button && (
        <FixedFooter>
            <Button large success text={button.text} onPress={() => Navigation.navigate(button.route)} />
        </FixedFooter>
    );
    // The empty state needs both an emptyTitle and an empty list; without a title, an empty list
    // is simply left blank. The note and the remove item don't depend on the number of entries.
    return (
        <WorkspacePane {...frame} shouldUseScrollView footer={footer}>
            {!!emptyTitle && entries.length === 0 && (
                <WorkspaceEmptyStateSection icon="FolderOpen" title={emptyTitle} shouldStyleAsCard={false} />
            )}
            <EntryList policy={policy} address={address} entries={entries} />
            <Note text={note} />
            {!!removal && <MenuItem icon={icons.trashcan} title={translate('common.remove')} onPress={() => void remove()} />}
        </WorkspacePane>
    );
}

/** Draws whichever place in a connection's settings the address names. */
export default function ConnectionSettingPage() {
    const {policy, policyID, params} = useWorkspace();
    const connection = getConnectionNameFromRouteParam(params.connection);
    // An address names up to four levels, and those that are not set drop out: with only first and
    // second given, two slugs remain.
    const named = [params.first, params.second, params.third, params.fourth].filter((slug) => slug !== undefined);
    // Xero's organization page carries the current one in its address
    const slugs = named[0] === 'organization' ? named.slice(0, 1) : named;
    // For organization followed by an id, only organization is looked up, as the id is no slug of
    // an entry. The hook has to run before the return below, so it is called even while policy or
    // connection is undefined.
    const entry = findPane(useEntries(policy, connection), slugs);
    // A policy that isn't there, an unknown connection and slugs that lead to no entry all end in
    // the same blocked layout. Below this point all three values are set.
    if (!policy || !connection || !entry) {
        return <ConnectionLayout testID="ConnectionSettingPage" title="" shouldBeBlocked />;
    }

    // Without backTo, the way back is one level up: from two slugs, slice(0, -1) keeps the first
    // and leads to its pane, and from a single slug none is left, so the route is built from the
    // policy and connection alone.
    const frame: WorkspacePaneProps = {
        ...CONNECTION_ACCESS,
        testID: 'ConnectionSettingPage',
        title: entry.title ?? entry.label,
        subtitle: CONST.POLICY.CONNECTIONS.NAME_USER_FRIENDLY[connection],
        description: entry.description && <Explanation text={entry.description} />,
        backButtonRoute: params.backTo ?? getSettingsRoute(policyID, connection, ...slugs.slice(0, -1)),
    };
    if (entry.kind === 'text') {
        return (
            <TextPane
                {...frame}
                label={entry.label}
                value={entry.shown}
                getError={entry.getError}
                onSave={entry.onSave}
                input={{spellCheck: false}}
            />
        );
    }
    if (entry.kind === 'choice') {
        return <ChoicePane entry={entry} policy={policy} frame={frame} />;
    }
    // ListPane takes only a PageEntry and so relies on the two returns above, which have ruled out
    // the text and choice kinds. Its address is built from the shortened slugs, so for
    // organization it carries no id.
    return <ListPane entry={entry} policy={policy} frame={frame} address={getSettingsRoute(policyID, connection, ...slugs)} />;
}
