import {use} from 'react';
import {View} from '@src/components/controls/View';
import {variables} from '@src/styles';
import {CurrentRowContext} from './CurrentRowContext';
import {OptionRowLHN} from './OptionRowLHN';
import type {OptionRowLHNProps} from './OptionRowLHN';
import {useOptionItem} from './useOptionItem';

/** Knows by itself whether its chat is the open one: opening another chat changes that for two rows, and wakes them all. */
function MarkedRow(props: Omit<OptionRowLHNProps, 'isOptionFocused'>) {
    return <OptionRowLHN {...props} isOptionFocused={use(CurrentRowContext) === props.reportID} />;
}

/** Reads what the row of a chat shows. The row itself is drawn again only when that differs. */
export function OptionRowLHNData(props: Pick<OptionRowLHNProps, 'reportID' | 'isCompact' | 'onSelectRow'>) {
    const {optionItem, hasDraftComment} = useOptionItem(props.reportID);
    if (!optionItem) {
        // A row without a height would count as scrolled away, and never come back
        return <View style={{height: props.isCompact ? variables.optionRowHeightCompact : variables.optionRowHeight}} />;
    }
    return <MarkedRow {...props} optionItem={optionItem} hasDraftComment={hasDraftComment} />;
}
