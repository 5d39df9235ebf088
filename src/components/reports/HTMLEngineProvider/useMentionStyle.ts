import {useStyleUtils, useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {StyleProp} from '@src/styles';

/** A mention stands out from the text around it; one of the user more than others. */
export function useMentionStyle(isOurMention: boolean): StyleProp {
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    return [
        styles.bidiIsolate,
        StyleUtils.getMentionStyle(isOurMention),
        {color: StyleUtils.getMentionTextColor(isOurMention), boxDecorationBreak: 'clone', WebkitBoxDecorationBreak: 'clone'},
    ];
}
