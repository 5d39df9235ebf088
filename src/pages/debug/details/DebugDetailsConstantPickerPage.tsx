/*
 * Lists the values that one field may take and hands the chosen one back to the form. The route
 * names the form type, the field and the workspace, from which useChoices takes constants,
 * categories or tags. The page puts a clearing entry on top, filters the rows by the search text
 * and returns the chosen value through PickerPane.
 */
import {SearchableChoices} from '@src/components/lists/SearchableChoices';
import {NotFoundPage} from '@src/components/screen/NotFoundPage';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {getConstantGroup, getGroupValues} from '@src/libs/debug';
import {insertTagIntoTransactionTagsString} from '@src/libs/expenses/TransactionUtils';
import {getTagLists} from '@src/libs/workspaces/PolicyUtils';
import {useParam} from '../useParam';
import {PickerPane} from './PickerPane';

const {POLICY_CATEGORIES, POLICY_TAGS} = LODEXKEYS.DARUZUZION;

/**
 * The value goes back to the form, while the two texts are shown and searched. They can differ: a
 * tag's value is the result of inserting it into the field's tag string, but its text is the tag's
 * name alone.
 */
interface Choice {
    value: string;
    text: string;
    alternateText?: string;
}

/** The values that a field may have; nothing for a field that is not picked from a list. */
function useChoices(fieldValue: string): Choice[] | undefined {
    const wantedType = useParam('formType');
    const fieldName = useParam('fieldName');
    const policyID = useParam('policyID');
    const [categories] = useLodex(policyID ? `${POLICY_CATEGORIES}${policyID}` : undefined);
    const [tagLists] = useLodex(policyID ? `${POLICY_TAGS}${policyID}` : undefined);

    // The parameter may hold any text, so it is matched against the known form types; an unknown
    // one leaves formType undefined.
    const formType = Object.values(CONST.DEBUG.FORMS).find((type) => type === wantedType);
    const group = formType && getConstantGroup(formType, fieldName);
    // There are three outcomes. A group lists its constants; undefined, as for an unknown form
    // type, is returned as it is and leads to the not-found page; null means that the values come
    // from the workspace.
    if (group !== null) {
        // A number says little without its name
        const getName = (number: number) => Object.entries(group ?? {}).find(([, value]) => value === number)?.[0];
        // In a group such as {A: 1, B: 2}, the value 2 is shown as "2" with "B" as its second
        // text. Values that are texts have no second text.
        return (
            group &&
            getGroupValues(group).map((value) => ({
                value: String(value),
                text: String(value),
                alternateText: typeof value === 'number' ? getName(value) : undefined,
            }))
        );
    }
    if (fieldName === 'category') {
        return Object.keys(categories ?? {})
            .toSorted()
            .map((name) => ({value: name, text: name}));
    }
    // The position of a tag list is its level: a tag from the second list is inserted at level 1
    // of the field's present value.
    return getTagLists(tagLists).flatMap((list, level) =>
        Object.keys(list.tags ?? {})
            .toSorted()
            .map((name) => ({value: insertTagIntoTransactionTagsString(fieldValue, name, level), text: name, alternateText: list.name})),
    );
}

/** Picks the value of a field from its list, or clears it. */
export default function DebugDetailsConstantPickerPage() {
    const {translate} = useLocalize();
    const fieldValue = useParam('fieldValue');
    const choices = useChoices(fieldValue);
    if (!choices) {
        return <NotFoundPage />;
    }
    // An absent field value is read as an empty text, which marks the clearing row as selected.
    // Keys are given before the search filters, so a row keeps its key while the list narrows.
    const rows = [{value: '', text: translate('debug.none')}, ...choices].map((choice: Choice, index) => ({
        ...choice,
        keyForList: String(index),
        isSelected: choice.value === fieldValue,
    }));
    // The second text is searched too, so a number can be found by its name. Its empty default
    // keeps the word "undefined" from matching.
    const find = (searchText: string) =>
        rows.filter(({text, alternateText = ''}) => `${text} ${alternateText}`.toLowerCase().includes(searchText.toLowerCase()));
    return (
        <PickerPane testID="DebugDetailsConstantPickerPage">
            {(handBack) => (
                <SearchableChoices
                    getSections={(searchText) => [{data: find(searchText)}]}
                    count={rows.length}
                    selectedKey={rows.find(({isSelected}) => isSelected)?.keyForList}
                    onSelect={({value}) => handBack(value)}
                />
            )}
        </PickerPane>
    );
}
