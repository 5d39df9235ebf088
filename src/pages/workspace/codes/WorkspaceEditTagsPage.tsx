import {InputWrapper} from '@src/components/forms/Form';
import {TextInput} from '@src/components/controls/TextInput';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {renamePolicyTagList} from '@src/libs/actions/workspaces';
import {escapeTagName, getCleanedTagName, getTagNameError} from '@src/libs/workspaces/PolicyUtils';
import {TextPane} from '../common/TextPane';
import {TAGS_FEATURE, useTags} from './useTags';

const FORM_ID = LODEXKEYS.FORMS.POLICY_TAG_NAME_FORM;

/** What members see beside their choice of a tag, such as "Project". */
export default function WorkspaceEditTagsPage() {
    const {translate} = useLocalize();
    const {policyID, lists, list} = useTags();
    const name = list?.name ?? '';
    const label = translate('workspace.tags.customTagName');
    return (
        <TextPane
            formID={FORM_ID}
            inputID="policyTagsName"
            testID="WorkspaceEditTagsPage"
            title={label}
            featureName={TAGS_FEATURE}
            shouldBeBlocked={!list}
            getError={(text) =>
                getTagNameError(
                    text,
                    lists.flatMap((other) => (other === list ? [] : [other.name])),
                )
            }
            onSave={(text) => renamePolicyTagList(policyID, name, escapeTagName(text))}
            getBackRoute={() => ROUTES.WORKSPACE_TAGS_SETTINGS.getRoute(policyID)}
        >
            <InputWrapper
                formID={FORM_ID}
                InputComponent={TextInput}
                inputID="policyTagsName"
                label={label}
                defaultValue={getCleanedTagName(name)}
                autoFocus
            />
        </TextPane>
    );
}
