import {Fragment} from 'react';
import type {ReactNode} from 'react';
import {Text} from './Text';
import type {TextProps} from './Text';
import {TextLink} from './TextLink';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {flattenStyle} from '@src/styles';

export interface MarkedTextProps extends Omit<TextProps, 'children'> {
    /** A text of the client with links and stressed words. Other markup counts as plain text. */
    html: string;
}

/** Draws a text of the translation table whose words may be stressed or lead to a page of the web. */
export function MarkedText({html, style, ...props}: MarkedTextProps) {
    const styles = useThemeStyles();
    const {fontSize, lineHeight} = flattenStyle(style);
    const size = {fontSize, lineHeight};
    const draw = (node: ChildNode, index: number): ReactNode => {
        if (!(node instanceof HTMLElement)) {
            return node.textContent;
        }
        const content = [...node.childNodes].map(draw);
        const address = node.getAttribute('href');
        if (address) {
            return (
                <TextLink key={index} href={address} style={[size, styles.textUnderline]}>
                    {content}
                </TextLink>
            );
        }
        if (node.matches('strong, a')) {
            return (
                <Text key={index} style={[style, styles.textStrong]}>
                    {content}
                </Text>
            );
        }
        return <Fragment key={index}>{content}</Fragment>;
    };
    // The page never runs what is in a parsed document
    const {body} = new DOMParser().parseFromString(html, 'text/html');
    return (
        <Text {...props} style={style}>
            {[...body.childNodes].map(draw)}
        </Text>
    );
}
