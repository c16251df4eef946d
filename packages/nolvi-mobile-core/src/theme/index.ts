export {
  buildThemeVariables,
  buttonBorderWidthVariables,
  radiusVariables,
  typographyVariables,
} from "./buildThemeVariables.ts";
export { followTextSize } from "./followTextSize.ts";
export { installFontFaces, setCssVariables } from "./installTheme.ts";
export { adaptSystemBars, getBarStyle } from "./systemBars.ts";
export { getTextZoomFactor } from "./textZoom.ts";
export { withThemeDefaults } from "./withThemeDefaults.ts";
