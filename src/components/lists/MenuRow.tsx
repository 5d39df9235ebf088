import type {ReactNode} from 'react';
import {Badge} from '@src/components/controls/Badge';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {FormHelpMessage} from '@src/components/forms/FormHelpMessage';
import type {PopoverMenuItem} from '@src/components/layers/PopoverMenu';
import {LetterTile} from '@src/components/media/LetterTile';
import {ThreeDotsMenu} from '@src/components/screen/HeaderWithBackButton/ThreeDotsMenu';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {variables} from '@src/styles';

interface MenuRowProps {
    /** Of the bank or the outside service, for its letter. */
    name: string;
    /** Stands in place of the letter. */
    picture?: ReactNode;
    title: string;
    description: string;
    /** What is wrong with it. */
    error?: string;
    badge?: string;
    menuItems?: readonly PopoverMenuItem[];

    /** Stands at the row's end. */
    children?: ReactNode;
}

/** An account at a bank or an outside service, with what can be done to it. */
export function MenuRow({name, picture, title, description, error, badge, menuItems, children}: MenuRowProps) {
    const styles = useThemeStyles();
    return (
        <View
            role="group"
            accessibilityLabel={title}
            style={[styles.flexRow, styles.alignItemsCenter, styles.gap3, styles.ph5, styles.pv2, {minHeight: variables.optionRowHeight}]}
        >
            {picture ?? <LetterTile name={name} />}
            <View style={[styles.flex1, styles.mnw0]}>
                <View style={[styles.flexRow, styles.alignItemsCenter]}>
                    <Text numberOfLines={1} style={styles.flexShrink1}>
                        {title}
                    </Text>
                    {!!badge && <Badge text={badge} />}
                </View>
                <Text style={styles.textLabelSupporting}>{description}</Text>
                {!!error && <FormHelpMessage message={error} />}
            </View>
            {children}
            {menuItems && <ThreeDotsMenu menuItems={menuItems} />}
        </View>
    );
}
