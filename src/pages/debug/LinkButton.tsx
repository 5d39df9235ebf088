/*
 * Draws a button that navigates to the debug page of a report or a transaction. The caller names
 * the kind, which picks the label and the route from one table, and passes the ID that completes
 * the route.
 */
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {View} from '@src/components/controls/View';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import ROUTES from '@src/constants/ROUTES';
import Navigation from '@src/libs/Navigation/Navigation';

/**
 * The keys of this table are the values that the "to" property accepts, so a further kind of link
 * starts with an entry here.
 */
const LINKS = {
    report: {text: 'debug.viewReport', route: ROUTES.DEBUG_REPORT},
    transaction: {text: 'debug.viewTransaction', route: ROUTES.DEBUG_TRANSACTION},
} as const;

/** Leads to the debug page of a related record, when there is one. */
export function LinkButton({to, id}: {to: keyof typeof LINKS; id: string | undefined}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    if (!id) {
        return null;
    }
    const {text, route} = LINKS[to];
    return (
        <View style={[styles.ph5, styles.pt2]}>
            <Button icon={icons.eye} text={translate(text)} onPress={() => Navigation.navigate(route.getRoute(id))} />
        </View>
    );
}
