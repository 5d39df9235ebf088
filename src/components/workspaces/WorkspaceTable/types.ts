import type {ReactNode} from 'react';
import type {ImageAsset} from '@src/assets/icons';
import type {Question} from '@src/components/layers/ConfirmModal';
import type {ListItem} from '@src/components/lists/SelectionList';

/** A row that is being deleted is disabled without being told; `isDisabledCheckbox` keeps one out of every selection. */
export interface WorkspaceTableRow extends Omit<ListItem, 'isSelected'> {
    keyForList: string;
    /** The first column. */
    text: string;
}

/** A column after the first. */
export interface TableColumn<Row> {
    title: string;
    /** A text, or anything else: a badge, a switch. */
    render: (row: Row) => ReactNode;
    /** Unless given it shares the room with the first column, and gets half as much. */
    width?: number;
    /** Stands right; a text there is an amount, and bold. */
    isAtEnd?: boolean;
    /** Whether a text is of the second rank. */
    isQuiet?: boolean | ((row: Row) => boolean);
    /** Left out in panes and narrow windows. */
    isWideOnly?: boolean;
}

/** Something that is done to several rows at once. Its functions get the selected rows that it applies to. */
export interface BulkAction<Row> {
    icon: ImageAsset;
    /** The action is offered when it applies to one of the selected rows at least. Unless given it applies to all. */
    appliesTo?: (row: Row) => boolean;
    isOffered?: (rows: Row[]) => boolean;
    getLabel: (rows: Row[]) => string;
    /** Why it can't be done, if so. The selection stays. */
    getRefusal?: (rows: Row[]) => Question | undefined;
    /** What is asked first. */
    getConfirmation?: (rows: Row[]) => Question | undefined;
    run: (rows: Row[]) => void;
}
