/** Shapes that many styles are made of. */
export const centred = { alignItems: 'center', justifyContent: 'center' } as const;

export const rowApart = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
} as const;

export const circle = (size: number) => ({ width: size, height: size, borderRadius: 50 });

/** The colour of a border, which shows once a later style gives it a width. */
export const edge = (borderColor: string) => ({ borderColor, borderWidth: 0 });

export const bottomLine = { borderColor: 'rgba(0, 0, 0, 0.1)', borderBottomWidth: 0 };

export const panel = (backgroundColor: string, borderColor: string) => ({
  ...edge(borderColor),
  backgroundColor,
  borderRadius: 12,
});
