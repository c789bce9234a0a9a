interface SvgPictureProps {
  /** The SVG markup. */
  xml: string;
  width: number;
  height: number;
}

/** Shows SVG as an image, which is drawn once for all its uses, unlike shapes in the page. */
export function SvgPicture({ xml, width, height }: SvgPictureProps) {
  const address = `data:image/svg+xml,${encodeURIComponent(xml)}`;
  return <img src={address} width={width} height={height} alt="" draggable={false} />;
}
