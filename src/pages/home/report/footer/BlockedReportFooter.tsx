import {RenderHTML} from '@src/components/reports/RenderHTML';
import {useLocalize} from '@src/hooks/useLocalize';
import {FooterBanner} from './FooterBanner';

/** For a user who was banned from writing. */
export function BlockedReportFooter() {
    const {translate} = useLocalize();
    return (
        <FooterBanner>
            <RenderHTML html={translate('youHaveBeenBanned')} />
        </FooterBanner>
    );
}
