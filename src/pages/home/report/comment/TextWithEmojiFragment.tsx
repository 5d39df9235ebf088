import {EmojiWithTooltip} from '@src/components/reports/EmojiWithTooltip';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {splitTextWithEmojis} from '@src/libs/text/EmojiUtils';
import type {StyleProp} from '@src/styles';

interface TextWithEmojiFragmentProps {
    message?: string;
    style?: StyleProp;
    /** Emoji stay as large as the words around them. */
    alignCustomEmoji?: boolean;
}

/** Words of a text, with the emoji among them a little larger. */
export function TextWithEmojiFragment({message = '', style, alignCustomEmoji = false}: TextWithEmojiFragmentProps) {
    const styles = useThemeStyles();
    const segments = splitTextWithEmojis(message);
    if (segments.length === 0) {
        return message;
    }
    const emojiStyle = alignCustomEmoji ? style : [styles.emojisWithTextFontSize, styles.verticalAlignTopText];
    return segments.map(({text, isEmoji}, index) =>
        isEmoji ? <EmojiWithTooltip key={index} emojiCode={text} style={emojiStyle} /> : text,
    );
}
