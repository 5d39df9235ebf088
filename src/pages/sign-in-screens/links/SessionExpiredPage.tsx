/*
 * Fills NoticePage with a picture of a lock, a title and one text that ends in a link, which
 * resets navigation to the home route.
 */
import {TextLink} from '@src/components/controls/TextLink';
import {useLocalize} from '@src/hooks/useLocalize';
import Navigation from '@src/libs/Navigation/Navigation';
import {NoticePage} from './NoticePage';
import {NoticePicture} from './NoticePicture';
import {NoticeText} from './NoticeText';

/** Says that a link could not sign anybody in, and leads to the sign-in page. */
export function SessionExpiredPage() {
    // The wordSpace between sentence and link is needed because JSX drops the line break between
    // two expressions, which would leave them joined.
    const {translate, wordSpace} = useLocalize();
    return (
        <NoticePage picture={<NoticePicture name="LockClosedOrange" />} title={translate('deeplinkWrapper.launching')}>
            <NoticeText>
                {translate('deeplinkWrapper.expired')}
                {wordSpace}
                <TextLink onPress={() => Navigation.resetToHome()}>{translate('deeplinkWrapper.signIn')}</TextLink>
            </NoticeText>
        </NoticePage>
    );
}
