import {useEffect} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {icons} from '@src/assets/icons';
import type {ImageAsset} from '@src/assets/icons';
import {Header} from '@src/components/screen/Header';
import {ThreeDotsMenu} from '@src/components/screen/HeaderWithBackButton/ThreeDotsMenu';
import {Icon} from '@src/components/controls/Icon';
import {MarkedText} from '@src/components/controls/MarkedText';
import {HeaderButton} from '@src/components/screen/HeaderWithBackButton/HeaderButton';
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
import {useLocalize} from '@src/hooks/useLocalize';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {dismissProductTraining} from '@src/libs/actions/people/dismissProductTraining';
import {isProductTrainingDismissed} from '@src/libs/onboarding/isProductTrainingDismissed';
import {searchResultsSelector} from '@src/libs/store/selectors/search';
import {variables} from '@src/styles';
import type {PendingAction} from '@src/types/lodex/OfflineFeedback';
import {getOverflowMenu} from './getOverflowMenu';
import {openSearch} from './openSearch';
import {useDeleteSavedSearch} from './useDeleteSavedSearch';
import {useSearchMenu} from './useSearchMenu';

const {RENAME_SAVED_SEARCH} = CONST.PRODUCT_TRAINING_TOOLTIP_NAMES;

interface MenuRowProps {
    icon: ImageAsset;
    title: string;
    count?: number;
    isActive: boolean;
    onPress: () => void;
}

function MenuRow({icon, title, count = 0, isActive, onPress}: MenuRowProps) {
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

function MenuTitle({children}: {children: string}) {
    const styles = useThemeStyles();
    return (
        <Text role="heading" aria-level={2} style={[styles.textLabelSupporting, styles.ph3, styles.pt4, styles.pb1]}>
            {children}
        </Text>
    );
}

interface SavedRowProps extends Omit<MenuRowProps, 'icon' | 'count'> {
    query: string;
    pendingAction?: PendingAction | null;
    onDelete: () => void;
    onMenuOpen: () => void;
}

function SavedRow({title, query, pendingAction, onDelete, onMenuOpen, ...row}: SavedRowProps) {
    const styles = useThemeStyles();
    const isDisabled = pendingAction === 'delete';
    return (
        <OfflineWithFeedback pendingAction={pendingAction}>
            <View style={[styles.flexRow, styles.alignItemsCenter, styles.pRelative]}>
                <MenuRow {...row} icon={icons.bookmark} title={title} />
                <View style={[styles.pAbsolute, {right: 12}]} pointerEvents={isDisabled ? 'none' : 'auto'}>
                    <ThreeDotsMenu disabled={isDisabled} menuItems={getOverflowMenu(title, query, onDelete)} onIconPress={onMenuOpen} />
                </View>
            </View>
        </OfflineWithFeedback>
    );
}

/** Stands under a search that has only its query for a name, until the user has found its menu. */
function RenameHint() {
    const styles = useThemeStyles();
    const {translate, translateHTML} = useLocalize();
    return (
        <View
            role="note"
            style={[
                styles.flexRow,
                styles.alignItemsCenter,
                styles.gap2,
                styles.p3,
                styles.mt1,
                styles.highlightBG,
                styles.borderRadiusComponentNormal,
            ]}
        >
            <MarkedText html={translateHTML('productTrainingTooltip.saveSearchTooltip')} style={[styles.flex1, styles.textLabel]} />
            <HeaderButton
                icon={icons.close}
                label={translate('common.close')}
                onPress={() => dismissProductTraining(RENAME_SAVED_SEARCH, true)}
            />
        </View>
    );
}

/** The searches at hand, beside the results. */
export default function SearchSidebar() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {currentSearchHash, setLastSearchType} = useSearchContext();
    const {sections, counts, saved, activeKey} = useSearchMenu();
    const {showDeleteModal, deleteModal} = useDeleteSavedSearch();
    const {isOffline} = useNetwork();
    const [search] = useLodex(`${LODEXKEYS.DARUZUZION.SNAPSHOT}${currentSearchHash}`, {selector: searchResultsSelector});
    const [dismissed] = useLodex(LODEXKEYS.NVP_DISMISSED_PRODUCT_TRAINING);
    const hasHint =
        saved.some(({name, queryJSON}) => name === queryJSON.inputQuery) && !isProductTrainingDismissed(RENAME_SAVED_SEARCH, dismissed);
    const type = search?.type;
    useEffect(() => {
        if (type) {
            setLastSearchType(type);
        }
    }, [type, setLastSearchType]);

    return (
        <View testID="SearchSidebar" style={[styles.flex1, {minHeight: 0}]}>
            <View style={[styles.headerBar, {height: variables.componentSizeLarge, marginTop: variables.headerGap}]}>
                <Header title={translate('common.reports')} />
            </View>
            <LoadingBar shouldShow={!!search?.isLoading && !isOffline} />
            <ScrollView style={styles.flex1} contentContainerStyle={[styles.ph2, styles.pb4]}>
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
                    {saved.map(({hash, name, query, queryJSON, isActive, pendingAction}) => (
                        <SavedRow
                            key={hash}
                            title={name}
                            query={queryJSON.inputQuery}
                            isActive={isActive}
                            pendingAction={pendingAction}
                            onPress={() => openSearch(query, name)}
                            onDelete={() => showDeleteModal(hash, queryJSON.hash)}
                            onMenuOpen={() => hasHint && dismissProductTraining(RENAME_SAVED_SEARCH)}
                        />
                    ))}
                    {hasHint && <RenameHint />}
                </View>
            </ScrollView>
            {deleteModal}
        </View>
    );
}
