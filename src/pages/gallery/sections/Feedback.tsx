/*
 * Shows expense rows, messages and skeletons in the states that a user meets while data is
 * pending, refused or loading. One small row component is wrapped three times, so apart from their
 * texts the rows differ only through the props of the wrapper. The sole state is the error of the
 * third row, which starts out set and is cleared when that error is closed.
 */
import {useState} from 'react';
import {Avatar} from '@src/components/media/Avatar';
import {MessagesRow} from '@src/components/feedback/MessagesRow';
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import {SkeletonViewContentLoader} from '@src/components/feedback/SkeletonViewContentLoader';
import {SpacerView} from '@src/components/controls/SpacerView';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {GallerySection} from '../types';

/**
 * The avatar and the date are fixed; callers choose only the name and the amount.
 */
function Expense({name, amount}: {name: string; amount: string}) {
    const styles = useThemeStyles();
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap3, styles.pv2]}>
            <Avatar name="Ilse" avatarID={0} />
            <View style={styles.flex1}>
                <Text>{name}</Text>
                <Text style={styles.textLabelSupporting}>Oct 14</Text>
            </View>
            <Text style={styles.textStrong}>{amount}</Text>
        </View>
    );
}

function Feedback() {
    // Null means no error. Nothing sets the error again after onClose, so it comes back only when
    // the section is mounted anew.
    const [errors, setErrors] = useState<Record<string, string> | null>({'1': 'common.genericErrorMessage'});
    // The skeleton shapes are placed by hand in a height of 64. The circle spans 12 to 52 around
    // the middle at 32, and the two bars, 18 to 26 and 38 to 46, are centred on the same line. The
    // opacity doubles as the React key, so the three values must stay different.
    return (
        <View>
            <OfflineWithFeedback shouldForceOpacity>
                <Expense name="Parking, waits for the network" amount="$18.00" />
            </OfflineWithFeedback>
            <OfflineWithFeedback pendingAction="delete" shouldHideOnDelete={false}>
                <Expense name="City Cabs, on its way out" amount="$23.80" />
            </OfflineWithFeedback>
            <OfflineWithFeedback pendingAction="update" errors={errors} onClose={() => setErrors(null)}>
                <Expense name="Studio Hallberg, not saved" amount="$531.28" />
            </OfflineWithFeedback>
            <SpacerView shouldShow />
            <MessagesRow type="success" messages={{'1': 'Your card is on its way.'}} canDismiss={false} />
            <SpacerView shouldShow />
            {[1, 0.6, 0.3].map((opacity) => (
                <SkeletonViewContentLoader key={opacity} height={64} style={{opacity}}>
                    <circle cx="20" cy="32" r="20" />
                    <rect x="52" y="18" width="84" height="8" rx="4" />
                    <rect x="52" y="38" width="188" height="8" rx="4" />
                </SkeletonViewContentLoader>
            ))}
        </View>
    );
}

export const section: GallerySection = {title: 'Feedback', place: 50, Content: Feedback};
