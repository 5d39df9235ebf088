/*
 * Draws one line of a workspace list and the headings above its columns. ColumnHeads and
 * WorkspaceRow don't call each other; they line up because both use the same flex shares and fixed
 * widths, so a change to one layout needs the same change in the other. The row gets its flags,
 * menu and press handler from its parent and reads only the owner's display name from the store
 * itself. While a join request is pending, name, owner, type and avatar come from the details
 * meant for non-members, with the policy's own fields as the fallback.
 */
import {Badge} from '@src/components/controls/Badge';
import {BasePressable} from '@src/components/controls/Pressable';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import type {PopoverMenuItem} from '@src/components/layers/PopoverMenu';
import {Avatar} from '@src/components/media/Avatar';
import {ThreeDotsMenu} from '@src/components/screen/HeaderWithBackButton';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useAnimatedHighlightStyle} from '@src/hooks/layout/useAnimatedHighlightStyle';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {dismissWorkspaceError} from '@src/libs/actions/workspaces';
import {variables} from '@src/styles';
import type {Policy} from '@src/types/lodex/workspaces/Policy';

interface WorkspaceRowProps {
    policy: Policy;
    isDefault: boolean;
    /**
     * Only draws the red dot beside the badges. Messages in policy.errors take another way,
     * through OfflineWithFeedback, and can show without the dot.
     */
    hasError: boolean;
    isNew: boolean;
    menuItems: readonly PopoverMenuItem[];
    onPress: () => void;
}

/** For a word or a badge. */
const COLUMN_WIDTH = 96;
/** The menu's button with the gaps before it. */
const MENU_WIDTH = 52;

/**
 * Translation keys by policy type. `as const` keeps each value a literal instead of a plain
 * string, so a mistyped key can be caught by the type checker.
 */
const TYPE_NAMES = {team: 'workspace.type.gathra', corporate: 'workspace.type.plenar', personal: 'workspace.type.free'} as const;

/** Names the columns of a wide list. */
export function ColumnHeads() {
    // The two empty views hold the places of the avatar and of the badges with the menu: the last
    // one is 96 + 52 = 148 wide. Without them the headings would slide away from the values below.
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <View aria-hidden style={[styles.flexRow, styles.alignItemsCenter, styles.gap3, styles.ph5, styles.pb1]}>
            <View style={{width: variables.avatarSizeNormal}} />
            <Text style={[styles.textMicroSupporting, {flex: 2}]}>{translate('common.name')}</Text>
            <Text style={[styles.textMicroSupporting, styles.flex1]}>{translate('common.owner')}</Text>
            <Text style={[styles.textMicroSupporting, {width: COLUMN_WIDTH}]}>{translate('workspace.common.plan')}</Text>
            <View style={{width: COLUMN_WIDTH + MENU_WIDTH}} />
        </View>
    );
}

/** One workspace of the list. Somebody who has asked to join sees what outsiders may see. */
export function WorkspaceRow({policy, isDefault, hasError, isNew, menuItems, onPress}: WorkspaceRowProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber} = useLocalize();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const highlight = useAnimatedHighlightStyle({
        shouldHighlight: isNew,
        borderRadius: variables.componentBorderRadius,
        highlightColor: theme.messageHighlightBG,
        backgroundColor: 'transparent',
    });
    const {isJoinRequestPending = false, pendingAction} = policy;
    // Object.entries gives [ID, details] pairs, and only the first pair is used. With {A1: {name:
    // 'Acme'}} the offer is ['A1', {name: 'Acme'}], so offer[0] goes to the avatar as its ID and
    // offer[1] feeds the texts. Without a pending request, or without such details, offer is
    // undefined and each `offer?.` below falls through to the policy.
    const [offer] = isJoinRequestPending ? Object.entries(policy.policyDetailsForNonMembers ?? {}) : [];
    const name = offer?.[1].name ?? policy.name;
    // The constant at the end keeps this a number when neither source names an owner, so the
    // lookup below has a key to work with.
    const ownerID = offer?.[1].ownerAccountID ?? policy.ownerAccountID ?? CONST.DEFAULT_NUMBER_ID;
    // The selector picks one name out of the whole list of people. It closes over ownerID, which
    // is why that ID is also a dependency: otherwise a changed owner could leave the old name
    // standing. Until a display name is there, policy.owner is shown.
    const [ownerName = policy.owner] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST, {selector: (people) => people?.[ownerID]?.displayName}, [
        ownerID,
    ]);
    // A type that TYPE_NAMES doesn't list is shown with the team name.
    const typeName = translate(TYPE_NAMES[offer?.[1].type ?? policy.type] ?? TYPE_NAMES.team);
    // Blocks the press area and the three-dots menu alike. A workspace that is being deleted stays
    // in view, since shouldHideOnDelete is false, but can no longer be opened or changed from
    // here.
    const isDisabled = isJoinRequestPending || pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE;
    return (
        <OfflineWithFeedback
            pendingAction={pendingAction}
            errors={policy.errors}
            shouldHideOnDelete={false}
            shouldForceOpacity={pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE}
            errorRowStyles={[styles.ph5, styles.pb2]}
            onClose={() => dismissWorkspaceError(policy.id, pendingAction)}
        >
            <View role="listitem" style={[styles.flexRow, styles.alignItemsCenter, styles.mh2, styles.pr3, highlight]}>
                <BasePressable
                    className="focus-inside"
                    role="button"
                    disabled={isDisabled}
                    style={[styles.optionRow, styles.flex1, styles.mnw0, styles.userSelectNone]}
                    hoverStyle={styles.hoveredComponentBG}
                    pressStyle={{backgroundColor: theme.border}}
                    onPress={onPress}
                >
                    <Avatar
                        source={offer?.[1].avatar ?? policy.avatarURL}
                        avatarID={offer?.[0] ?? policy.id}
                        name={name}
                        type={CONST.ICON_TYPE_WORKSPACE}
                    />
                    <View style={[{flex: 2}, styles.mnw0]}>
                        <Text numberOfLines={1} style={styles.textStrong}>
                            {name}
                        </Text>
                        {shouldUseNarrowLayout && (
                            <Text numberOfLines={1} style={styles.textLabelSupporting}>
                                {formatPhoneNumber(ownerName)}
                            </Text>
                        )}
                    </View>
                    {!shouldUseNarrowLayout && (
                        <>
                            <View style={[styles.flex1, styles.mnw0]}>
                                <Text numberOfLines={1}>{formatPhoneNumber(ownerName)}</Text>
                            </View>
                            <View style={{width: COLUMN_WIDTH}}>
                                <Text style={styles.textSupporting}>{typeName}</Text>
                            </View>
                        </>
                    )}
                    <View
                        style={[
                            styles.flexRow,
                            styles.alignItemsCenter,
                            styles.justifyContentEnd,
                            styles.gap3,
                            !shouldUseNarrowLayout && {width: COLUMN_WIDTH},
                        ]}
                    >
                        {hasError && <View style={[styles.dotIndicator, styles.dotIndicatorDanger]} />}
                        {isJoinRequestPending && <Badge text={translate('workspace.common.requested')} />}
                        {isDefault && <Badge text={translate('common.default')} />}
                    </View>
                </BasePressable>
                <View style={styles.pl5}>
                    <ThreeDotsMenu menuItems={menuItems} disabled={isDisabled} />
                </View>
            </View>
        </OfflineWithFeedback>
    );
}
