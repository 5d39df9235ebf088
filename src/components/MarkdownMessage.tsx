import {Parser} from '@src/libs/Parser';
import type {StyleProp} from '@src/styles';
import {TextWithLinks} from './TextWithLinks';

/** A message of the client's own in markdown, links included. */
export function MarkdownMessage({text, style}: {text: string; style?: StyleProp}) {
    return <TextWithLinks html={Parser.replace(text, {shouldEscapeText: false})} style={style} />;
}
