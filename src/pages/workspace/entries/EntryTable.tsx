/*
 * Adds deleting, disabling and enabling of selected rows to a workspace table, driven by the
 * EntryActions of the list. An action the list lacks has no bulk action here, and the status
 * column appears just where entries can be switched. Rows are turned into keys before they reach
 * the actions, so keyForList must be the key those actions expect.
 */
import {icons} from '@src/assets/icons';
import {WorkspaceTable} from '@src/components/workspaces/WorkspaceTable';
import type {BulkAction, TableColumn, WorkspaceTableProps, WorkspaceTableRow} from '@src/components/workspaces/WorkspaceTable';
import {wasNeverCreated} from '@src/libs/basics/hasErrors';
import {useLocalize} from '@src/hooks/useLocalize';
import {getDeleteQuestion} from './EntryActions';
import type {EntryActions} from './EntryActions';

export interface EntryRow extends WorkspaceTableRow {
    isEnabled?: boolean;
}

interface EntryTableProps<Row> extends Omit<WorkspaceTableProps<Row>, 'bulkActions'> {
    actions: EntryActions;
}

const STATUS_WIDTH = 96;
const keysOf = (rows: readonly EntryRow[]) => rows.map(({keyForList}) => keyForList);

/** A table whose rows are deleted, disabled and enabled, several at a time. */
export function EntryTable<Row extends EntryRow>({actions, columns = [], ...table}: EntryTableProps<Row>) {
    const {translate} = useLocalize();
    const {getLabel, setEnabled, remove} = actions;
    const getRefusal = (rows: Row[]) => actions.getRefusal?.(keysOf(rows));
    const status: TableColumn<Row> = {
        title: translate('common.status'),
        // A row without isEnabled reads as disabled here, and the bulk actions treat it the same
        // way.
        render: ({isEnabled}) => translate(isEnabled ? 'workspace.common.enabled' : 'workspace.common.disabled'),
        isQuiet: ({isEnabled}) => !isEnabled,
        width: STATUS_WIDTH,
    };
    // A missing remove or setEnabled leaves undefined in its place, which is filtered out before
    // the table gets the list.
    const bulkActions: Array<BulkAction<Row> | undefined> = [
        remove && {
            icon: icons.trashcan,
            getLabel: ({length}) => getLabel('delete', length),
            getRefusal,
            getConfirmation: ({length}) => getDeleteQuestion(actions, length, translate),
            run: (rows) => remove(keysOf(rows)),
        },
        setEnabled && {
            icon: icons['no-entry'],
            appliesTo: ({isEnabled}) => !!isEnabled,
            getLabel: ({length}) => getLabel('disable', length),
            getRefusal,
            run: (rows) => setEnabled(keysOf(rows), false),
        },
        setEnabled && {
            icon: icons.checkmark,
            appliesTo: ({isEnabled}) => !isEnabled,
            getLabel: ({length}) => getLabel('enable', length),
            // Unlike the other two, enabling has no refusal, which matches the switch in
            // EntryPane.
            run: (rows) => setEnabled(keysOf(rows), true),
        },
    ];
    // Entries whose creation failed stay visible but are disabled. They are copied with the flag,
    // so the caller's rows aren't altered. The status column comes after the caller's columns.
    return (
        <WorkspaceTable<Row>
            {...table}
            rows={table.rows.map((row) => (wasNeverCreated(row) ? {...row, isDisabled: true} : row))}
            columns={setEnabled ? [...columns, status] : columns}
            bulkActions={bulkActions.filter((action) => !!action)}
        />
    );
}
