/*
 * Supplies the Japanese headings for the emoji groups and the skin tone label. The frequentlyUsed
 * group depends on use, while the others go by subject.
 */
import type {TranslationTable} from '@src/languages/types';

export const emojiPicker = {
    skinTonePickerLabel: 'デフォルトの肌の色を変更',
    headers: {
        activities: 'アクティビティ',
        animalsAndNature: '動物と自然',
        flags: '旗',
        foodAndDrink: '食べ物と飲み物',
        frequentlyUsed: 'よく使う絵文字',
        objects: 'もの',
        peopleAndBody: '人と体',
        smileysAndEmotion: '顔と感情',
        symbols: '記号',
        travelAndPlaces: '旅行と場所',
    },
} satisfies TranslationTable['emojiPicker'];
