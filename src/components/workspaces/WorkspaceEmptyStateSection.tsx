import {View} from '@src/components/controls/View';
import {EmptyStateCard, type EmptyState} from '@src/components/feedback/EmptyStateComponent';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';

interface WorkspaceEmptyStateSectionProps extends Pick<EmptyState, 'title' | 'subtitle'> {
    icon: EmptyState['headerMedia'];
    shouldStyleAsCard?: boolean;
}

/** Stands in for one part of a workspace's page that has nothing to show, such as a list without choices. */
export function WorkspaceEmptyStateSection({icon, ...card}: WorkspaceEmptyStateSectionProps) {
    const styles = useThemeStyles();
    return (
        <View style={[styles.ph5, styles.pv3]}>
            <EmptyStateCard headerMedia={icon} {...card} />
        </View>
    );
}
