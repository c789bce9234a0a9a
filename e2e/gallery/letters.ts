import { PixelRatio } from 'react-native';

/** The system's text size that the address asks for. The theme reads it once, when it is loaded. */
const letters = Number(new URLSearchParams(globalThis.location?.search).get('letters') ?? 1);
PixelRatio.getFontScale = () => letters;
