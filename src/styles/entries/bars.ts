/*
 * Makes the styles of the app's bars from a theme: header, sidebar, tab bar, floating buttons and
 * side panel. The result mixes two kinds of members: fixed styles, checked by `defineStyles`, and
 * functions for what depends on the window width, on visibility or on a colour given by the
 * caller. Most functions return just the part that varies, to be laid over the fixed style of the
 * same element. `topLevelNavigationTabBar` is the exception and returns the whole placement.
 */
import {defineStyles} from '../defineStyles';
import {keptInHighContrast} from '../keptInHighContrast';
import type {Style} from '../flattenStyle';
import type {ThemeColors} from '../themes';
import {variables} from '../variables';

/**
 * One object serves three entries below, so changing it in place would change them all.
 */
const smallAvatar = {width: variables.avatarSizeSmall, height: variables.avatarSizeSmall};

/**
 * `sidePanelContent` gives its left border a style and a colour but no width, which
 * `sidePanelContentBorderWidth` adds. `floatingActionButtonSmall` holds size and radius alone and
 * has to win over `floatingActionButton`, which brings the colour and the centring.
 */
export const createBarStyles = (theme: ThemeColors) => ({
    ...defineStyles({
        headerGap: {height: variables.headerGap, flexShrink: 0},
        headerBar: {
            height: variables.contentHeaderHeight,
            flexShrink: 0,
            flexDirection: 'row',
            alignItems: 'center',
            gap: 12,
            paddingHorizontal: variables.pageGutter,
        },
        sectionDividerLine: {height: 1, backgroundColor: theme.border},
        threadDividerLine: {flex: 1, height: 1, backgroundColor: theme.border},
        sidebar: {backgroundColor: theme.sidebar},
        sidebarAvatar: smallAvatar,
        selectedAvatarBorder: {
            position: 'absolute',
            inset: -4,
            borderRadius: '50%',
            borderWidth: 2,
            borderStyle: 'solid',
            borderColor: theme.iconSuccessFill,
        },
        sidebarStatusAvatarContainer: smallAvatar,
        sidebarStatusAvatarWithEmojiContainer: smallAvatar,
        sidebarStatusAvatar: {position: 'absolute', right: -8, bottom: -6, width: 16, height: 16},
        emojiStatusLHN: {fontSize: variables.fontSizeSmall, lineHeight: variables.lineHeightSmall},

        navigationTabBarItem: {
            width: 68,
            height: variables.navigationTabBarItemHeight,
            alignItems: 'center',
            justifyContent: 'center',
            borderRadius: variables.componentBorderRadius,
        },
        navigationTabBarItemHovered: {backgroundColor: theme.sidebarHover},
        navigationTabBarLabel: {fontSize: variables.fontSizeExtraSmall, lineHeight: variables.lineHeightExtraSmall, marginTop: 4},
        navigationTabBarStatusIndicator: {
            ...keptInHighContrast,
            position: 'absolute',
            top: -5,
            right: -6,
            width: 12,
            height: 12,
            borderRadius: 6,
            borderWidth: 2,
            borderStyle: 'solid',
            borderColor: theme.sidebar,
        },
        navigationTabBarFABItem: {width: '100%', alignItems: 'center', marginBottom: 8},
        floatingActionButton: {
            ...keptInHighContrast,
            width: variables.floatingActionButtonSize,
            height: variables.floatingActionButtonSize,
            alignItems: 'center',
            justifyContent: 'center',
            borderRadius: variables.componentBorderRadiusLarge,
            backgroundColor: theme.success,
        },
        floatingActionButtonSmall: {
            width: variables.floatingActionButtonSmallSize,
            height: variables.floatingActionButtonSmallSize,
            borderRadius: variables.componentBorderRadius,
        },
        floatingCameraButton: {position: 'absolute', right: 20, bottom: 20, boxShadow: theme.elevation.raised},

        sidePanelContainer: {position: 'absolute', inset: 0, zIndex: variables.zIndexSidePanel},
        sidePanelContent: {
            position: 'absolute',
            top: 0,
            bottom: 0,
            right: 0,
            backgroundColor: theme.appBG,
            boxShadow: theme.elevation.pane,
            borderLeftStyle: 'solid',
            borderLeftColor: theme.border,
        },
        sidePanelOverlay: {position: 'absolute', inset: 0, backgroundColor: theme.overlay},
    }),
    // `navigationTabBarStatusIndicator` has a size and a border but no fill; this supplies it.
    statusIndicatorColor: (backgroundColor: string): Style => ({backgroundColor}),
    sidePanelContentWidth: (shouldUseNarrowLayout: boolean): Style => ({width: shouldUseNarrowLayout ? '100%' : variables.sidePanelWidth}),
    // With 0 the border is gone although its style stays solid, and only the shadow of
    // `sidePanelContent` marks the edge.
    sidePanelContentBorderWidth: (isExtraLargeScreenWidth: boolean): Style => ({borderLeftWidth: isExtraLargeScreenWidth ? 1 : 0}),
    // Opacity 0 hides the veil but leaves it in place, still filling its parent through
    // `sidePanelOverlay`.
    sidePanelOverlayOpacity: (isRightPaneVisible: boolean): Style => ({opacity: isRightPaneVisible ? 0 : variables.overlayOpacity}),
    /** The tab bar stands at the left of a wide window and at the foot of a narrow one. */
    topLevelNavigationTabBar: (isVisible: boolean, shouldUseNarrowLayout: boolean, bottomSafeAreaPadding = 0): Style => {
        // Visibility is settled first: a hidden bar gets none of the placement below.
        if (!isVisible) {
            return {display: 'none'};
        }
        // The bottom inset counts in both `height` and `paddingBottom`: with 34 the bar is 34
        // taller and, under border-box sizing, its items keep the same room above the inset. The
        // wide bar, full height at the left edge, does not use the inset.
        return shouldUseNarrowLayout
            ? {
                  position: 'absolute',
                  left: 0,
                  right: 0,
                  bottom: 0,
                  height: variables.navigationTabBarHeightNarrow + bottomSafeAreaPadding,
                  paddingBottom: bottomSafeAreaPadding,
                  borderTopWidth: 1,
                  borderTopStyle: 'solid',
                  borderTopColor: theme.border,
              }
            : {position: 'absolute', left: 0, top: 0, height: '100%', width: variables.navigationTabBarSize};
    },
});
