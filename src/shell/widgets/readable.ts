import type { ThemePalette } from '../colorThemes';

/** The colour for text on a ground given as "#RRGGBB": white where that can be read, else the dark blue. */
export function readableOn(ground: string, palette: ThemePalette) {
  const [red = 1, green = 1, blue = 1] = [1, 3, 5].map((at) => {
    const part = Number.parseInt(ground.slice(at, at + 2), 16) / 255;
    return part <= 0.04 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4;
  });
  const brightness = 0.2126 * red + 0.7152 * green + 0.0722 * blue;
  return brightness < 0.32 ? '#FFFFFF' : palette.PrimaryDarkColor;
}
