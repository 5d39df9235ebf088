/*
 * Draws an emoji inline and looks it up by its code to name it in a tooltip. The name is put
 * between colons in the reader's preferred language.
 */
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {findEmojiByCode, getEmojiNameForLocale} from '@src/libs/text/EmojiUtils';
import {FontUtils, toCSS} from '@src/styles';
import type {StyleProp} from '@src/styles';
import {Text} from '@src/components/controls/Text';
import {Tooltip} from '@src/components/layers/Tooltip';
import {View} from '@src/components/controls/View';

const emojiFont = FontUtils.fontFamily.single.CUSTOM_EMOJI_FONT;

/** An emoji that shows itself larger, and its name, while the mouse rests on it. */
export function EmojiWithTooltip({emojiCode, style}: {emojiCode: string; style?: StyleProp}) {
    const styles = useThemeStyles();
    const {preferredLocale} = useLocalize();
    // Undefined for a code that isn't known. The text is then still drawn, but shouldRender turns
    // the tooltip off, so the empty name used as a fallback below never appears in it.
    const emoji = findEmojiByCode(emojiCode);
    const renderTooltip = () => (
        <View style={[styles.alignItemsCenter, styles.emojiTooltipWrapper]}>
            <Text style={[emojiFont, styles.onlyEmojisText]}>{emojiCode}</Text>
            <Text style={[styles.textMicro, styles.textReversed]}>{`:${getEmojiNameForLocale(emoji?.name ?? '', preferredLocale)}:`}</Text>
        </View>
    );
    return (
        <Tooltip renderTooltipContent={renderTooltip} shouldRender={!!emoji}>
            <span style={toCSS([emojiFont, styles.emojiDefaultStyles, {display: 'inline-block', cursor: 'default'}, style])}>
                {emojiCode}
            </span>
        </Tooltip>
    );
}
