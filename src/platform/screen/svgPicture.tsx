interface SvgPictureProps {
  /** The drawing's own text. */
  xml: string;
  width: number;
  height: number;
}

/** A picture is drawn once for all its places, where shapes in the page are painted in each. */
export function SvgPicture({ xml, width, height }: SvgPictureProps) {
  const address = `data:image/svg+xml,${encodeURIComponent(xml)}`;
  return <img src={address} width={width} height={height} alt="" draggable={false} />;
}
