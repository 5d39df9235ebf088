/*
 * Draws a list of benefits, each a picture beside a line of text. The roles are set by hand so
 * that assistive technology announces a list with its items.
 */
import type {IllustrationName} from '@src/assets/illustrations';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {Picture} from './Picture';

/** What the user gains by a step. */
export function Benefits({benefits}: {benefits: ReadonlyArray<readonly [picture: IllustrationName, text: string]>}) {
    const styles = useThemeStyles();
    // The picture name is the key, so one list must not use the same picture twice.
    return (
        <View role="list" style={styles.gap3}>
            {benefits.map(([picture, text]) => (
                <View key={picture} role="listitem" style={[styles.flexRow, styles.alignItemsCenter, styles.gap3]}>
                    <Picture name={picture} />
                    <Text style={styles.flex1}>{text}</Text>
                </View>
            ))}
        </View>
    );
}
