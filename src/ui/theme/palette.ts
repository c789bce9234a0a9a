import { themeColors as named } from './colors';

/** The colours of one theme by their role, so that a style names each of them once. */
export interface Palette {
  /** Main text. */
  ui1: string;
  /** Secondary to muted text. */
  ui2: string;
  ui3: string;
  ui4: string;
  /** Borders and dividers. */
  ui5: string;
  /** Input and disabled fills. */
  ui6: string;
  /** Cards. */
  ui7: string;
  /** Raised rows and sheets. */
  ui8: string;
  /** The screen's background. */
  ui9: string;
  primary: string;
  success: string;
  danger: string;
  cancel: string;
  complete: string;
  warning: string;
  purple: string;
  /** For purple texts, icons and lines: in the dark theme, `purple` is too dark for them. */
  purpleText: string;
  yellow: string;
  /** Text on a filled button. */
  btnText: string;
  tagText: string;
  tagIcon: string;
  /** Fill of inputs that let the surface below shine through. */
  translucent: string;
  /** Chooses between the light and the dark theme's value. */
  pick: <Light, Dark>(light: Light, dark: Dark) => Light | Dark;
}

export const lightPalette: Palette = {
  ui1: named.lightUI1,
  ui2: named.lightUI2,
  ui3: named.lightUI3,
  ui4: named.lightUI4,
  ui5: named.lightUI5,
  ui6: named.lightUI6,
  ui7: named.lightUI7,
  ui8: named.lightUI8,
  ui9: named.lightUI9,
  primary: named.btnPrimaryLight,
  success: named.btnSuccessLight,
  danger: named.btnDangerLight,
  cancel: named.btnCancelLight,
  complete: named.btnCompleteLight,
  warning: named.btnWarningLight,
  purple: named.purpleLight,
  purpleText: named.purpleLight,
  yellow: named.yellowLight,
  btnText: named.btnTextLight,
  tagText: named.tagTextLight,
  tagIcon: named.tagIconLight,
  translucent: 'rgba(0, 0, 0, 0.08)',
  pick: (light) => light,
};

export const darkPalette: Palette = {
  ui1: named.darkUI1,
  ui2: named.darkUI2,
  ui3: named.darkUI3,
  ui4: named.darkUI4,
  ui5: named.darkUI5,
  ui6: named.darkUI6,
  ui7: named.darkUI7,
  ui8: named.darkUI8,
  ui9: named.darkUI9,
  primary: named.btnPrimaryDark,
  success: named.btnSuccessDark,
  danger: named.btnDangerDark,
  cancel: named.btnCancelDark,
  complete: named.btnCompleteDark,
  warning: named.btnWarningDark,
  purple: named.purpleDark,
  purpleText: named.purpleTextDark,
  yellow: named.yellowDark,
  btnText: named.btnTextDark,
  tagText: named.tagTextDark,
  tagIcon: named.tagIconDark,
  translucent: 'rgba(255, 255, 255, 0.08)',
  pick: (_light, dark) => dark,
};
