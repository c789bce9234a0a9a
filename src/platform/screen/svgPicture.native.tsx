export { SvgXml as SvgPicture } from 'react-native-svg';
