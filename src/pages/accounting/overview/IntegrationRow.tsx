/*
 * Draws a service as one labelled row, with a letter tile, the name over the status, and whatever
 * the caller puts at the end.
 */
import type {ReactNode} from 'react';
import {LetterTile} from '@src/components/media/LetterTile';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';

/** An accounting service, with how it stands if it is connected, and what can be done with it at the end. */
export function IntegrationRow({connection, status, children}: {connection: string; status?: string; children?: ReactNode}) {
    const styles = useThemeStyles();
    // Widened so that any string can be looked up: a key of policy.connections may be a service
    // without a friendly name, and the lookup then gives undefined.
    const names: Readonly<Partial<Record<string, string>>> = CONST.POLICY.CONNECTIONS.NAME_USER_FRIENDLY;
    const name = names[connection] ?? names.other ?? '';
    // The element with the status role is there even without a status, so that screen readers can
    // announce a text that appears in it later.
    return (
        <View role="group" accessibilityLabel={name} style={[styles.flexRow, styles.alignItemsCenter, styles.gap3, styles.ph5, styles.pv3]}>
            <LetterTile name={name} />
            <View style={styles.flex1}>
                <Text style={!!status && styles.textStrong}>{name}</Text>
                <View role="status" style={{display: 'contents'}}>
                    {!!status && <Text style={styles.textLabelSupporting}>{status}</Text>}
                </View>
            </View>
            {children}
        </View>
    );
}
