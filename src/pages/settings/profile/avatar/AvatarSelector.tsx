/*
 * Draws a wrapping row of round buttons, one for each avatar on offer. Presets and letter avatars
 * are first brought into one list of an ID and a picture, so that a single loop can render them
 * alike. The component holds no selection: the parent passes the selected ID in and learns of a
 * press through onSelect.
 */
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {Avatar} from '@src/components/media/Avatar';
import {ColoredLetterAvatar} from '@src/components/media/ColoredLetterAvatar';
import CONST from '@src/constants/CONST';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {AvatarCatalogue} from '@src/libs/people/AvatarCatalogue';
import {keptInHighContrast} from '@src/styles/keptInHighContrast';
import type {AvatarSizeName} from '@src/styles/utils';
import {getLetterAvatars} from './drawLetterAvatar';

interface AvatarSelectorProps {
    /**
     * Compared with the IDs of both kinds; undefined, as for a photo, marks none of them.
     */
    selectedID: string | undefined;
    onSelect: (id: string) => void;
    label?: string;
    /** Gives the letter avatars their letter. */
    name: string;
    size?: AvatarSizeName;
}

/**
 * Shared by the letter pictures and the buttons, so that the ring follows the edge of the circle.
 */
const ROUND = {borderRadius: '50%'} as const;

/** The avatars to choose from: the presets, then the letter of a name in all colours. */
export function AvatarSelector({selectedID, onSelect, label, name, size = CONST.AVATAR_SIZE.MEDIUM}: AvatarSelectorProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Empty for a name without a letter. The presets remain then, but the visible label is left
    // out, while the group keeps it for screen readers.
    const letters = getLetterAvatars(name);
    // The order matters beyond looks, because the spoken number is the position in this list:
    // after 10 presets, the first letter would be number 11.
    const avatars = [
        ...AvatarCatalogue.presets.map(({id, local}) => ({id, picture: <Avatar source={local} size={size} />})),
        ...letters.map(({id, ...look}) => ({id, picture: <ColoredLetterAvatar {...look} size={size} style={ROUND} />})),
    ];
    // The first shadow lies on top of the second. It covers the inner 2px in the background
    // colour, which leaves a gap and then a coloured ring 2px wide. The ring for the selection
    // comes last in the style list, so it wins over the one for hovering.
    const ring = (color: string) => ({...keptInHighContrast, boxShadow: `0 0 0 2px ${theme.appBG}, 0 0 0 4px ${color}`});
    return (
        <View style={styles.gap3}>
            {!!label && letters.length > 0 && <Text style={styles.textSupporting}>{label}</Text>}
            <View role="group" accessibilityLabel={label} style={[styles.flexRow, styles.flexWrap, styles.gap3, styles.pb2]}>
                {avatars.map(({id, picture}, index) => (
                    <PressableWithoutFeedback
                        key={id}
                        testID={`AvatarSelector_${id}`}
                        role={CONST.ROLE.BUTTON}
                        aria-pressed={id === selectedID}
                        accessibilityLabel={`${translate('avatarPage.selectAvatar')} ${index + 1}`}
                        onPress={() => onSelect(id)}
                        style={({hovered}) => [ROUND, hovered && ring(theme.borderStrong), id === selectedID && ring(theme.success)]}
                    >
                        {picture}
                    </PressableWithoutFeedback>
                ))}
            </View>
        </View>
    );
}
