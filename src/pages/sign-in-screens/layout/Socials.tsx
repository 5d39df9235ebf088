/*
 * Draws a wrapping row of round buttons from a fixed list of names and addresses. A button finds
 * its picture by its name, is announced as a link and opens its address through openExternalLink.
 * Its background changes colour while it is hovered or pressed.
 */
import {Icon} from '@src/components/controls/Icon';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {openExternalLink} from '@src/libs/actions/platform/Link';
import {variables} from '@src/styles';
import {pictures} from './pictures';

const {PODCAST, TWITTER, INSTAGRAM, FACEBOOK, LINKEDIN} = CONST.SOCIALS;

/**
 * The name in a pair does three jobs: React key, accessibility label and key into pictures. It has
 * to be unique and spelled exactly as it is there, as with LinkedIn. The const assertion keeps the
 * names as literal types, so the type checker can match them against the keys of pictures. The
 * order here is the order on screen.
 */
const SOCIALS = [
    ['Podcast', PODCAST],
    ['Twitter', TWITTER],
    ['Instagram', INSTAGRAM],
    ['Facebook', FACEBOOK],
    ['LinkedIn', LINKEDIN],
] as const;

/** Where else the product can be followed. */
export function Socials() {
    const theme = useTheme();
    const styles = useThemeStyles();
    return (
        <View style={[styles.flexRow, styles.flexWrap, styles.gap2]}>
            {SOCIALS.map(([name, address]) => (
                <PressableWithoutFeedback
                    key={name}
                    role={CONST.ROLE.LINK}
                    accessibilityLabel={name}
                    style={({hovered, pressed}) => [
                        styles.alignItemsCenter,
                        styles.justifyContentCenter,
                        {
                            width: variables.componentSizeSmall,
                            height: variables.componentSizeSmall,
                            borderRadius: variables.componentBorderRadiusRounded,
                            backgroundColor: hovered || pressed ? theme.link : theme.icon,
                        },
                    ]}
                    onPress={() => openExternalLink(address)}
                >
                    <Icon src={pictures[name]} width={variables.iconSizeSmall} height={variables.iconSizeSmall} fill={theme.textLight} />
                </PressableWithoutFeedback>
            ))}
        </View>
    );
}
