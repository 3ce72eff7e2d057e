/*
 * Draws a PDF in a browser, with one canvas for each page inside a `ZoomFrame`. The file is
 * fetched and opened anew for each `uri`, and all its pages are gathered before the first is
 * shown. A page draws itself when it comes near the window and drops its canvas when it moves
 * away. A new zoom draws it again, as sharp as its new width needs.
 */
import type { PDFDocumentLoadingTask, PDFPageProxy, RenderTask } from 'pdfjs-dist';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLatest } from '@/component/ui/hooks/rendering';
import { LoadingPage } from '@/component/ui/layout/LoadingPage';
import { openPdf, PdfLibraryMissing } from './pdfLibrary';
import type { PdfViewProps } from './PdfView.types';
import { ZoomFrame } from './ZoomFrame';

/** Browsers refuse larger canvases. */
const MOST_PIXELS = 16_000_000;

type PageProps = { page: PDFPageProxy; zoom: number; label: string };

/** Drawn while it is near the window: a long file would fill the memory. */
const PdfPage = ({ page, zoom, label }: PageProps) => {
  const frame = useRef<View>(null);
  const { width, height } = page.getViewport({ scale: 1 });

  useEffect(() => {
    const element = frame.current as unknown as HTMLElement;
    let rendering: RenderTask | undefined;
    const draw = () => {
      const wanted = (element.clientWidth * window.devicePixelRatio) / width;
      // A page of 600 by 800 that is 1200 wide on a screen with ratio 3 wants a scale of 6. The
      // limit is the root of 16,000,000 / 480,000, about 5.77, so 5.77 is taken.
      const viewport = page.getViewport({ scale: Math.min(wanted, Math.sqrt(MOST_PIXELS / width / height)) });
      const canvas = Object.assign(document.createElement('canvas'), {
        width: Math.round(viewport.width),
        height: Math.round(viewport.height),
      });
      // The canvas is measured in device pixels, so its style has to bring it back to the width of
      // the page.
      canvas.style.width = '100%';
      rendering = page.render({ canvas, viewport });
      // A page that is left before it is done counts as an error here.
      rendering.promise.then(
        () => element.replaceChildren(canvas),
        () => undefined,
      );
    };
    const observer = new IntersectionObserver(
      ([change]) => {
        // A drawing still under way is stopped first, or it could put its canvas into a page that
        // has just been emptied.
        rendering?.cancel();
        if (change?.isIntersecting) draw();
        else element.replaceChildren();
      },
      { rootMargin: '100%' },
    );
    observer.observe(element);
    // The finished canvas is left in place: after a zoom it stays, stretched, until the sharper
    // one replaces it.
    return () => {
      observer.disconnect();
      rendering?.cancel();
    };
  }, [page, width, height, zoom]);

  return (
    <View
      accessibilityLabel={label}
      accessibilityRole="image"
      ref={frame}
      style={[styles.page, { aspectRatio: width / height }]}
      testID="pdf_page"
    />
  );
};

export const PdfView = ({ uri, title, onLoadEnd, onError }: PdfViewProps) => {
  const [pages, setPages] = useState<PDFPageProxy[]>([]);
  const tellEnd = useLatest(() => onLoadEnd?.());
  // True only if the PDF library could not be loaded; any other failure, also of fetching the
  // file, gives false.
  const tellError = useLatest((error: unknown) => onError?.(error instanceof PdfLibraryMissing));

  useEffect(() => {
    let isLeft = false;
    let task: PDFDocumentLoadingTask | undefined;
    const load = async () => {
      const opened = await openPdf(await (await fetch(uri)).arrayBuffer());
      // Kept before the document is awaited, so that the cleanup can destroy the task even if
      // opening fails.
      task = opened;
      const pdf = await opened.promise;
      // The library counts pages from 1, not from 0.
      const numbers = Array.from({ length: pdf.numPages }, (_, index) => index + 1);
      const found = await Promise.all(numbers.map(number => pdf.getPage(number)));
      if (isLeft) return;
      setPages(found);
      tellEnd();
    };
    const loading = load().catch((error: unknown) => {
      if (!isLeft) tellError(error);
    });
    return () => {
      isLeft = true;
      // The task may not exist yet when the view is left, so this waits for `load` to settle. Its
      // errors are caught above, so the task is destroyed after a failure as well.
      void loading.then(() => task?.destroy());
    };
  }, [uri, tellEnd, tellError]);

  // This also stays on screen after an error, until the caller reacts to `onError`.
  if (pages.length === 0) return <LoadingPage />;
  return (
    <ZoomFrame title={title}>
      {zoom =>
        pages.map(page => (
          <PdfPage
            key={page.pageNumber}
            label={`${page.pageNumber} / ${pages.length}`}
            page={page}
            zoom={zoom}
          />
        ))
      }
    </ZoomFrame>
  );
};

const styles = StyleSheet.create({ page: { width: '100%', marginBottom: 8, backgroundColor: '#ffffff' } });
