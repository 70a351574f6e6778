/*
 * Reads QR codes in the browser, from the camera's video or from a picture file, both with the
 * function that loadReader gives. The component opens the camera and loads the reader side by
 * side, then looks at the video five times a second and hands on each find, repeats too. Its
 * cleanup ends the looking and switches the camera off.
 */
import { useEffect, useEffectEvent, useRef, type JSX } from 'react';

import { pickFile } from '../pickFile.web';
import type * as onPhones from './Camera';
import type { CameraProps } from './contract';

const LOOK_EVERY = 200;
/** A photo has far more pixels than a code needs. */
const LONGEST_SIDE = 1280;

/** Gives what reads a code from a picture, and throws when the picture holds none. */
async function loadReader() {
  const { decodeQR } = await import('qr/decode.js');
  const canvas = document.createElement('canvas');
  // Each look reads all the pixels back, which is slow from a canvas that the graphics card holds.
  const context = canvas.getContext('2d', { willReadFrequently: true });
  if (!context) throw new Error('The browser draws no pictures.');

  return (picture: CanvasImageSource, width: number, height: number) => {
    // A photo of 4000 by 3000 gets the scale 0.32 and is read at 1280 by 960; a smaller picture
    // keeps its size.
    const scale = Math.min(1, LONGEST_SIDE / Math.max(width, height));
    canvas.width = width * scale;
    canvas.height = height * scale;
    // What is transparent would be read as black.
    context.fillStyle = 'white';
    context.fillRect(0, 0, canvas.width, canvas.height);
    context.drawImage(picture, 0, 0, canvas.width, canvas.height);
    return decodeQR(context.getImageData(0, 0, canvas.width, canvas.height));
  };
}

/** Nothing when the user chooses no file; fails when the chosen one shows no code. */
export const scanPicture: typeof onPhones.scanPicture = async () => {
  const file = await pickFile('image/*');
  if (!file) return undefined;
  const [read, picture] = await Promise.all([loadReader(), createImageBitmap(file)]);
  return read(picture, picture.width, picture.height);
};

/**
 * Being async, it turns a missing mediaDevices into a rejected promise, where the effect would
 * otherwise throw.
 */
const openCamera = async () =>
  navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment' } });

export function Camera({ onCode, onError }: CameraProps): JSX.Element | null {
  const view = useRef<HTMLVideoElement>(null);
  const found = useEffectEvent(onCode);
  const fail = useEffectEvent(onError);

  useEffect(() => {
    let isWanted = true;
    let timer: ReturnType<typeof setInterval> | undefined;
    const opening = openCamera();

    Promise.all([opening, loadReader()])
      .then(([stream, read]) => {
        const video = view.current;
        if (!isWanted || !video) return;
        video.srcObject = stream;
        // Comes when the camera is unplugged or taken away, but not after the stop in the cleanup.
        stream.getVideoTracks()[0]?.addEventListener('ended', () => fail());
        // The reader throws for a picture without a code, and also while the video has no size
        // yet. Both only mean to look again.
        const look = () => {
          try {
            return read(video, video.videoWidth, video.videoHeight);
          } catch {
            return undefined;
          }
        };
        timer = setInterval(() => {
          const code = look();
          if (code !== undefined) found(code);
        }, LOOK_EVERY);
      })
      .catch(() => isWanted && fail());

    return () => {
      isWanted = false;
      clearInterval(timer);
      // Goes through the promise, so that a camera granted only after the unmount is switched off
      // as well.
      opening
        .then((stream) => stream.getTracks().forEach((track) => track.stop()))
        .catch(() => undefined);
    };
  }, []);

  return <video ref={view} aria-hidden autoPlay muted playsInline style={whole} />;
}

const whole = { position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' } as const;
