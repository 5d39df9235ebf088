/*
 * Draws the menu of searches shown beside the results: the sections that useSearchMenu supplies,
 * then the user's saved searches, under a header and a loading bar. Both kinds of row end in
 * MenuRow, and a press hands the row's query to openSearch. SavedRow adds an overflow menu, the
 * pending and error state of its entry, and a rename hint. Deleting takes two steps: the row's
 * menu asks for the modal, and that one modal, drawn once at the bottom, serves all saved rows.
 */
import {useRef} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {icons} from '@src/assets/icons';
import type {ImageAsset} from '@src/assets/icons';
import {Header} from '@src/components/screen/Header';
import {ThreeDotsMenu} from '@src/components/screen/HeaderWithBackButton/ThreeDotsMenu';
import {Icon} from '@src/components/controls/Icon';
import {LoadingBar} from '@src/components/feedback/LoadingBar';
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import {BasePressable} from '@src/components/controls/Pressable';
import {ScrollView} from '@src/components/controls/ScrollView';
import {useSearchContext} from '@src/components/search/SearchContext';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import SCREENS from '@src/constants/SCREENS';
import {useRootNavigationState} from '@src/hooks/navigation/useRootNavigationState';
import {dismissSavedSearchError} from '@src/libs/actions/search';
import {getFocusedRoute} from '@src/libs/Navigation/helpers/state';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {searchResultsSelector} from '@src/libs/store/selectors/search';
import {variables} from '@src/styles';
import type {Errors, PendingAction} from '@src/types/lodex/OfflineFeedback';
import {TrainingTooltip} from '@src/components/onboarding/ProductTraining';
import {getOverflowMenu} from './getOverflowMenu';
import {openSearch} from './openSearch';
import {useDeleteSavedSearch} from './useDeleteSavedSearch';
import {useSearchMenu} from './useSearchMenu';

const {RENAME_SAVED_SEARCH} = CONST.PRODUCT_TRAINING_TOOLTIP_NAMES;

/**
 * Shared by the rows of the sections and, through SavedRow, by those of the saved searches, so a
 * prop added here reaches both.
 */
interface MenuRowProps {
    icon: ImageAsset;
    title: string;
    /**
     * Left out or zero, it shows no number and adds nothing to the spoken label.
     */
    count?: number;
    isActive: boolean;
    /** A button lies over its end. */
    hasMenu?: boolean;
    onPress: () => void;
}

/**
 * The count is folded into the accessibility label, since the label stands for the whole link: a
 * title "Expenses" with a count of 3 reads "Expenses, 3", and with 0 just "Expenses". With hasMenu
 * the right padding grows, so a long title, cut to one line, ends before the button that SavedRow
 * lays there. The active row gets no hover colour, which would otherwise replace its own
 * background.
 */
function MenuRow({icon, title, count = 0, isActive, hasMenu = false, onPress}: MenuRowProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    return (
        <BasePressable
            role={CONST.ROLE.LINK}
            aria-current={isActive ? 'page' : undefined}
            accessibilityLabel={count ? `${title}, ${count}` : title}
            className="focus-inside"
            style={[
                styles.flexRow,
                styles.alignItemsCenter,
                styles.gap3,
                styles.ph3,
                {height: variables.buttonMediumHeight, flex: '1 0 auto', borderRadius: variables.componentBorderRadius, minWidth: 0},
                hasMenu && {paddingRight: variables.componentSizeLarge},
                isActive && {backgroundColor: theme.sidebarActive},
            ]}
            hoverStyle={!isActive && {backgroundColor: theme.sidebarHover}}
            onPress={onPress}
        >
            <Icon src={icon} fill={isActive ? theme.iconHovered : theme.icon} />
            <Text numberOfLines={1} family={isActive ? 'TLV_NEUE_BOLD' : 'TLV_NEUE'} style={styles.flex1}>
                {title}
            </Text>
            {count > 0 && <Text style={styles.textLabelSupporting}>{count}</Text>}
        </BasePressable>
    );
}

/**
 * A level 2 heading, so that assistive technology can jump between the groups of the menu. It
 * takes a plain string as its child, not nested elements.
 */
function MenuTitle({children}: {children: string}) {
    const styles = useThemeStyles();
    return (
        <Text role="heading" aria-level={2} style={[styles.textLabelSupporting, styles.ph3, styles.pt4, styles.pb1]}>
            {children}
        </Text>
    );
}

/**
 * Leaves out icon and count because SavedRow sets the bookmark itself and shows no count.
 */
interface SavedRowProps extends Omit<MenuRowProps, 'icon' | 'count'> {
    query: string;
    /**
     * The value 'delete' also switches off the row's menu and hint; any value is passed on to
     * OfflineWithFeedback.
     */
    pendingAction?: PendingAction | null;
    errors?: Errors | null;
    onDelete: () => void;
    onDismissError: () => void;
    /**
     * True for at most one row, the first saved search that has no name of its own, so the hint
     * does not appear on several rows at once.
     */
    hasHint: boolean;
}

/**
 * What is left in row after the named props, such as isActive and onPress, goes straight to
 * MenuRow; icon, title and hasMenu come after the spread and so win over it. The overflow menu is
 * a sibling of MenuRow, laid over its end, and not a child: a button inside the link would nest
 * one control in another, and its presses could also open the search.
 */
function SavedRow({title, query, pendingAction, errors, onDelete, onDismissError, hasHint, ...row}: SavedRowProps) {
    // Anchors the tooltip to the menu button rather than to the row, since renaming is reached
    // from there.
    const menu = useRef<HTMLDivElement>(null);
    const styles = useThemeStyles();
    // While the deletion waits to be confirmed the row may still be on screen, so its menu is
    // disabled and takes no pointer events, and the hint is withheld. This keeps a second delete
    // from being started for the same entry.
    const isDisabled = pendingAction === 'delete';
    const consult = useRule();
    return (
        <OfflineWithFeedback pendingAction={pendingAction} errors={errors} errorRowStyles={styles.ph3} onClose={onDismissError}>
            <View style={[styles.flexRow, styles.alignItemsCenter, styles.pRelative]}>
                <View style={[styles.flex1, styles.mnw0]}>
                    <MenuRow {...row} icon={icons.bookmark} title={title} hasMenu />
                </View>
                <View ref={menu} style={[styles.pAbsolute, {right: 12}]} pointerEvents={isDisabled ? 'none' : 'auto'}>
                    <ThreeDotsMenu disabled={isDisabled} menuItems={consult(() => getOverflowMenu(title, query, onDelete))} />
                </View>
                <TrainingTooltip name={RENAME_SAVED_SEARCH} anchorRef={menu} shouldShow={hasHint && !isDisabled} />
            </View>
        </OfflineWithFeedback>
    );
}

/** The searches at hand, beside the results. */
export default function SearchSidebar() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Identifies the search whose results are on show. It picks the snapshot watched below, so the
    // loading bar follows whichever search is current.
    const {currentSearchHash} = useSearchContext();
    const {sections, counts, saved, activeKey} = useSearchMenu();
    // The modal is asked for with two hashes: the one the saved entry is listed under, and the one
    // of its parsed query. They are separate values here, so keep their order in the call.
    const {showDeleteModal, deleteModal} = useDeleteSavedSearch();
    const {isOffline} = useNetwork();
    // The selector narrows the snapshot to what the bar needs. Until there is a snapshot, search
    // is undefined and the bar stays hidden.
    const [search] = useLodex(`${LODEXKEYS.DARUZUZION.SNAPSHOT}${currentSearchHash}`, {selector: searchResultsSelector});
    // A search that has only its query for a name
    const unnamedHash = saved.find(({isUnnamed}) => isUnnamed)?.hash;
    // The loading bar concerns the list of results, so it is held back while a single report is
    // the focused route. It is also held back offline, when a load could not finish and the bar
    // would run on.
    const isReportShown = useRootNavigationState((state) => getFocusedRoute(state)?.name === SCREENS.SEARCH.MONEY_REQUEST_REPORT);

    // A section without a translationPath gets no heading and uses the key 'types'. Just one
    // section may lack a path, or two siblings would share that key. The heading of the saved
    // searches is drawn only when there is at least one, so no empty group is announced.
    return (
        <View testID="SearchSidebar" style={[styles.flex1, {minHeight: 0}]}>
            <View style={[styles.headerBar, {height: variables.componentSizeLarge, marginTop: variables.headerGap}]}>
                <Header title={translate('common.reports')} />
            </View>
            <LoadingBar shouldShow={!!search?.isLoading && !isOffline && !isReportShown} />
            <ScrollView style={styles.flex1} contentContainerStyle={[styles.ph2, styles.pt1, styles.pb4]}>
                <View role="navigation" accessibilityLabel={translate('common.reports')}>
                    {sections.map(({translationPath, items}) => (
                        <View key={translationPath ?? 'types'}>
                            {!!translationPath && <MenuTitle>{translate(translationPath)}</MenuTitle>}
                            {items.map(({key, translationPath: title, icon, query}) => (
                                <MenuRow
                                    key={key}
                                    icon={icons[icon]}
                                    title={translate(title)}
                                    count={counts[key]}
                                    isActive={key === activeKey}
                                    onPress={() => openSearch(query)}
                                />
                            ))}
                        </View>
                    ))}
                    {saved.length > 0 && <MenuTitle>{translate('search.menu.saved')}</MenuTitle>}
                    {saved.map(({hash, name, query, queryJSON, isActive, pendingAction, errors}) => (
                        <SavedRow
                            key={hash}
                            title={name}
                            query={queryJSON.inputQuery}
                            isActive={isActive}
                            pendingAction={pendingAction}
                            errors={errors}
                            onPress={() => openSearch(query, name)}
                            onDelete={() => showDeleteModal(hash, queryJSON.hash)}
                            onDismissError={() => void dismissSavedSearchError(hash)}
                            hasHint={hash === unnamedHash}
                        />
                    ))}
                </View>
            </ScrollView>
            {deleteModal}
        </View>
    );
}
