import {InputWrapper} from '@src/components/forms/Form';
import {TextInput} from '@src/components/controls/TextInput';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {setPolicyTagGLCode} from '@src/libs/actions/workspaces';
import {TextPane} from '../common/TextPane';
import {TAGS_FEATURE, useTags} from './useTags';

const FORM_ID = LODEXKEYS.FORMS.WORKSPACE_TAG_FORM;

/** What accounting knows a tag by. */
export default function TagGLCodePage() {
    const {translate} = useLocalize();
    const {policyID, listIndex, list, tagName, tag} = useTags();
    const glCode = tag?.['GL Code'] ?? '';
    return (
        <TextPane
            formID={FORM_ID}
            inputID="glCode"
            testID="TagGLCodePage"
            title={translate('workspace.tags.glCode')}
            featureName={TAGS_FEATURE}
            shouldBeBlocked={!tag}
            onSave={(text) => text !== glCode && setPolicyTagGLCode(policyID, tagName, listIndex, text)}
            getBackRoute={() => ROUTES.WORKSPACE_TAG_SETTINGS.getRoute(policyID, list?.orderWeight ?? 0, tagName)}
        >
            <InputWrapper
                formID={FORM_ID}
                InputComponent={TextInput}
                inputID="glCode"
                label={translate('workspace.tags.glCode')}
                defaultValue={glCode}
                autoFocus
            />
        </TextPane>
    );
}
