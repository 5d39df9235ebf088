import {RenderHTML} from '@src/components/reports/RenderHTML';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {Parser} from '@src/libs/text/Parser';
import type {StyleProp} from '@src/styles';

/** A quiet paragraph in markdown. It may hold names from an accounting service, so HTML in it stays text. */
export function Explanation({text, isSmall = false, style}: {text: string; isSmall?: boolean; style?: StyleProp}) {
    const styles = useThemeStyles();
    return <RenderHTML html={Parser.replace(text)} style={[isSmall ? styles.textLabelSupporting : styles.textSupporting, style]} />;
}
