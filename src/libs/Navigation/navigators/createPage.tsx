import {use, useEffect, useRef, useState} from 'react';
import type {lazy, ReactNode} from 'react';
import {icons} from '@src/assets/icons';
import {BlockingMessageView} from '@src/components/feedback/BlockingMessageView';
import {useLocalize} from '@src/hooks/useLocalize';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {LeavingContext} from '@src/hooks/layout/LeavingContext';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import Log from '@src/libs/diagnostics/Log';
import {findBuild, isHeldOpen, reloadUnnoticed} from '@src/libs/platform/newBuild';
import {onDemand} from '@src/libs/platform/onDemand';
import type {PlainTranslationPath} from '@src/languages/types';
import {FaultBoundary} from '@src/components/feedback/FaultBoundary';
import {View} from '@src/components/controls/View';
import {BackButton} from '@src/components/screen/HeaderWithBackButton/BackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {getPageBefore} from '../helpers/goingOn';
import Navigation from '../Navigation';
import {ReadinessContext} from '../ReadinessContext';
import type {AnyRoute} from '../types';

/** Loads the module of a page on demand; its default export is the page. */
export type PageLoader = Parameters<typeof lazy>[0];

/** The browser never fetches code again that it could not fetch once. Only a new window does. */
const reload = () => window.location.reload();

interface FailedPageProps {
    title?: PlainTranslationPath;
    subtitle?: PlainTranslationPath;
}

/** The code of the page has made room for that of a new version, while something typed elsewhere would be lost. */
const OUTDATED: FailedPageProps = {title: 'baseUpdateAppModal.notificationTitle', subtitle: 'baseUpdateAppModal.notification'};

/** Loads with the first page, so its header is a way back alone: the whole one would bring menus and avatars. */
function FailedPage({title = 'genericErrorPage.title', subtitle}: FailedPageProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <ScreenWrapper testID="FailedPage">
            <View style={styles.headerBar}>
                <BackButton onPress={() => Navigation.goBack()} />
            </View>
            <BlockingMessageView
                icon={icons.exclamation}
                iconColor={theme.icon}
                title={translate(title)}
                subtitle={subtitle && translate(subtitle)}
                linkTranslationKey="genericErrorPage.refresh"
                onLinkPress={reload}
            />
        </ScreenWrapper>
    );
}

/**
 * The browser's history follows the navigation in steps, and a window that loads anew shows what its address names. A write that came
 * with the step, or with the connection, may still be on its way to the disk.
 */
async function untilSettled() {
    const isAddressed = () => Navigation.getActiveRoute() === window.location.pathname + window.location.search;
    for (let tries = 0; tries < 100 && (!isAddressed() || isHeldOpen()); tries++) {
        await new Promise((resolve) => setTimeout(resolve, 50));
    }
}

/**
 * Stands in for a page whose code could not be fetched, and loads the window anew for it once the connection is there. A page that was made
 * ahead, or lies under another one, runs no effects: it leaves the window alone until it is in sight.
 */
function LostPage() {
    const theme = useTheme();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const [failure, setFailure] = useState<FailedPageProps>();
    const wasOffline = useRef(false);

    useEffect(() => {
        if (isOffline) {
            wasOffline.current = true;
            return undefined;
        }
        let isCurrent = true;
        const loadAnew = async () => {
            const build = await findBuild();
            if (build) {
                await untilSettled();
            }
            if (isCurrent && !(build && reloadUnnoticed(wasOffline.current))) {
                setFailure(build === 'new' ? OUTDATED : {});
            }
        };
        void loadAnew();
        return () => {
            isCurrent = false;
        };
    }, [isOffline]);

    if (isOffline) {
        return (
            <ScreenWrapper testID="UnreachablePage">
                <BlockingMessageView
                    icon={icons['cloud-off']}
                    iconColor={theme.offline}
                    title={translate('common.youAppearToBeOffline')}
                    subtitle={translate('common.thisFeatureRequiresInternet')}
                    linkTranslationKey="common.goBack"
                    onLinkPress={() => Navigation.goBack()}
                />
            </ScreenWrapper>
        );
    }
    return failure && <FailedPage {...failure} />;
}

/**
 * Leads whoever comes by an address alone to the page before. Until then nothing of this one is drawn, and so nothing sent; nor before the
 * navigation is ready, since many a page leads on at once; nor one whose code has come only after it was left, for the same reason.
 */
function Gate({route, children}: {route: AnyRoute | undefined; children: ReactNode}) {
    const isReady = use(ReadinessContext);
    const isLeaving = use(LeavingContext);
    const [hasBegun, setHasBegun] = useState(!isLeaving);
    if (!hasBegun && !isLeaving) {
        setHasBegun(true);
    }
    const pageBefore = route && hasBegun ? getPageBefore(route) : undefined;
    useEffect(() => {
        if (pageBefore) {
            void Navigation.isNavigationReady().then(() => Navigation.goBack(pageBefore));
        }
    }, [pageBefore]);
    return isReady && hasBegun && !pageBefore ? children : null;
}

/** Makes the page of a loader. Code that can't be fetched, or a record that can't be drawn, costs this one page. */
export function createPage(load: PageLoader) {
    return onDemand<object>(async () => {
        try {
            const {default: Page} = await load();
            const ContainedPage = (props: {route?: AnyRoute}) => (
                <FaultBoundary subject={props.route?.params} fallback={<FailedPage />}>
                    <Gate route={props.route}>
                        <Page {...props} />
                    </Gate>
                </FaultBoundary>
            );
            return {default: ContainedPage};
        } catch (error) {
            Log.warn('[Navigation] The code of a page could not be fetched', {error});
            return {default: LostPage};
        }
    });
}
