import {icons} from '@src/assets/icons';
import {BlockingMessageView} from '@src/components/feedback/BlockingMessageView';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useLocalize} from '@src/hooks/useLocalize';

/** The older product needs a connection, so nobody is sent there without one. */
export function ExitSurveyOffline() {
    const theme = useTheme();
    const {translate} = useLocalize();
    return (
        <BlockingMessageView
            icon={icons['cloud-off']}
            iconColor={theme.offline}
            title={translate('exitSurvey.offlineTitle')}
            subtitle={translate('exitSurvey.offline')}
        />
    );
}
