/*
 * Renders a list of answers as buttons, stacked by default or in a wrapping row. The items bring
 * their own handlers, and the component decides only whether a delegate may reach them. An empty
 * list still renders the container with its margins.
 */
import {use} from 'react';
import {Button} from '@src/components/controls/Button';
import {View} from '@src/components/controls/View';
import {DelegateNoAccessContext} from '@src/components/people/DelegateNoAccessModalProvider';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {TranslationPath} from '@src/languages/types';

export interface ActionableItem {
    /** Also tells the items apart. */
    text: TranslationPath;
    /**
     * Not called for an owner-only item while a delegate is acting: the press opens the no-access
     * modal instead.
     */
    onPress: () => void;
    /**
     * Becomes the button's success style and has no effect on what a press does.
     */
    isPrimary?: boolean;
    /** No delegate may answer so. */
    isForOwnerOnly?: boolean;
}

interface ActionableItemButtonsProps {
    items: readonly ActionableItem[];
    layout?: 'horizontal' | 'vertical';
}

/** The answers to what an entry asks. */
export function ActionableItemButtons({items, layout = 'vertical'}: ActionableItemButtonsProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Both values come from the context, so the items needn't know who is acting.
    const {isActingAsDelegate, showDelegateNoAccessModal} = use(DelegateNoAccessContext);
    return (
        <View style={[styles.gap2, styles.mt2, layout === 'horizontal' ? [styles.flexRow, styles.flexWrap] : styles.alignItemsStart]}>
            {items.map(({text, onPress, isPrimary, isForOwnerOnly}) => (
                <Button
                    key={text}
                    medium
                    success={isPrimary}
                    text={translate(text)}
                    onPress={isForOwnerOnly && isActingAsDelegate ? showDelegateNoAccessModal : onPress}
                />
            ))}
        </View>
    );
}
