/*
 * Explains the referral programme and lets the user copy a personal invitation link. The content
 * type in the route selects the heading and body, while the link is built from the user's email at
 * the moment of copying. The copy button's icon then reflects the state kept by
 * useThrottledButtonState.
 */
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {ScrollView} from '@src/components/controls/ScrollView';
import {ConfirmationPage} from '@src/components/screen/ConfirmationPage';
import {FixedFooter} from '@src/components/screen/FixedFooter';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import CONST from '@src/constants/CONST';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useMemoizedLazyIllustrations} from '@src/hooks/theme/useMemoizedLazyIllustrations';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useThrottledButtonState} from '@src/hooks/timing/useThrottledButtonState';
import {useLocalize} from '@src/hooks/useLocalize';
import {openExternalLink} from '@src/libs/actions/platform/Link';
import Navigation from '@src/libs/Navigation/Navigation';
import type {PageProps} from '@src/libs/Navigation/types';
import {Clipboard} from '@src/libs/platform/Clipboard';

const {CONTENT_TYPES, LEARN_MORE_LINK, LINK} = CONST.REFERRAL_PROGRAM;

/** How others are brought along, with the user's own invitation link. */
export default function ReferralDetailsPage({route}: PageProps<{contentType: string; backTo?: string}>) {
    // Read without a fallback, so the route must carry params; backTo may be missing.
    const {contentType, backTo} = route.params;
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The empty default keeps the word "undefined" out of the link while no email is known.
    const {email = ''} = useCurrentUserPersonalDetails();
    const {Friends} = useMemoizedLazyIllustrations(['Friends']);
    const [isReady, showCopied] = useThrottledButtonState();
    // The route's text goes into translation keys, so only a listed type is let through. Anything
    // else falls back to REFER_FRIEND, whose texts are then shown.
    const type = Object.values(CONTENT_TYPES).find((known) => known === contentType) ?? CONTENT_TYPES.REFER_FRIEND;
    const copy = () => {
        // Encoding keeps the email in one piece as a query value: "@" becomes %40 and "+" becomes
        // %2B, where a bare plus is often read as a space.
        Clipboard.setString(`${LINK}?thanks=${encodeURIComponent(email)}`);
        // Called after the copy, so the button can swap its copy icon for a checkmark while
        // isReady is false.
        showCopied();
    };
    // The header title stays the same for every content type; only the heading and body follow the
    // type.
    return (
        <ScreenWrapper testID="ReferralDetailsPage" includeSafeAreaPaddingBottom>
            <HeaderWithBackButton
                title={translate('referralProgram.referralFriend.header')}
                onBackButtonPress={() => Navigation.goBack(backTo)}
            />
            <ScrollView style={styles.flex1} contentContainerStyle={styles.flexGrow1}>
                <ConfirmationPage
                    illustration={Friends}
                    heading={translate(`referralProgram.${type}.header`)}
                    description={translate(`referralProgram.${type}.body`)}
                />
            </ScrollView>
            <FixedFooter style={styles.gap3}>
                <Button large text={translate('common.learnMore')} onPress={() => openExternalLink(LEARN_MORE_LINK)} />
                <Button
                    large
                    success
                    icon={isReady ? icons.copy : icons.checkmark}
                    text={translate('referralProgram.copyReferralLink')}
                    onPress={copy}
                />
            </FixedFooter>
        </ScreenWrapper>
    );
}
