import {Parser} from '@src/libs/text/Parser';
import type {StyleProp} from '@src/styles';
import {RenderHTML} from './RenderHTML';

/** A message of the client's own in markdown. */
export function MarkdownMessage({text, style}: {text: string; style?: StyleProp}) {
    return <RenderHTML html={Parser.replace(text, {shouldEscapeText: false})} style={style} />;
}
