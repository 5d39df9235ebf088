/*
 * Shows the tag lists of a workspace as table rows, with the number of tags in each and whether it
 * is required. The rows are derived from useTags and can be opened, selected for a bulk change of
 * the requirement, or rid of their errors. Making lists optional first passes getOptionalRefusal,
 * which may stop it. Dependent lists get no bulk actions.
 */
import {icons} from '@src/assets/icons';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import {WorkspaceTable} from '@src/components/workspaces/WorkspaceTable';
import type {BulkAction, WorkspaceTableProps, WorkspaceTableRow} from '@src/components/workspaces/WorkspaceTable';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {clearPolicyTagListErrors, setWorkspaceTagRequired} from '@src/libs/actions/workspaces';
import Navigation from '@src/libs/Navigation/Navigation';
import {getCleanedTagName} from '@src/libs/workspaces/PolicyUtils';
import {getLinkTo} from '@src/pages/workspace/entries/getLinkTo';
import {getRowMarks} from '@src/pages/workspace/entries/getRowMarks';
import {ImportedFromAccounting} from '@src/pages/workspace/entries/ImportedFromAccounting';
import {tagTexts} from '../texts';
import {TAGS_FEATURE, useTags} from './useTags';

interface ListRow extends WorkspaceTableRow {
    /**
     * Position in the array of lists, by which errors are cleared. It need not equal the order
     * weight: a list of weight 2 may stand at index 1.
     */
    index: number;
    /**
     * Identifies the list in routes and in setWorkspaceTagRequired; useTags finds a list by this
     * weight and not by its position.
     */
    orderWeight: number;
    count: number;
    isRequired: boolean;
}

const COLUMN_WIDTH = 96;

/** The levels in which a workspace tags its expenses. */
export function TagListsPage(frame: Pick<WorkspaceTableProps<ListRow>, 'moreItems' | 'isPane' | 'backButtonRoute'>) {
    const {translate, translateHTML} = useLocalize();
    const {policyID, policy, lists, isDependent, isConnected, isImported, getOptionalRefusal, routeTo} = useTags();
    // The key keeps the raw name because getOptionalRefusal compares it with the names of the
    // lists; the cleaned name is for display. The count includes disabled tags.
    const rows = lists.map((list, index) => ({
        keyForList: list.name,
        text: getCleanedTagName(list.name),
        index,
        orderWeight: list.orderWeight,
        count: Object.keys(list.tags).length,
        isRequired: list.required,
        ...getRowMarks(list),
    }));
    // The first call fixes the target state and the second takes the selected rows, so both bulk
    // actions can share it.
    const setRequired = (isRequired: boolean) => (chosen: ListRow[]) =>
        setWorkspaceTagRequired(
            policyID,
            chosen.map(({orderWeight}) => orderWeight),
            isRequired,
        );
    const bulkActions: Array<BulkAction<ListRow>> = [
        {
            icon: icons['no-entry'],
            // The two conditions are opposites, so a row fits exactly one of the actions.
            appliesTo: ({isRequired}) => isRequired,
            getLabel: () => translate('workspace.tags.notRequireTags'),
            // Refused if the policy requires a tag and no required list would remain. With A and B
            // required, choosing A alone passes, while choosing both is refused.
            getRefusal: (chosen) => getOptionalRefusal(chosen.map(({keyForList}) => keyForList)),
            run: setRequired(false),
        },
        {
            icon: icons.checkmark,
            appliesTo: ({isRequired}) => !isRequired,
            getLabel: ({length}) => translate(length === 1 ? 'workspace.tags.requireTag' : 'workspace.tags.requireTags'),
            run: setRequired(true),
        },
    ];
    const importSpreadsheetLink = getLinkTo(ROUTES.WORKSPACE_TAGS_IMPORT_OPTIONS.getRoute(policyID));
    // Beside an accounting connection no file can be imported
    const ownDescription =
        isDependent && !isConnected ? (
            <RenderHTML html={translateHTML('workspace.tags.dependentMultiLevelTagsSubtitle', {importSpreadsheetLink})} />
        ) : (
            translate(tagTexts.subtitle)
        );
    // The text about imported tags takes precedence over the description chosen above, also for
    // dependent lists.
    return (
        <WorkspaceTable<ListRow>
            {...frame}
            testID="WorkspaceTagListsPage"
            title={translate(tagTexts.title)}
            featureName={TAGS_FEATURE}
            description={isImported ? <ImportedFromAccounting policy={policy} text={tagTexts.imported} /> : ownDescription}
            rows={rows}
            columns={[
                {
                    title: translate(tagTexts.title),
                    render: ({count}) => translate('workspace.tags.tagCount', {count}),
                    isQuiet: true,
                    isWideOnly: true,
                },
                {
                    title: translate('common.required'),
                    render: ({isRequired}) => translate(isRequired ? 'common.yes' : 'common.no'),
                    width: COLUMN_WIDTH,
                },
            ]}
            findLabel={translate(tagTexts.find)}
            bulkActions={isDependent ? [] : bulkActions}
            onOpen={({orderWeight}) => Navigation.navigate(routeTo('TAG_LIST_VIEW', orderWeight))}
            onDismissError={({index}) => clearPolicyTagListErrors(policyID, index)}
        />
    );
}
