import {EmojiWithTooltip} from '@src/components/reports/EmojiWithTooltip';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {getNodeText} from '../parse';
import type {TagProps} from '../types';

/** An emoji: large when the message has nothing else, a little larger than the words around it otherwise. */
export function EmojiRenderer({node}: TagProps) {
    const styles = useThemeStyles();
    const isLarge = 'islarge' in node.attribs;
    const size = isLarge
        ? styles.onlyEmojisText
        : 'ismedium' in node.attribs && [styles.emojisWithTextFontSize, styles.verticalAlignTopText];
    return <EmojiWithTooltip emojiCode={getNodeText(node)} style={size} />;
}
