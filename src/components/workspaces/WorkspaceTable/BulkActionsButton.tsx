/*
 * Turns the bulk actions into the items of one menu button. An item whose action fits none of the
 * selected rows is dropped; choosing one of the others leads to a refusal, a question or straight
 * to `run`.
 */
import {MenuButton} from '@src/components/controls/MenuButton';
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import {useLocalize} from '@src/hooks/useLocalize';
import type {StyleProp} from '@src/styles';
import type {BulkAction} from './types';

interface BulkActionsButtonProps<Row> {
    actions: ReadonlyArray<BulkAction<Row>>;
    selected: Row[];
    onDone: () => void;
    style?: StyleProp;
}

/** Counts the selected rows, and offers what can be done with them. */
export function BulkActionsButton<Row>({actions, selected, onDone, style}: BulkActionsButtonProps<Row>) {
    const {translate} = useLocalize();
    const {ask, tell} = useConfirmModal();
    const menuItems = actions.flatMap(({icon, appliesTo, isOffered, getLabel, getRefusal, getConfirmation, run}) => {
        // With three rows selected of which the action fits two, the button counts three, while
        // label, question and `run` get the two.
        const rows = appliesTo ? selected.filter(appliesTo) : selected;
        if (rows.length === 0 || isOffered?.(rows) === false) {
            return [];
        }
        const act = async () => {
            const [refusal, question] = [getRefusal?.(rows), getConfirmation?.(rows)];
            if (refusal) {
                tell(refusal);
            } else if (!question || (await ask(question))) {
                // `rows` is held by this closure, so `run` still gets them after `onDone` has
                // cleared the selection.
                onDone();
                run(rows);
            }
        };
        return {text: getLabel(rows), icon, shouldCallAfterModalHide: !!(getRefusal ?? getConfirmation), onSelected: () => void act()};
    });
    return (
        <MenuButton success text={translate('workspace.common.selected', {count: selected.length})} menuItems={menuItems} style={style} />
    );
}
