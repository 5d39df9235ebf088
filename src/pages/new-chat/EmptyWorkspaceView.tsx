/*
 * Fills the screen with a message that there is no workspace, and puts a button below it that
 * leads to the list of workspaces. It takes no props and keeps no state, so the caller decides
 * when it applies.
 */
import {BlockingMessageView} from '@src/components/feedback/BlockingMessageView';
import {Button} from '@src/components/controls/Button';
import {FixedFooter} from '@src/components/screen/FixedFooter';
import {View} from '@src/components/controls/View';
import ROUTES, {getUrlWithBackToParam} from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useMemoizedLazyIllustrations} from '@src/hooks/theme/useMemoizedLazyIllustrations';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import Navigation from '@src/libs/Navigation/Navigation';
import {variables} from '@src/styles';

/** Rooms belong to workspaces: says so to somebody who has none. */
export function EmptyWorkspaceView() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const illustrations = useMemoizedLazyIllustrations(['Telescope']);
    // The wrapper around the message takes the free height, which centres the message and leaves
    // the footer at the bottom. The way back is read when the button is pressed, not when it is
    // drawn, so the workspace list gets the route that is open at that moment.
    return (
        <>
            <View style={[styles.flex1, styles.alignItemsCenter, styles.justifyContentCenter]}>
                <BlockingMessageView
                    icon={illustrations.Telescope}
                    iconWidth={variables.emptyListIconWidth}
                    iconHeight={variables.emptyListIconHeight}
                    title={translate('workspace.emptyWorkspace.notFound')}
                    subtitle={translate('workspace.emptyWorkspace.description')}
                />
            </View>
            <FixedFooter addBottomSafeAreaPadding>
                <Button
                    success
                    large
                    text={translate('footer.learnMore')}
                    onPress={() => Navigation.navigate(getUrlWithBackToParam(ROUTES.WORKSPACES_LIST, Navigation.getActiveRoute()))}
                />
            </FixedFooter>
        </>
    );
}
