/*
 * Switches between its children and a full-page message with a picture, as `shouldShow` says.
 */
import type {ReactNode} from 'react';
import {useMemoizedLazyIllustrations} from '@src/hooks/theme/useMemoizedLazyIllustrations';
import type {PlainTranslationPath} from '@src/languages/types';
import type {StyleProp} from '@src/styles';
import {BlockingMessageView} from '@src/components/feedback/BlockingMessageView';

interface FullPageErrorViewProps {
    testID?: string;
    children?: ReactNode;
    /**
     * While false, the children pass through as they are. While true they are not rendered at all,
     * so state they held is lost once the message takes their place.
     */
    shouldShow?: boolean;
    title?: string;
    subtitle?: string;
    subtitleStyle?: StyleProp;
    /** The way on. */
    linkTranslationKey?: PlainTranslationPath;
    onLinkPress?: () => void;
}

/** Says that a whole page has failed, in place of what it would show. */
export function FullPageErrorView({children, shouldShow = false, title = '', subtitle = '', ...props}: FullPageErrorViewProps) {
    const {Telescope} = useMemoizedLazyIllustrations(['Telescope']);
    return shouldShow ? (
        <BlockingMessageView {...props} icon={Telescope} iconWidth={120} iconHeight={120} title={title} subtitle={subtitle} />
    ) : (
        children
    );
}
