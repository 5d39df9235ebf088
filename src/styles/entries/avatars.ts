/*
 * Makes the styles of avatars, the marks on them and their picker from a theme. Avatar sizes come
 * from `variables`, so only the selection ring and the edit icons change with the theme. The
 * result is a plain table, built anew at every call.
 */
import {defineStyles} from '../defineStyles';
import type {ThemeColors} from '../themes';
import {variables} from '../variables';

const square = (size: number) => ({width: size, height: size});

/**
 * In `avatarSelected` the first shadow lies on top of the second: 2px of the background colour
 * cover the inner half of the 4px ring, which leaves a gap and then 2px of the success colour.
 */
export const createAvatarStyles = (theme: ThemeColors) =>
    defineStyles({
        emptyAvatar: square(variables.avatarSizeNormal),
        emptyAvatarSmaller: square(variables.avatarSizeSmaller),
        emptyAvatarSmall: square(variables.avatarSizeSmall),
        emptyAvatarMedium: square(variables.avatarSizeMedium),
        emptyAvatarLarge: square(variables.avatarSizeLarge),
        emptyAvatarXLarge: square(variables.avatarSizeXLarge),
        emptyAvatarMargin: {marginRight: 12},
        emptyAvatarMarginChat: {marginRight: 12},
        emptyAvatarMarginSmall: {marginRight: 8},
        emptyAvatarMarginSmaller: {marginRight: 4},
        secondAvatarSubscript: {position: 'absolute', right: -4, bottom: -4},
        avatarSelected: {borderRadius: '50%', boxShadow: `0 0 0 2px ${theme.appBG}, 0 0 0 4px ${theme.iconSuccessFill}`},
        avatarSelectorWrapper: {padding: 4},
        avatarSelectorContainer: {borderRadius: '50%'},
        avatarSelectorListContainer: {flexDirection: 'row', flexWrap: 'wrap', gap: 8},
        smallEditIcon: {
            ...square(28),
            borderRadius: 14,
            alignItems: 'center',
            justifyContent: 'center',
            backgroundColor: theme.buttonDefaultBG,
        },
        smallAvatarEditIcon: {
            ...square(24),
            borderRadius: 12,
            alignItems: 'center',
            justifyContent: 'center',
            backgroundColor: theme.buttonDefaultBG,
        },
    });
