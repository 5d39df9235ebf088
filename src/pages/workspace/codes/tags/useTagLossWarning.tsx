/*
 * Supplies the question that the import pages await before they replace tags. It passes at once if
 * nothing needs a warning, stops if the approver guard objects, and otherwise asks the user, with
 * a link that downloads the present tags.
 */
import {Text} from '@src/components/controls/Text';
import {TextLink} from '@src/components/controls/TextLink';
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {isEmptyObject} from '@src/types/utils/EmptyObject';
import {useApproverGuard} from '../useApproverGuard';
import {useTags} from './useTags';

/**
 * Both constants are prefixes of translation keys: title and prompt1 to prompt4 are appended to
 * either, prompt5 and prompt6 to this one only.
 */
const SWITCH = 'workspace.tags.switchSingleToMultiLevelTagWarning';
const OVERRIDE = 'workspace.tags.overrideMultiTagWarning';

/** Asks before an import that erases the present tags, and offers a copy of them. Tells whether the import may go on. */
export function useTagLossWarning() {
    const {translate} = useLocalize();
    const {ask, tell} = useConfirmModal();
    const {policyID, lists, isMultiLevel, download} = useTags();
    const mayDelete = useApproverGuard('tag');
    const saveCopy = () =>
        download(policyID, () => tell({title: translate('spreadsheet.downloadFailed'), prompt: translate('common.genericErrorMessage')}));
    return async (willHaveLevels: boolean) => {
        // Replacing a single list by a single list needs no question, nor does an import while all
        // lists are empty. Without any list, every also gives true.
        if ((!isMultiLevel && !willHaveLevels) || lists.every(({tags}) => isEmptyObject(tags))) {
            return true;
        }
        // The guard gets the tags of all lists, because the import replaces more than the
        // addressed one.
        if (!mayDelete(lists.flatMap(({tags}) => Object.keys(tags)))) {
            return false;
        }
        // Equal flags can only mean levels replaced by levels here, since the case of two false
        // flags has returned above.
        const texts = isMultiLevel === willHaveLevels ? OVERRIDE : SWITCH;
        const prompt = (
            <Text>
                {translate(`${texts}.prompt1`)}
                {translate(`${texts}.prompt2`)}
                <TextLink onPress={saveCopy}>{translate(`${texts}.prompt3`)}</TextLink>
                {translate(`${texts}.prompt4`)}
                {texts === SWITCH && (
                    <>
                        <TextLink href={CONST.IMPORT_SPREADSHEET.MULTI_LEVEL_TAGS_ARTICLE_LINK}>{translate(`${SWITCH}.prompt5`)}</TextLink>
                        {translate(`${SWITCH}.prompt6`)}
                    </>
                )}
            </Text>
        );
        return ask({title: translate(`${texts}.title`), prompt, confirmText: translate('workspace.tags.importTags'), danger: true});
    };
}
