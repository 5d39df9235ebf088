/*
 * Builds the rows for choosing a category from the workspace's saved or drafted ones and passes
 * the stored name of the choice to `onSubmit`. One list of names feeds the tree, the search
 * results and the count, and `toRow` gives all rows the same shape.
 */
import {unescapeText} from '@commonkit/escapeText';
import {View} from '@src/components/controls/View';
import {SearchableChoices} from '@src/components/lists/SearchableChoices';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {tokenizedSearch} from '@src/libs/text/tokenizedSearch';
import {getCategoryRows} from '@src/libs/workspaces/getCategoryRows';

interface WorkspaceCategoryListProps {
    policyID: string | undefined;
    /** The name as it is stored, like the one that `onSubmit` gets. */
    selectedCategory?: string;
    onSubmit: (category: string) => void;
    addBottomSafeAreaPadding?: boolean;
}

const {POLICY_CATEGORIES, POLICY_CATEGORIES_DRAFT, POLICY_RECENTLY_USED_CATEGORIES} = LODEXKEYS.DARUZUZION;
const INDENT = 16;

/** The categories that members of a workspace may choose: children under their parents, and in a long list the latest first. */
export function WorkspaceCategoryList({policyID, selectedCategory, onSubmit, addBottomSafeAreaPadding}: WorkspaceCategoryListProps) {
    const {translate, localeCompare} = useLocalize();
    const [saved] = useLodex(`${POLICY_CATEGORIES}${policyID}`);
    const [drafted] = useLodex(`${POLICY_CATEGORIES_DRAFT}${policyID}`);
    const [recentNames = []] = useLodex(`${POLICY_RECENTLY_USED_CATEGORIES}${policyID}`);
    // Drafts count just while nothing is saved; the two are never merged, and even an empty saved
    // collection hides them.
    const categories = saved ?? drafted ?? {};
    const offered = Object.values(categories).flatMap(({name, enabled, pendingAction}) =>
        enabled && pendingAction !== 'delete' ? [name] : [],
    );
    // One that is no longer offered is listed while it is chosen, so that it can be taken off.
    const names = selectedCategory && !offered.includes(selectedCategory) ? [selectedCategory, ...offered] : offered;

    // `name` stays in its stored form for comparing and submitting, while `text` is unescaped for
    // reading. The tree passes its own text.
    const toRow = (name: string, text = name) => ({
        name,
        keyForList: name,
        text: unescapeText(text),
        isSelected: name === selectedCategory,
        pendingAction: categories[name]?.pendingAction,
    });
    // Headings cannot be chosen. A row at depth 2 is indented by 2 × 16 = 32.
    const tree = getCategoryRows(names, localeCompare).map(({name, text, depth, isHeading}) => ({
        ...toRow(name, text),
        isDisabled: isHeading,
        leftElement: depth > 0 && <View style={{width: depth * INDENT}} />,
    }));
    // Filtered before it is cut, so names no longer offered take up no places. The key's prefix
    // keeps a recent row apart from the same category in the tree.
    const recent = recentNames
        .filter((name) => name !== selectedCategory && offered.includes(name))
        .slice(0, CONST.IOU.MAX_RECENT_REPORTS_TO_SHOW)
        .map((name) => ({...toRow(name), keyForList: `recent ${name}`}));

    const getSections = (searchText: string) => {
        // A search gives a flat, sorted list of full names, with no headings or indents.
        if (searchText) {
            return [
                {
                    data: tokenizedSearch(
                        names.toSorted(localeCompare).map((name) => toRow(name)),
                        searchText,
                        ({text}) => [text],
                    ),
                },
            ];
        }
        if (recent.length === 0 || names.length < CONST.STANDARD_LIST_ITEM_LIMIT) {
            return [{data: tree}];
        }
        return [
            {title: translate('common.recent'), data: recent},
            {title: translate('common.all'), data: tree},
        ];
    };
    return (
        <SearchableChoices
            getSections={getSections}
            count={names.length}
            selectedKey={selectedCategory}
            onSelect={({name}) => onSubmit(name)}
            addBottomSafeAreaPadding={addBottomSafeAreaPadding}
        />
    );
}
