/*
 * Shows what to prepare in Sage Intacct: a package to download and a guide to open. The footer
 * leads on to the page for the credentials of the same workspace. Nothing records whether the two
 * rows were used, so the user can go on without them.
 */
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {View} from '@src/components/controls/View';
import {StepHeading} from '@src/components/forms/StepForms/StepHeading';
import {MenuItem} from '@src/components/lists/MenuItem';
import {FixedFooter} from '@src/components/screen/FixedFooter';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {fileDownload} from '@src/libs/files/fileDownload';
import Navigation from '@src/libs/Navigation/Navigation';
import {openExternalLink} from '@src/libs/platform/openExternalLink';
import {ConnectionLayout} from '../ConnectionLayout';

/** What has to be done in Sage Intacct before it can be connected. */
export default function SageIntacctPrerequisitesPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Carried into the next route, so that the credentials are entered for this workspace.
    const {policyID} = useWorkspace();
    // Goes to the frame through its own prop and not among the children, apart from the content
    // that is meant to scroll.
    const footer = (
        <FixedFooter>
            <Button
                large
                success
                pressOnEnter
                text={translate('common.next')}
                onPress={() => Navigation.navigate(ROUTES.POLICY_ACCOUNTING_SAGE_INTACCT_ENTER_CREDENTIALS.getRoute(policyID))}
            />
        </FixedFooter>
    );
    // The rows sit outside the padded View, which holds the heading alone. The download gets a
    // fixed file name, and its promise is dropped with `void`, so the page neither waits for it
    // nor shows how it ended.
    return (
        <ConnectionLayout
            testID="SageIntacctPrerequisitesPage"
            title={translate('workspace.intacct.sageIntacctSetup')}
            shouldUseScrollView
            footer={footer}
        >
            <View style={styles.ph5}>
                <StepHeading>{translate('workspace.intacct.prerequisitesTitle')}</StepHeading>
            </View>
            <MenuItem
                icon={icons.download}
                title={translate('workspace.intacct.downloadTallivoPackage')}
                numberOfLinesTitle={2}
                onPress={() => void fileDownload(CONST.TALLIVO_PACKAGE_FOR_SAGE_INTACCT, 'TallivoPackageForSageIntacct.xml')}
            />
            <MenuItem
                icon={icons['new-window']}
                title={translate('workspace.intacct.followSteps')}
                numberOfLinesTitle={2}
                onPress={() => openExternalLink(CONST.HELP_DOC_LINKS.Intacct ?? '')}
            />
        </ConnectionLayout>
    );
}
