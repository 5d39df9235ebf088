/*
 * Shows a sender's name in bold, with emoji drawn by their own fragment, inside a tooltip with
 * details of the account.
 */
import {Text} from '@src/components/controls/Text';
import {UserDetailsTooltip} from '@src/components/people/UserDetailsTooltip';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {Icon} from '@src/libs/reports/ReportUtils';
import {TextWithEmojiFragment} from '../comment/TextWithEmojiFragment';

interface ReportActionItemMessageHeaderSenderProps {
    /** The name. */
    fragmentText: string;
    /**
     * Tells the tooltip whose details to show; the visible name comes from `fragmentText` alone,
     * so the two must belong together.
     */
    accountID: number;
    /** For whom they acted: "on behalf of Ilse". */
    capacity?: string;
    actorIcon: Icon;
    /**
     * Limits the name to one line. Without it the number of lines is open and the `preWrap` style
     * applies.
     */
    isSingleLine?: boolean;
    /**
     * Governs the tooltip through its `shouldRender`, not the name.
     */
    shouldShowTooltip?: boolean;
}

/** Who says something. */
export function ReportActionItemMessageHeaderSender({
    fragmentText,
    accountID,
    capacity,
    actorIcon,
    isSingleLine = false,
    shouldShowTooltip = true,
}: ReportActionItemMessageHeaderSenderProps) {
    const styles = useThemeStyles();
    return (
        <UserDetailsTooltip accountID={accountID} capacity={capacity} icon={actorIcon} shouldRender={shouldShowTooltip}>
            <Text numberOfLines={isSingleLine ? 1 : undefined} style={[styles.textStrong, !isSingleLine && styles.preWrap]}>
                <TextWithEmojiFragment message={fragmentText} />
            </Text>
        </UserDetailsTooltip>
    );
}
