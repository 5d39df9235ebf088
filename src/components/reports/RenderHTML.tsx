import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {StyleProp} from '@src/styles';
import {drawNodes, LinkPressContext, parseHTML} from './HTMLEngineProvider';
import type {LinkPressHandler} from './HTMLEngineProvider';
import {Text} from '@src/components/controls/Text';

interface RenderHTMLProps {
    /** Comment HTML. */
    html: string;
    /** Replaces opening the links in it. */
    onLinkPress?: LinkPressHandler;
    style?: StyleProp;
}

/** Draws comment HTML: messages, and the client's own texts that have links or mentions in them. */
export function RenderHTML({html, onLinkPress, style}: RenderHTMLProps) {
    const styles = useThemeStyles();
    const content = <Text style={[styles.renderHTML, style]}>{drawNodes(parseHTML(html))}</Text>;
    return onLinkPress ? <LinkPressContext value={onLinkPress}>{content}</LinkPressContext> : content;
}
