import {icons} from '@src/assets/icons';
import {WorkspaceTable} from '@src/components/workspaces/WorkspaceTable';
import type {BulkAction, TableColumn} from '@src/components/workspaces/WorkspaceTable';
import {useDeepCompareRef} from '@src/hooks/basics/useDeepCompareRef';
import {useLocalize} from '@src/hooks/useLocalize';
import {isLastEnabled} from '@src/libs/workspaces/PolicyUtils';
import type {Errors, PendingAction} from '@src/types/lodex/OfflineFeedback';
import type {PolicyFeatureName} from '@src/types/lodex/Policy';
import type {CodeTexts} from './texts';

/** A category or a tag. */
interface Code {
    name: string;
    enabled: boolean;
    'GL Code'?: string;
    pendingAction?: PendingAction | null;
    errors?: Errors | null;
}

interface CodesPageProps {
    testID: string;
    texts: CodeTexts;
    featureName: PolicyFeatureName;
    /** By name. */
    codes: Readonly<Record<string, Code>>;
    getShownName: (name: string) => string;
    /** Every expense needs one, so one has to stay. */
    isRequired: boolean;
    /** Whether an accounting service decides what there is. */
    isConnected: boolean;
    onAdd: () => void;
    onOpen: (name: string) => void;
    onOpenSettings: () => void;
    onSetEnabled: (names: string[], isEnabled: boolean) => void;
    onDelete: (names: string[]) => void;
    onDismissError: (name: string) => void;
}

interface CodeRow extends Pick<Code, 'pendingAction' | 'errors'> {
    /** The name as it is stored. */
    keyForList: string;
    text: string;
    glCode: string;
    isEnabled: boolean;
}

const STATUS_WIDTH = 96;
const namesOf = (rows: readonly CodeRow[]) => rows.map(({keyForList}) => keyForList);
const getSearchTexts = ({text, glCode}: CodeRow) => [text, glCode];

/** Sorts anew only when a name changes: there may be thousands. */
function useSortedNames(codes: CodesPageProps['codes'], getShownName: CodesPageProps['getShownName']) {
    const {localeCompare} = useLocalize();
    const names = useDeepCompareRef(Object.keys(codes));
    return names.map((name) => ({name, text: getShownName(name)})).toSorted((one, other) => localeCompare(one.text, other.text));
}

/** The table of a workspace's categories or tags. */
export function CodesPage({
    testID,
    texts,
    featureName,
    codes,
    getShownName,
    isRequired,
    isConnected,
    onAdd,
    onOpen,
    onOpenSettings,
    onSetEnabled,
    onDelete,
    onDismissError,
}: CodesPageProps) {
    const {translate} = useLocalize();
    const rows = useSortedNames(codes, getShownName).map(({name, text}): CodeRow => {
        const code = codes[name];
        return {keyForList: name, text, glCode: code?.['GL Code'] ?? '', isEnabled: !!code?.enabled, pendingAction: code?.pendingAction, errors: code?.errors};
    });
    const columns: Array<TableColumn<CodeRow>> = [
        {title: translate('workspace.categories.glCode'), render: ({glCode}) => glCode, isQuiet: true, isWideOnly: true},
        {
            title: translate('common.status'),
            render: ({isEnabled}) => translate(isEnabled ? 'workspace.common.enabled' : 'workspace.common.disabled'),
            isQuiet: ({isEnabled}) => !isEnabled,
            width: STATUS_WIDTH,
        },
    ];

    const say = ([one, several]: CodeTexts['delete'], chosen: readonly CodeRow[]) => translate(chosen.length === 1 ? one : several);
    const getRefusal = (chosen: CodeRow[]) =>
        isRequired && isLastEnabled(codes, namesOf(chosen)) ? {title: translate(texts.keepOneTitle), prompt: translate(texts.keepOnePrompt)} : undefined;
    const bulkActions: Array<BulkAction<CodeRow>> = [
        {
            icon: icons.trashcan,
            isOffered: () => !isConnected,
            getLabel: (chosen) => say(texts.delete, chosen),
            getRefusal,
            getConfirmation: (chosen) => ({title: say(texts.delete, chosen), prompt: say(texts.deletePrompt, chosen), confirmText: translate('common.delete'), danger: true}),
            run: (chosen) => onDelete(namesOf(chosen)),
        },
        {
            icon: icons['no-entry'],
            appliesTo: ({isEnabled}) => isEnabled,
            getLabel: (chosen) => say(texts.disable, chosen),
            getRefusal,
            run: (chosen) => onSetEnabled(namesOf(chosen), false),
        },
        {
            icon: icons.checkmark,
            appliesTo: ({isEnabled}) => !isEnabled,
            getLabel: (chosen) => say(texts.enable, chosen),
            run: (chosen) => onSetEnabled(namesOf(chosen), true),
        },
    ];

    return (
        <WorkspaceTable
            testID={testID}
            title={translate(texts.title)}
            featureName={featureName}
            description={translate(texts.subtitle)}
            rows={rows}
            columns={columns}
            findLabel={translate(texts.find)}
            getSearchTexts={getSearchTexts}
            bulkActions={bulkActions}
            mainButton={isConnected ? undefined : {text: translate(texts.add), onPress: onAdd}}
            moreItems={[{text: translate('workspace.common.settings'), icon: icons.settings, onSelected: onOpenSettings}]}
            emptyState={{headerMedia: 'FolderOpen', title: translate(texts.emptyTitle), subtitle: translate(texts.emptySubtitle)}}
            onOpen={({keyForList}) => onOpen(keyForList)}
            onDismissError={({keyForList}) => onDismissError(keyForList)}
        />
    );
}
