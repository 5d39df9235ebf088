/*
 * Sets out the look of money in a chat: the card, the amount, bank and card icons and the pictures
 * for empty or pending cards. Just the slip and the leader take colours from the theme, so the
 * other entries come out alike for each theme.
 */
import {defineStyles} from '../defineStyles';
import {FontUtils} from '../FontUtils';
import type {ThemeColors} from '../themes';
import {variables} from '../variables';

/**
 * Flattening splits the slip's '16px 15px' into 16px above and below and 15px at the sides. The
 * leader's `flex: 1` turns into grow 1, shrink 1 and basis 0%, so it takes the room its neighbours
 * leave, down to 12 px. Its gradient paints one dot per tile of 5 by 2 px and repeats along the
 * line.
 */
export const createMoneyStyles = (theme: ThemeColors) =>
    defineStyles({
        /** Every card that stands for money in a chat. */
        slip: {
            width: variables.expensePreviewWidth,
            maxWidth: '100%',
            padding: '16px 15px',
            borderWidth: 1,
            borderStyle: 'solid',
            borderColor: theme.border,
            borderRadius: variables.componentBorderRadiusCard,
            backgroundColor: theme.cardBG,
        },
        /** The dotted line from a label to its amount. */
        leader: {
            flex: 1,
            minWidth: 12,
            height: 2,
            background: `radial-gradient(circle at 1px 1px, ${theme.borderStrong} .8px, transparent 1.1px) 0 0 / 5px 2px repeat-x`,
        },
        amountHero: {
            ...FontUtils.fontFamily.platform.TLV_NEW_KANSAS_MEDIUM,
            fontSize: variables.fontSizeHero,
            lineHeight: variables.lineHeightHero,
        },
        bankIconContainer: {
            width: variables.iconSizeExtraLarge,
            height: variables.iconSizeExtraLarge,
            borderRadius: variables.componentBorderRadius,
            overflow: 'hidden',
        },
        cardIcon: {borderRadius: 4, overflow: 'hidden'},
        cardMiniature: {borderRadius: 2, overflow: 'hidden'},
        plaidIcon: {position: 'absolute', left: 80, top: 36, width: 80, height: 80},
        plaidIconSmall: {position: 'absolute', left: 11, top: 4, width: 18, height: 18},
        plaidIconExtraSmall: {position: 'absolute', left: 6, top: 2, width: 12, height: 12},
        emptyStateCardIllustrationContainer: {height: 200, alignItems: 'center', justifyContent: 'center'},
        emptyStateCardIllustration: {width: 240, height: 160},
        pendingStateCardIllustration: {width: 240, height: 160},
    });
