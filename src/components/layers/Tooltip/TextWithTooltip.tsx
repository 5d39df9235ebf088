import {useState} from 'react';
import type {StyleProp} from '@src/styles';
import {Text} from '@src/components/controls/Text';
import {Tooltip} from './Tooltip';

export interface TextWithTooltipProps {
    text: string;
    shouldShowTooltip: boolean;
    style?: StyleProp;
    numberOfLines?: number;
    /** Class by which session recordings hide the text. */
    forwardedFSClass?: string;
    testID?: string;
}

/** A text that shows itself in full in a tooltip where its box is too small for it. */
export function TextWithTooltip({text, shouldShowTooltip, style, numberOfLines = 1, forwardedFSClass, testID}: TextWithTooltipProps) {
    const [isCut, setIsCut] = useState(false);
    return (
        <Tooltip text={text} shouldRender={isCut}>
            <Text
                // Another text is measured anew, also in a box that keeps its size
                key={text}
                testID={testID}
                style={style}
                numberOfLines={numberOfLines}
                fsClass={forwardedFSClass}
                onLayout={({nativeEvent: {target}}) => {
                    if (shouldShowTooltip) {
                        setIsCut(target.scrollWidth > target.offsetWidth || target.scrollHeight > 1.5 * target.offsetHeight);
                    }
                }}
            >
                {text}
            </Text>
        </Tooltip>
    );
}
