import {useState} from 'react';
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {ConfirmModal} from '@src/components/layers/ConfirmModal';
import {BlockingMessageView} from '@src/components/feedback/BlockingMessageView';
import {ThreeDotsMenu} from '@src/components/screen/HeaderWithBackButton';
import {Icon} from '@src/components/controls/Icon';
import {MenuButton} from '@src/components/controls/MenuButton';
import type {PopoverMenuItem} from '@src/components/layers/PopoverMenu';
import {SelectionList} from '@src/components/lists/SelectionList';
import {TableListItem} from '@src/components/lists/SelectionListWithSections';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import {useFilteredSelection} from '@src/hooks/lists/useFilteredSelection';
import {useLocalize} from '@src/hooks/useLocalize';
import {useMemoizedLazyIllustrations} from '@src/hooks/theme/useMemoizedLazyIllustrations';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {filterArrayByMatch} from '@src/libs/reports/OptionListUtils';
import {isLastEnabled} from '@src/libs/workspaces/PolicyUtils';
import {variables} from '@src/styles';
import type {Errors, PendingAction} from '@src/types/lodex/OfflineFeedback';
import type {PolicyFeatureName} from '@src/types/lodex/Policy';
import {TableBar} from '../common/TableBar';
import {WorkspacePage} from '../common/WorkspacePage';
import {KeepOneModal} from './KeepOneModal';
import type {CodeTexts} from './texts';

/** A category or a tag. */
interface Code {
    name: string;
    enabled: boolean;
    'GL Code'?: string;
    pendingAction?: PendingAction | null;
    errors?: Errors | null;
}

interface CodesPageProps {
    testID: string;
    texts: CodeTexts;
    featureName: PolicyFeatureName;
    /** By name. */
    codes: Readonly<Record<string, Code>>;
    getShownName: (name: string) => string;
    /** Every expense needs one, so one has to stay. */
    isRequired: boolean;
    /** Whether an accounting service decides what there is. */
    isConnected: boolean;
    onAdd: () => void;
    onOpen: (name: string) => void;
    onOpenSettings: () => void;
    onSetEnabled: (names: string[], isEnabled: boolean) => void;
    onDelete: (names: string[]) => void;
    onDismissError: (name: string) => void;
}

const ADMIN_OF_GROUP = ['paid', 'admin'] as const;
const STATUS_WIDTH = 96;
const isStaying = (code: Code | undefined) => !!code && code.pendingAction !== CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE;

function ColumnHeads() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    return (
        <View style={[styles.flexRow, styles.gap3]}>
            <Text style={[styles.textMicroSupporting, styles.textStrong, {flex: 2}]}>{translate('common.name')}</Text>
            {!shouldUseNarrowLayout && (
                <Text style={[styles.textMicroSupporting, styles.flex1]}>{translate('workspace.categories.glCode')}</Text>
            )}
            <Text style={[styles.textMicroSupporting, {width: STATUS_WIDTH}]}>{translate('common.status')}</Text>
            <View style={{width: variables.iconSizeSmall}} />
        </View>
    );
}

/** The table of a workspace's categories or tags. */
export function CodesPage({
    testID,
    texts,
    featureName,
    codes,
    getShownName,
    isRequired,
    isConnected,
    onAdd,
    onOpen,
    onOpenSettings,
    onSetEnabled,
    onDelete,
    onDismissError,
}: CodesPageProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate, localeCompare} = useLocalize();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const illustrations = useMemoizedLazyIllustrations(['FolderOpen']);
    const [searchText, setSearchText] = useState('');
    const [selectedNames, setSelectedNames] = useFilteredSelection(codes, isStaying);
    const [question, setQuestion] = useState<'delete' | 'keepOne'>();

    const all = Object.entries(codes)
        .map(([name, code]) => ({
            keyForList: name,
            name,
            text: getShownName(name),
            glCode: code['GL Code'] ?? '',
            isEnabled: code.enabled,
            isSelected: selectedNames.includes(name),
            isDisabled: !isStaying(code),
            pendingAction: code.pendingAction,
            errors: code.errors,
        }))
        .toSorted((one, other) => localeCompare(one.text, other.text));
    type Row = (typeof all)[number];
    const hasSearch = all.length >= CONST.STANDARD_LIST_ITEM_LIMIT;
    const rows = hasSearch ? filterArrayByMatch(all, searchText.trim(), ({text, glCode}) => [text, glCode]) : all;
    const selectable = rows.filter(({isDisabled}) => !isDisabled);
    const selected = all.filter(({isSelected}) => isSelected);
    const namesOf = (isEnabled: boolean) => selected.flatMap((row) => (row.isEnabled === isEnabled ? [row.name] : []));
    const [enabledNames, disabledNames] = [namesOf(true), namesOf(false)];
    const mustStay = isRequired && isLastEnabled(codes, selectedNames);

    const setEnabled = (names: string[], isEnabled: boolean) => {
        setSelectedNames([]);
        onSetEnabled(names, isEnabled);
    };
    const choose = (names: readonly string[], [one, several]: CodeTexts['delete']) => translate(names.length === 1 ? one : several);
    const menuItems: PopoverMenuItem[] = [
        ...(isConnected
            ? []
            : [
                  {
                      text: choose(selectedNames, texts.delete),
                      icon: icons.trashcan,
                      shouldCallAfterModalHide: true,
                      onSelected: () => setQuestion(mustStay ? 'keepOne' : 'delete'),
                  },
              ]),
        ...(enabledNames.length > 0
            ? [
                  {
                      text: choose(enabledNames, texts.disable),
                      icon: icons['no-entry'],
                      shouldCallAfterModalHide: mustStay,
                      onSelected: () => (mustStay ? setQuestion('keepOne') : setEnabled(enabledNames, false)),
                  },
              ]
            : []),
        ...(disabledNames.length > 0
            ? [{text: choose(disabledNames, texts.enable), icon: icons.checkmark, onSelected: () => setEnabled(disabledNames, true)}]
            : []),
    ];

    const addButton = !isConnected && <Button success icon={icons.plus} text={translate(texts.add)} onPress={onAdd} />;
    const moreItems = [{text: translate('workspace.common.settings'), icon: icons.settings, onSelected: onOpenSettings}];
    const actions = (
        <>
            {!shouldUseNarrowLayout && <MenuButton text={translate('common.more')} menuItems={moreItems} />}
            {addButton}
            {shouldUseNarrowLayout && <ThreeDotsMenu menuItems={moreItems} />}
        </>
    );
    const toggle = ({name}: Row) =>
        setSelectedNames(selectedNames.includes(name) ? selectedNames.filter((other) => other !== name) : [...selectedNames, name]);
    return (
        <WorkspacePage
            testID={testID}
            title={translate(texts.title)}
            accessVariants={ADMIN_OF_GROUP}
            featureName={featureName}
            headerContent={
                selected.length > 0 ? (
                    <MenuButton success text={translate('workspace.common.selected', {count: selected.length})} menuItems={menuItems} />
                ) : (
                    all.length > 0 && actions
                )
            }
        >
            {all.length > 0 ? (
                <>
                    <TableBar
                        subtitle={translate(texts.subtitle)}
                        findLabel={translate(texts.find)}
                        searchText={searchText}
                        onSearch={setSearchText}
                        hasSearch={hasSearch}
                    />
                    <SelectionList<Row>
                        data={rows}
                        ListItem={TableListItem}
                        canSelectMultiple
                        onSelectAll={() =>
                            setSelectedNames(selectable.every(({isSelected}) => isSelected) ? [] : selectable.map(({name}) => name))
                        }
                        onCheckboxPress={toggle}
                        onSelectRow={({name}) => onOpen(name)}
                        onDismissError={({name}) => onDismissError(name)}
                        customListHeader={<ColumnHeads />}
                        titleContainerStyles={{flex: 2, minWidth: 0}}
                        listEmptyContent={
                            <Text style={[styles.textSupporting, styles.ph5, styles.pv4]}>{translate('common.noResultsFound')}</Text>
                        }
                        rightHandSideComponent={({glCode, isEnabled}) => (
                            <>
                                {!shouldUseNarrowLayout && (
                                    <Text numberOfLines={1} style={[styles.textSupporting, styles.flex1]}>
                                        {glCode}
                                    </Text>
                                )}
                                <Text style={[{width: STATUS_WIDTH}, !isEnabled && styles.textSupporting]}>
                                    {translate(isEnabled ? 'workspace.common.enabled' : 'workspace.common.disabled')}
                                </Text>
                                <Icon src={icons['chevron-right']} small fill={theme.icon} />
                            </>
                        )}
                        addBottomSafeAreaPadding
                    />
                </>
            ) : (
                <View style={[styles.flex1, styles.alignItemsCenter, styles.justifyContentCenter]}>
                    <BlockingMessageView
                        icon={illustrations.FolderOpen}
                        iconWidth={variables.emptyListIconWidth}
                        iconHeight={variables.emptyListIconHeight}
                        title={translate(texts.emptyTitle)}
                        subtitle={translate(texts.emptySubtitle)}
                        containerStyle={styles.flexGrow0}
                    />
                    {addButton}
                </View>
            )}
            <ConfirmModal
                danger
                isVisible={question === 'delete'}
                title={choose(selectedNames, texts.delete)}
                prompt={choose(selectedNames, texts.deletePrompt)}
                confirmText={translate('common.delete')}
                cancelText={translate('common.cancel')}
                onCancel={() => setQuestion(undefined)}
                onConfirm={() => {
                    setQuestion(undefined);
                    setSelectedNames([]);
                    onDelete(selectedNames);
                }}
            />
            <KeepOneModal texts={texts} isVisible={question === 'keepOne'} onClose={() => setQuestion(undefined)} />
        </WorkspacePage>
    );
}
