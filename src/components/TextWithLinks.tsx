import {Text} from './Text';
import type {TextProps} from './Text';
import {TextLink} from './TextLink';

interface TextWithLinksProps extends Omit<TextProps, 'children'> {
    /** A text of the client in which words may link to a page of the web. Other markup counts as plain text. */
    html: string;
}

/** Draws a text with its links. */
export function TextWithLinks({html, ...props}: TextWithLinksProps) {
    // The page never runs what is in a parsed document
    const {body} = new DOMParser().parseFromString(html, 'text/html');
    return (
        <Text {...props}>
            {[...body.childNodes].map((node, index) => {
                const address = node instanceof HTMLAnchorElement ? node.getAttribute('href') : null;
                const text = node.textContent ?? '';
                return address ? (
                    <TextLink key={index} href={address}>
                        {text}
                    </TextLink>
                ) : (
                    text
                );
            })}
        </Text>
    );
}
