/*
 * Shows avatars in a wrapping row: by name and ID, by icon source, and with little or nothing
 * given. Comparing them shows how size, type and source change the picture.
 */
import {icons} from '@src/assets/icons';
import {Avatar} from '@src/components/media/Avatar';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {GallerySection} from '../types';

/**
 * The last two get neither name nor source, so they show what Avatar falls back to for a workspace
 * and for the default type. Items are aligned at their lower edge because the sizes differ.
 */
function Avatars() {
    // Needed for the one icon avatar that is given a fill from the theme.
    const theme = useTheme();
    const styles = useThemeStyles();
    return (
        <View style={[styles.flexRow, styles.flexWrap, styles.alignItemsEnd, styles.gap2]}>
            <Avatar name="Ines" avatarID={0} size={CONST.AVATAR_SIZE.LARGE_NORMAL} />
            <Avatar name="Harbour Studio" avatarID={7} type={CONST.ICON_TYPE_WORKSPACE} size={CONST.AVATAR_SIZE.MEDIUM} />
            <Avatar name="Lumen" avatarID={11} type={CONST.ICON_TYPE_WORKSPACE} />
            <Avatar name="Tomas" avatarID={1} />
            <Avatar name="Priya" avatarID={8} size={CONST.AVATAR_SIZE.SMALL} />
            <Avatar name="Zoe" avatarID={2} size={CONST.AVATAR_SIZE.SUBSCRIPT} />
            <Avatar source={icons['valetor-avatar']} />
            <Avatar source={icons.room} />
            <Avatar source={icons['workspace-building-circle']} fill={theme.success} />
            <Avatar type={CONST.ICON_TYPE_WORKSPACE} />
            <Avatar />
        </View>
    );
}

export const section: GallerySection = {title: 'Avatars', place: 60, Content: Avatars};
