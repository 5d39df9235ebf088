/*
 * Makes the styles that tell the user about a state: changes pending offline, loading, a missing
 * page, a blocked view, a passing notice or a banner. Entries with `inset: 0` are `absolute`, so
 * they fill their nearest positioned ancestor and not necessarily the window. Notices turn the
 * theme around: `heading` becomes the fill and `textReversed` the text.
 */
import {defineStyles} from '../defineStyles';
import {FontUtils} from '../FontUtils';
import type {ThemeColors} from '../themes';
import {variables} from '../variables';

/**
 * `growlNotificationDesktopContainer` goes over `growlNotificationContainer` and must undo its
 * `left: 0`: with left, right and a width all set, CSS drops `right` in left-to-right text, and
 * the 360px box would stick to the left edge. `forcedBlockingViewContainer` has a z-index while
 * `fullScreenLoading` has none, so for the latter the document order decides among positioned
 * siblings that have none either.
 */
export const createFeedbackStyles = (theme: ThemeColors) =>
    defineStyles({
        offlineFeedbackPending: {opacity: variables.offlinePendingOpacity},
        offlineFeedbackDeleted: {textDecoration: 'line-through'},
        offlineFeedbackDefault: {opacity: 1},
        offlineIndicatorStyle: {height: 25, fontSize: variables.fontSizeSmall, color: theme.textSupporting},
        fullScreenLoading: {position: 'absolute', inset: 0, backgroundColor: theme.appBG, alignItems: 'center', justifyContent: 'center'},
        loadingMessage: {marginTop: 12, color: theme.textSupporting},
        notFoundTextHeader: {
            ...FontUtils.fontFamily.platform.TLV_NEW_KANSAS_MEDIUM,
            fontSize: variables.fontSizeHeadline,
            lineHeight: variables.lineHeightHeadline,
            marginTop: 12,
            marginBottom: 4,
            textAlign: 'center',
        },
        blockingViewContainer: {flex: 1, alignItems: 'center', justifyContent: 'center', padding: 20, textWrap: 'balance'},
        forcedBlockingViewContainer: {position: 'absolute', inset: 0, zIndex: variables.zIndexOverlay, backgroundColor: theme.appBG},
        growlNotificationContainer: {position: 'absolute', left: 0, right: 0, zIndex: variables.growlZIndex},
        // Above the composer and the main button of a pane, which a notice must not cover: it may ask to press that again
        growlNotificationDesktopContainer: {right: 20, bottom: 84, left: 'auto', width: 360},
        growlNotificationBox: {
            minHeight: 48,
            flexDirection: 'row',
            alignItems: 'center',
            gap: 8,
            padding: '8px 16px',
            borderRadius: variables.componentBorderRadiusLarge,
            backgroundColor: theme.heading,
            boxShadow: theme.elevation.floating,
            '--edge': '1px',
        },
        growlNotificationText: {flex: 1, color: theme.textReversed},
        deeplinkWrapperContainer: {position: 'absolute', inset: 0, padding: 20, backgroundColor: theme.appBG},
        deeplinkWrapperMessage: {maxWidth: 320, margin: 'auto', textAlign: 'center'},
        deeplinkWrapperFooter: {paddingVertical: 20, alignItems: 'center'},
        bannerContainer: {
            minHeight: 40,
            flexDirection: 'row',
            alignItems: 'center',
            padding: '8px 12px',
            borderRadius: variables.componentBorderRadius,
            backgroundColor: theme.highlightBG,
        },
    });
