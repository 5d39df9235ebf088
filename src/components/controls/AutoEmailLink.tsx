/*
 * Splits a text at its e-mail addresses and renders each address as a `mailto:` link between the
 * plain pieces.
 */
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {StyleProp} from '@src/styles';
import {Text} from './Text';
import {TextLink} from './TextLink';

const EMAIL = /([\w.+'#%-]+@[a-z\d-]+(?:\.[a-z\d-]+)+)/gi;

/** A plain text in which e-mail addresses can be pressed. */
export function AutoEmailLink({text, style}: {text: string; style?: StyleProp}) {
    const styles = useThemeStyles();
    const parts = text.split(EMAIL);
    return (
        <Text style={style}>
            {parts.map((part, index) =>
                index % 2 === 0 ? (
                    part
                ) : (
                    <TextLink key={`email-${(index - 1) / 2}`} href={`mailto:${part}`} style={[style, styles.emailLink]}>
                        {part}
                    </TextLink>
                ),
            )}
        </Text>
    );
}
