import type {StyleProp} from '@src/styles';
import {Text} from './Text';

interface TextBlockProps {
    text: string;
    color?: string;
    textStyles?: StyleProp;
}

/** A text in pieces, one a word, so that a row that wraps breaks between them. */
export function TextBlock({text, color, textStyles}: TextBlockProps) {
    const words = text.match(/\S+\s*/g) ?? [];
    return words.map((word, index) => (
        <Text key={`${index} ${word}`} color={color} style={[{whiteSpace: 'pre-wrap'}, textStyles]}>
            {word}
        </Text>
    ));
}
