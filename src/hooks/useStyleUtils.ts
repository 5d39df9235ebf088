export {useStyleUtils} from './useThemeStyles';
