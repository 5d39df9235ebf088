/*
 * Turns a record of categories or tags into the rows of an EntryTable, with a column for the GL
 * code. The names are sorted by their shown text first, and each one then looks up its code for
 * the row. The stored name stays the key of the row, so opening a row and dismissing its error
 * both get back the name that the record is keyed by. Codes imported from accounting get another
 * description and another text for an empty table.
 */
import {RenderHTML} from '@src/components/reports/RenderHTML';
import type {WorkspaceTableProps} from '@src/components/workspaces/WorkspaceTable';
import ROUTES from '@src/constants/ROUTES';
import {useDeepCompareRef} from '@src/hooks/basics/useDeepCompareRef';
import {useLocalize} from '@src/hooks/useLocalize';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import Navigation from '@src/libs/Navigation/Navigation';
import {getGLCode} from '@src/libs/workspaces/PolicyUtils';
import type {PolicyCategory} from '@src/types/lodex/workspaces/PolicyCategory';
import type {PolicyTag} from '@src/types/lodex/workspaces/PolicyTag';
import type {EntryActions} from '../entries/EntryActions';
import {EntryTable} from '../entries/EntryTable';
import type {EntryRow} from '../entries/EntryTable';
import {getLinkTo} from '../entries/getLinkTo';
import {ImportedFromAccounting} from '../entries/ImportedFromAccounting';
import type {CodeTexts} from './texts';

type Code = PolicyCategory | PolicyTag;

/**
 * Adds the GL code to the common row, for the column as well as for the search.
 */
interface CodeRow extends EntryRow {
    glCode: string;
}

/**
 * The rows are built here, and onOpen is replaced by getEntryRoute. Dismissing an error passes the
 * name instead of the row, and the title becomes optional because the texts already have one.
 */
interface CodesPageProps extends Omit<WorkspaceTableProps<CodeRow>, 'rows' | 'title' | 'onOpen' | 'onDismissError'> {
    title?: string;
    texts: CodeTexts;
    /** From the workspace's accounting service. */
    isImported: boolean;
    /** By name. */
    codes: Readonly<Record<string, Code>>;
    /**
     * Turns a stored name into what members read; sorting goes by its result.
     */
    getShownName: (name: string) => string;
    actions: EntryActions;
    /** Absent where nothing can be added. */
    addRoute?: string;
    getEntryRoute: (name: string) => string;
    onDismissError: (name: string) => void;
}

/**
 * Lets a search find a code by its shown name or by its GL code. It sits outside the component, so
 * its identity stays the same between renders.
 */
const getSearchTexts = ({text, glCode}: CodeRow) => [text, glCode];

/** Sorts anew only when a name changes: there may be thousands. */
function useSortedNames(codes: CodesPageProps['codes'], getShownName: CodesPageProps['getShownName']) {
    const {localeCompare} = useLocalize();
    // Only the names are compared, not the codes, so enabling one or giving it a GL code does not
    // count as a change of the list.
    const names = useDeepCompareRef(Object.keys(codes));
    // Sorts by the shown text in the user's language, not by the stored name, which is carried
    // along as the key.
    return names.map((name) => ({name, text: getShownName(name)})).toSorted((one, other) => localeCompare(one.text, other.text));
}

/** The table of a workspace's categories, or of the tags of one list. */
export function CodesPage({texts, isImported, codes, getShownName, addRoute, getEntryRoute, onDismissError, ...table}: CodesPageProps) {
    const {translate, translateHTML} = useLocalize();
    const {policyID, policy} = useWorkspace();
    const rows = useSortedNames(codes, getShownName).map(({name, text}): CodeRow => {
        // Looked up on each pass, so a row picks up changes of its code even when the order of the
        // names stays.
        const code = codes[name];
        return {
            keyForList: name,
            text,
            glCode: getGLCode(code),
            isEnabled: !!code?.enabled,
            pendingAction: code?.pendingAction,
            errors: code?.errors,
        };
    });
    const accountingPageURL = getLinkTo(ROUTES.POLICY_ACCOUNTING.getRoute(policyID));
    // The title stands before the spread, so a title from the caller replaces the one from the
    // texts. The rows, columns and handlers come after it and can't be replaced that way. Without
    // addRoute there is no main button.
    return (
        <EntryTable<CodeRow>
            title={translate(texts.title)}
            description={isImported ? <ImportedFromAccounting policy={policy} text={texts.imported} /> : translate(texts.subtitle)}
            {...table}
            rows={rows}
            columns={[{title: translate('workspace.categories.glCode'), render: ({glCode}) => glCode, isQuiet: true, isWideOnly: true}]}
            findLabel={translate(texts.find)}
            getSearchTexts={getSearchTexts}
            mainButton={addRoute ? {text: translate(texts.add), onPress: () => Navigation.navigate(addRoute)} : undefined}
            emptyState={{
                headerMedia: texts.picture,
                title: translate(texts.emptyTitle),
                subtitle: isImported ? (
                    <RenderHTML html={translateHTML(texts.emptyWithAccounting, {accountingPageURL})} />
                ) : (
                    translate(texts.emptySubtitle)
                ),
            }}
            onOpen={({keyForList}) => Navigation.navigate(getEntryRoute(keyForList))}
            onDismissError={({keyForList}) => onDismissError(keyForList)}
        />
    );
}
