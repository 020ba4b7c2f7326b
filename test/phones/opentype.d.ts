declare module 'opentype.js' {
  export type Font = {
    unitsPerEm: number;
    ascender: number;
    descender: number;
    getAdvanceWidth(text: string, size: number): number;
  };
  export function parse(file: ArrayBuffer): Font;
}
