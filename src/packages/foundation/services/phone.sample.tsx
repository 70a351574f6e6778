/*
 * Shows the phone's services on sample screens: permissions, sharing, alerts, the connection kind,
 * PDF, QR, HTML and video. Samples that only ask a question go through `buttonsFor`, which draws a
 * button for each entry and reports the awaited answer under the button's title. The others mount
 * a platform component and hand its callbacks to `report`. One small PDF, built as text when the
 * module loads, serves both the viewer and the share button.
 */
import { useRef, useState } from 'react';

import { FullScreenLayer } from '@/packages/foundation/components/FullScreenLayer/FullScreenLayer';
import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import type { Sample, SampleProps } from '@/packages/foundation/sample';
import { showAlert } from '@/platform/alert';
import { getBiometricSensor } from '@/platform/biometrics';
import { getBuildUrl } from '@/platform/buildConfiguration';
import { copyToClipboard } from '@/platform/clipboard';
import { useConnectionKind } from '@/platform/connectionKind';
import { getAllContacts, requestContactsAccess } from '@/platform/contacts';
import { EmbeddedVideo } from '@/platform/EmbeddedVideo';
import { HtmlView } from '@/platform/HtmlView';
import { PdfViewer } from '@/platform/PdfViewer';
import { checkPermissions, openAppSettings, requestPermission } from '@/platform/permissions';
import { QrScanner } from '@/platform/QrScanner';
import { sharePdf, shareText } from '@/platform/share';
import { requestTrackingPermission } from '@/platform/tracking';
import { Video, type VideoHandle } from '@/platform/Video';

/**
 * Writes two PDF objects, the page as `id` and its drawing as `id + 1`, so callers must leave a
 * number free after each page: ids 3 and 5 take up 3 to 6. `words` lands in a PDF string between
 * parentheses, so an unpaired parenthesis or a backslash in it would garble the text.
 */
const pdfPage = (id: number, words: string) => {
  // A red band 82 points high from y = 760 reaches the page's top edge at 842, and black text of
  // size 40 stands below it. The band makes it visible whether a viewer cuts off the top of the
  // page.
  const drawing = `0.9 0 0 rg 0 760 595 82 re f 0 g BT /F 40 Tf 60 660 Td (${words}) Tj ET`;
  // `/Length` counts bytes, while `drawing.length` counts characters; the two agree only as long
  // as the words are plain ASCII.
  return `${id} 0 obj <</Type/Page/Parent 2 0 R/Contents ${id + 1} 0 R>> endobj
${id + 1} 0 obj <</Length ${drawing.length}>> stream\n${drawing}\nendstream endobj`;
};

/**
 * The catalogue is object 1 and the page tree object 2, which lists the pages by number. Another
 * page needs its id in `/Kids`, a higher `/Count` and its own `pdfPage` call. Size and font stand
 * on the page tree, from which both pages inherit them. `btoa` throws on characters beyond
 * Latin-1.
 */
const pdf = btoa(`%PDF-1.4
1 0 obj <</Type/Catalog/Pages 2 0 R>> endobj
2 0 obj <</Type/Pages/Kids[3 0 R 5 0 R]/Count 2/MediaBox[0 0 595 842]
/Resources<</Font<</F<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>>>>>>> endobj
${pdfPage(3, 'First page')}
${pdfPage(5, 'Second page')}
trailer <</Root 1 0 R>>
%%EOF`);

/** One button for each question; its answer is reported under its name. */
const buttonsFor = (questions: Record<string, () => unknown>, { report }: SampleProps) =>
  Object.entries(questions).map(([name, ask]) => (
    <KRButton
      key={name}
      type="secondary"
      title={name}
      onPress={() => void Promise.resolve(ask()).then(report(name))}
    />
  ));

export const Permissions: Sample = (host) =>
  buttonsFor(
    {
      // `Object.values` drops the permission names, so the report holds only the states.
      Check: async () =>
        Object.values(await checkPermissions(['notifications', 'location', 'camera'])),
      Notifications: () => requestPermission('notifications'),
      Location: () => requestPermission('location'),
      Camera: () => requestPermission('camera'),
      // The elements are awaited in turn, so the contacts are read only after the question about
      // access is answered, whatever the answer was.
      Contacts: async () => [await requestContactsAccess(), await getAllContacts()],
      Tracking: requestTrackingPermission,
      Sensor: getBiometricSensor,
      Settings: openAppSettings,
    },
    host,
  );

export const Sharing: Sample = (host) =>
  buttonsFor(
    {
      Copy: () => copyToClipboard('609 100 305'),
      Text: () => shareText({ title: 'Korimo', message: 'Join me at Korimo' }),
      // The name contains a slash, which a file path would take for a folder, so this also tries
      // how `sharePdf` copes with such names.
      PDF: () => sharePdf({ base64: pdf, name: '2026/001' }),
    },
    host,
  );

/**
 * Opens an alert from within an open layer, to show whether it appears above the layer. Neither
 * answer closes the sheet; only `onRequestClose` sets `isOpen` back.
 */
export const AlertOverASheet: Sample = function AlertOverASheet({ report }) {
  const [isOpen, setIsOpen] = useState(false);
  const ask = () =>
    showAlert('Remove the card?', 'You can add it again later.', [
      { text: 'Keep', style: 'cancel', onPress: report('onKeep') },
      { text: 'Remove', style: 'destructive', onPress: report('onRemove') },
    ]);
  return (
    <>
      <KRButton title="Open" onPress={() => setIsOpen(true)} />
      <FullScreenLayer
        isVisible={isOpen}
        onRequestClose={() => setIsOpen(false)}
        aria-label="Sheet"
      >
        <KRButton title="Ask" onPress={ask} style={{ marginTop: 'auto' }} />
      </FullScreenLayer>
    </>
  );
};

/**
 * Has to be rendered as a component, because it calls a hook.
 */
export const Connection: Sample = function Connection() {
  return <KRText testID="connectionKind">{useConnectionKind()}</KRText>;
};

export const Pdf: Sample = ({ report }) => (
  <PdfViewer
    base64={pdf}
    label="Document"
    loading={<KRText>…</KRText>}
    onError={report('onError')}
  />
);
Pdf.fillsScreen = true;

/**
 * The data is valid base64 but decodes to `<html>` instead of a PDF, which leads the viewer to its
 * error path.
 */
export const BrokenPdf: Sample = ({ report }) => (
  <PdfViewer base64={btoa('<html>')} label="Document" onError={report('onError')} />
);

export const Scanner: Sample = ({ report }) => <QrScanner onRead={report('onRead')} />;

/**
 * The image cannot be decoded, so its `onerror` fires wherever scripts may run. It would then
 * replace the page's body and the parent's title with "A script ran", which makes a running script
 * visible.
 */
export const Html: Sample = ({ report }) => (
  <HtmlView
    label="Message"
    onLinkPress={report('onLinkPress')}
    html={`<h1>News</h1><p>Read <a href="https://www.korimo.example/news">more</a>.</p>
<img src="data:," alt="" onerror="parent.document.title = document.body.innerHTML = 'A script ran'">`}
  />
);

/**
 * Pausing is state that goes down as a property, while winding back is a single command through
 * the ref and leaves `isPaused` as it is. The embedded video depends on neither.
 */
export const Videos: Sample = function Videos({ report }) {
  const video = useRef<VideoHandle>(null);
  const [isPaused, setIsPaused] = useState(false);
  return (
    <>
      <Video
        ref={video}
        uri={`${getBuildUrl('videoPlayerUrl')}/clip.mp4`}
        paused={isPaused}
        onReady={report('onReady')}
        onError={report('onError')}
        style={{ height: 200, borderRadius: 5 }}
      />
      <KRButton title={isPaused ? 'Play' : 'Pause'} onPress={() => setIsPaused(!isPaused)} />
      <KRButton title="Wind back" type="secondary" onPress={() => video.current?.seekToStart()} />
      <EmbeddedVideo videoId="korimo" width={288} height={162} autoplay />
    </>
  );
};
