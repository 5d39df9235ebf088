/*
 * Lets the user filter by cards, either one at a time or by whole feeds. The choice is held as a
 * flat list of card IDs, whichever kind of row was pressed; whether a row is selected is worked
 * out from that list on each render. On save the list is turned back into feeds where whole feeds
 * cover it, and into single cards otherwise.
 */
import {useState} from 'react';
import {PlaidCardFeedIcon} from '@src/components/cards/PlaidCardFeedIcon';
import {Icon} from '@src/components/controls/Icon';
import {MultiSelectListItem} from '@src/components/lists/SelectionList';
import type {ListItem, ListItemProps} from '@src/components/lists/SelectionList';
import {SelectionListWithSections} from '@src/components/lists/SelectionListWithSections';
import {findOptions} from '@src/components/search/filters/findOptions';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useThemeIllustrations} from '@src/hooks/theme/useThemeIllustrations';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {buildCardFeedsData, buildCardsData, generateDomainFeedData, generateSelectedCards} from '@src/libs/cards/CardFeedUtils';
import type {CardFilterItem} from '@src/libs/cards/CardFeedUtils';
import {getValues} from '@src/libs/search/filters';
import {variables} from '@src/styles';
import {FilterView} from './FilterView';
import type {FilterBaseProps} from './FilterView';

/**
 * One row type for feeds and cards alike, so the three sections can share a list, a toggle and a
 * selection rule.
 */
type CardRow = CardFilterItem & ListItem;

/**
 * The card IDs a row stands for. A feed with correspondingCards ['11', '12'] gives both, while a
 * single card has no such list and gives its own key, as in ['11'].
 */
const cardsOf = ({correspondingCards, keyForList}: CardFilterItem) => correspondingCards ?? [keyForList];

/** A card by its face, holder and last digits, or a whole feed. */
function CardListItem({item, ...props}: ListItemProps<CardRow>) {
    const {translate} = useLocalize();
    const {bankIcon, cardName, lastFourPAN, isVirtual, text, cardOwnerPersonalDetails: holder} = item;
    // Parts that do not apply are falsy and are filtered out before joining, so no stray
    // separators appear. A card named "Travel" with digits 1234 whose text is the holder's name
    // reads "Travel · 1234"; if its text is already "Travel", it reads "1234".
    const details = [cardName !== text && cardName, lastFourPAN, isVirtual && translate('workspace.tallivoCard.virtual')];
    const face = item.plaidUrl ? (
        <PlaidCardFeedIcon plaidUrl={item.plaidUrl} />
    ) : (
        <Icon src={bankIcon.icon} width={variables.cardIconWidth} height={variables.cardIconHeight} />
    );
    // Rows without a holder get no avatar.
    const icons = holder && [{source: holder.avatar, name: text, type: CONST.ICON_TYPE_AVATAR, id: holder.accountID}];
    return (
        <MultiSelectListItem {...props} item={{...item, leftElement: face, icons, alternateText: details.filter(Boolean).join(' · ')}} />
    );
}

/** Chooses cards, singly or by their feed. A feed counts as chosen while all of its cards are. */
export function CardFilter({title, context: {form, cardList: allCards, personalDetails, translate}, onBack, onSave}: FilterBaseProps) {
    const illustrations = useThemeIllustrations();
    const [ownCards, ownReading] = useLodex(LODEXKEYS.CARD_LIST);
    const [lists = {}, listsReading] = useLodex(LODEXKEYS.DARUZUZION.WORKSPACE_CARDS_LIST);
    const [search, setSearch] = useState('');
    /** Nothing until the user has changed the choice: the cards of the form's feeds may still be on their way. */
    const [pending, setPending] = useState<string[]>();
    // Falls back to the form only while pending is undefined. An empty array is a choice of its
    // own, so after a reset the form's cards do not come back.
    const chosen = pending ?? generateSelectedCards(allCards, lists, getValues(form, 'feed'), getValues(form, 'cardID'));

    // Built without a choice, so that rows keep their places
    const toRows = ({unselected}: {unselected: CardFilterItem[]}): CardRow[] =>
        unselected.map((item) => ({...item, isSelected: cardsOf(item).every((cardID) => chosen.includes(cardID))}));
    const consult = useRule();
    const feeds = toRows(consult(() => buildCardFeedsData(lists, generateDomainFeedData(allCards), [], translate, illustrations)));
    // The feeds are built apart from the other two groups because save needs their rows again. The
    // last argument of buildCardsData is what separates closed cards from the individual ones.
    const groups = [
        {title: translate('search.filters.card.cardFeeds'), rows: feeds},
        {
            title: translate('search.filters.card.individualCards'),
            rows: toRows(buildCardsData(lists, ownCards, personalDetails, [], illustrations)),
        },
        {
            title: translate('search.filters.card.closedCards'),
            rows: toRows(buildCardsData(lists, ownCards, personalDetails, [], illustrations, true)),
        },
    ];
    // Counted before the search text is applied. Counting the matches instead would take the
    // search field away as soon as typing narrowed the list.
    const count = groups.flatMap(({rows}) => rows).length;
    const sections = groups
        .map((group) => ({
            title: group.title,
            data: findOptions(group.rows, search, ({text, cardName, lastFourPAN}) => [text, cardName, lastFourPAN]),
        }))
        .filter(({data}) => data.length > 0);
    // Both readings must have finished before rows are shown; until then the placeholder stands
    // in, and no message claims that there are no options.
    const isLoading = ownReading.status === 'loading' || listsReading.status === 'loading';

    // The row's cards are removed first in either case, so adding them back cannot leave
    // duplicates. With ['11', '20'] chosen, pressing a feed of '11' and '12' gives ['20', '11',
    // '12']; pressing it again gives ['20'].
    const toggle = (row: CardRow) => {
        const others = chosen.filter((cardID) => !cardsOf(row).includes(cardID));
        setPending(row.isSelected ? others : [...others, ...cardsOf(row)]);
    };
    // With a feed of '11' and '12', the choice ['11', '12'] is saved as that feed and no cards.
    // Adding '20' from a feed not wholly chosen saves all three as cards and no feed. Both fields
    // are written each time, so the one not used is emptied. An untouched page hands over no
    // changes, which leaves the form's feeds as they were.
    const save = () => {
        const whole = feeds.filter(({isSelected}) => isSelected);
        const covered = new Set(whole.flatMap(cardsOf));
        // Feeds and cards must both be met, so a choice that mixes them goes by its cards
        const isByFeeds = chosen.every((cardID) => covered.has(cardID));
        const changes = isByFeeds ? {feed: whole.map(({cardFeedKey}) => cardFeedKey), cardID: []} : {feed: [], cardID: chosen};
        onSave(pending ? changes : {});
    };
    // Reset sets an empty list and not undefined, which would bring the form's choice back.
    return (
        <FilterView {...{title, onBack}} resetChanges={() => setPending([])} applyChanges={save}>
            <SelectionListWithSections
                sections={isLoading ? [] : sections}
                ListItem={CardListItem}
                canSelectMultiple
                shouldShowTooltips
                showLoadingPlaceholder={isLoading}
                textInputLabel={count >= CONST.STANDARD_LIST_ITEM_LIMIT ? translate('common.search') : undefined}
                textInputValue={search}
                onChangeText={setSearch}
                headerMessage={
                    isLoading || sections.length > 0
                        ? undefined
                        : translate(count > 0 ? 'common.noResultsFound' : 'search.filters.noOptions')
                }
                onSelectRow={toggle}
            />
        </FilterView>
    );
}
