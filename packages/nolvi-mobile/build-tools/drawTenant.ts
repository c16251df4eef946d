import { mkdir, writeFile } from "node:fs/promises";
import { dirname, join } from "node:path";
import sharp from "sharp";
import { defaultModeOf, groundOf } from "./tenants.ts";
import type { Tenant } from "./tenants.ts";

interface Picture {
  svg: string;
  /** In pixels, as the next. The drawing lies in the middle of a square. */
  drawingWidth: number;
  width: number;
  /** See-through without one. */
  ground?: string;
}

const draw = async ({ svg, drawingWidth, width, ground }: Picture) => {
  const source = Buffer.from(svg);
  const { width: ownWidth } = await sharp(source).metadata();
  // An svg is drawn in its own size first, so that a small one would be blurred when it grows.
  const density = (72 * drawingWidth) / ownWidth;
  const drawing = await sharp(source, { density }).resize({ width: drawingWidth }).toBuffer();
  const picture = sharp({
    create: { width, height: width, channels: 4, background: ground ?? "#0000" },
  }).composite([{ input: drawing }]);
  // The App Store takes no icon that could be see-through, even if it isn't.
  return (ground ? picture.removeAlpha() : picture).png({ compressionLevel: 9 }).toBuffer();
};

const resources = "android/app/src/main/res";
const assets = "ios/App/App/Assets.xcassets";

const logoOf = (tenant: Tenant) =>
  defaultModeOf(tenant).type === "Dark" ? tenant.logos.dark : tenant.logos.light;

/** What each phone project takes from the tenant's folder, by file. */
const files = {
  android: async (tenant: Tenant) => ({
    [`${resources}/drawable-xxxhdpi/ic_launcher_foreground.png`]: await draw({
      svg: tenant.icon,
      drawingWidth: 432,
      width: 432,
    }),
    // For launchers that don't put icon and ground together themselves.
    [`${resources}/mipmap-xxxhdpi/ic_launcher.png`]: await draw({
      svg: tenant.icon,
      drawingWidth: 192,
      width: 192,
      ground: tenant.iconColor,
    }),
    // Of this square Android shows a circle, two thirds as wide.
    [`${resources}/drawable-xxhdpi/splash_logo.png`]: await draw({
      svg: logoOf(tenant),
      drawingWidth: 500,
      width: 864,
    }),
    [`${resources}/values/tenant.xml`]: `<?xml version="1.0" encoding="utf-8"?>
<resources>
    <color name="icon_ground">${tenant.iconColor}</color>
    <color name="splash_ground">${groundOf(tenant)}</color>
</resources>
`,
  }),
  ios: async (tenant: Tenant) => ({
    [`${assets}/AppIcon.appiconset/icon.png`]: await draw({
      svg: tenant.icon,
      drawingWidth: 1024,
      width: 1024,
      ground: tenant.iconColor,
    }),
    // As wide as the largest iPad is high; a phone shows a strip from its middle.
    [`${assets}/Splash.imageset/splash.png`]: await draw({
      svg: logoOf(tenant),
      drawingWidth: 520,
      width: 2732,
      ground: groundOf(tenant),
    }),
    "ios/tenant.xcconfig": `PRODUCT_BUNDLE_IDENTIFIER = ${tenant.appId}
MARKETING_VERSION = ${tenant.appInfo.version}
CURRENT_PROJECT_VERSION = ${tenant.appInfo.buildNumber}
TENANT_NAME = ${tenant.appInfo.appName}
`,
  }),
};

export type Platform = keyof typeof files;

/** Gives a phone project the tenant's icon, splash screen and name. */
export const drawTenant = async (tenant: Tenant, platform: Platform, project: string) => {
  for (const [file, content] of Object.entries(await files[platform](tenant))) {
    const path = join(project, file);
    await mkdir(dirname(path), { recursive: true });
    await writeFile(path, content);
  }
};
