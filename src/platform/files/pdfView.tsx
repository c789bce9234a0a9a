import type { PdfViewProps } from './pdfViewProps';

/** A PDF that fills the space it is given, in the browser's own reader. */
export function PdfView({ address, title, onError }: PdfViewProps) {
  return (
    <iframe
      title={title}
      src={`${address}#toolbar=0&navpanes=0&view=FitH`}
      onError={onError}
      style={{ flex: 1, border: 0 }}
    />
  );
}
