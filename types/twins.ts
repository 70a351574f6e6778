// The compiler reads only a phone's module where the app imports one, so nothing else would tell it
// that a browser's twin has drifted. The error names the exports that differ.

type Same<A, B> = [A, B] extends [B, A] ? true : false;

/** Tells a missing optional property too, which would not keep one type from fitting the other. */
type Identical<A, B> =
  (<T>() => T extends A ? 1 : 2) extends <T>() => T extends B ? 1 : 2 ? true : false;

/**
 * Compares functions in two parts: the inputs must be identical, while the results need only fit
 * each other both ways. So `(a: { x?: number }) => void` and `(a: {}) => void` differ, although
 * each can be assigned to the other, because `[{ x?: number }]` and `[{}]` are not identical. If
 * either export is not a function, fitting both ways is enough. The tuples keep a union from being
 * split and compared member by member.
 */
type SameExport<A, B> = [A, B] extends [
  (...inputs: infer InA) => infer OutA,
  (...inputs: infer InB) => infer OutB,
]
  ? Identical<InA, InB> | Same<OutA, OutB>
  : Same<A, B>;

/**
 * Gives the union of the export names that differ. `Name` is a type parameter with a default
 * because a conditional type is worked out name by name only over a bare parameter; callers leave
 * it out. A name that one module lacks counts as differing, and one that both have counts when
 * `SameExport` gives `false`. With `{ a: string; b: number }` and `{ a: string; c: number }`, `a`
 * becomes `never` and drops out, which leaves `'b' | 'c'`.
 */
type Differing<Phone, Browser, Name = keyof Phone | keyof Browser> = Name extends keyof Phone &
  keyof Browser
  ? false extends SameExport<Phone[Name], Browser[Name]>
    ? Name
    : never
  : Name;

/**
 * No differing name means an empty union, `never`, and that becomes `true`. Otherwise the names
 * themselves are the result and not `false`, so that they reach the compiler's message. `typeof
 * import` covers the values a module exports, so a type that is exported from one twin alone goes
 * unnoticed here.
 */
type Alike<Phone, Browser> = [Differing<Phone, Browser>] extends [never]
  ? true
  : Differing<Phone, Browser>;

/**
 * The constraint does the checking: a row that is not `true` does not compile. If the twins differ
 * in `open` and `close`, the compiler reports that `"open" | "close"` does not satisfy the
 * constraint `true`. Nothing here looks for twins by itself, so a new pair is compared only after
 * it has a row in `Twins`, with the phone's module first and the browser's second. The rows do not
 * depend on one another, and their order has no effect.
 */
type Holds<Row extends true> = Row;

// prettier-ignore
export type Twins = [
  Holds<Alike<typeof import('@/app/navigation/Coverable'), typeof import('@/app/navigation/Coverable.web')>>,
  Holds<Alike<typeof import('@/app/register'), typeof import('@/app/register.web')>>,
  Holds<Alike<typeof import('@/core/ui/forms/KeyboardWrapper'), typeof import('@/core/ui/forms/KeyboardWrapper.web')>>,
  Holds<Alike<typeof import('@/features/chat/windows/WindowLayer'), typeof import('@/features/chat/windows/WindowLayer.web')>>,
  Holds<Alike<typeof import('@/i18n/catalogues'), typeof import('@/i18n/catalogues.web')>>,
  Holds<Alike<typeof import('@/packages/foundation/components/FittedText/FittedText'), typeof import('@/packages/foundation/components/FittedText/FittedText.web')>>,
  Holds<Alike<typeof import('@/packages/foundation/components/LottieView/LottieView'), typeof import('@/packages/foundation/components/LottieView/LottieView.web')>>,
  Holds<Alike<typeof import('@/packages/foundation/components/Shimmer/ShimmerPlaceholder'), typeof import('@/packages/foundation/components/Shimmer/ShimmerPlaceholder.web')>>,
  Holds<Alike<typeof import('@/packages/foundation/components/SvgPicture/SvgPicture'), typeof import('@/packages/foundation/components/SvgPicture/SvgPicture.web')>>,
  Holds<Alike<typeof import('@/packages/foundation/hooks/useKeyboardHeight'), typeof import('@/packages/foundation/hooks/useKeyboardHeight.web')>>,
  Holds<Alike<typeof import('@/packages/foundation/images/iconSource'), typeof import('@/packages/foundation/images/iconSource.web')>>,
  Holds<Alike<typeof import('@/platform/EmbeddedVideo/PlayerPage'), typeof import('@/platform/EmbeddedVideo/PlayerPage.web')>>,
  Holds<Alike<typeof import('@/platform/HtmlView/Document'), typeof import('@/platform/HtmlView/Document.web')>>,
  Holds<Alike<typeof import('@/platform/PdfViewer/Pages'), typeof import('@/platform/PdfViewer/Pages.web')>>,
  Holds<Alike<typeof import('@/platform/QrScanner/Camera'), typeof import('@/platform/QrScanner/Camera.web')>>,
  Holds<Alike<typeof import('@/platform/Video'), typeof import('@/platform/Video.web')>>,
  Holds<Alike<typeof import('@/platform/alert'), typeof import('@/platform/alert.web')>>,
  Holds<Alike<typeof import('@/platform/appHiding'), typeof import('@/platform/appHiding.web')>>,
  Holds<Alike<typeof import('@/platform/appLinks'), typeof import('@/platform/appLinks.web')>>,
  Holds<Alike<typeof import('@/platform/biometrics'), typeof import('@/platform/biometrics.web')>>,
  Holds<Alike<typeof import('@/platform/browserBack'), typeof import('@/platform/browserBack.web')>>,
  Holds<Alike<typeof import('@/platform/clipboard'), typeof import('@/platform/clipboard.web')>>,
  Holds<Alike<typeof import('@/platform/connectionKind'), typeof import('@/platform/connectionKind.web')>>,
  Holds<Alike<typeof import('@/platform/contacts/addressBook'), typeof import('@/platform/contacts/addressBook.web')>>,
  Holds<Alike<typeof import('@/platform/credentialStorage'), typeof import('@/platform/credentialStorage.web')>>,
  Holds<Alike<typeof import('@/platform/deviceLanguage'), typeof import('@/platform/deviceLanguage.web')>>,
  Holds<Alike<typeof import('@/platform/files'), typeof import('@/platform/files.web')>>,
  Holds<Alike<typeof import('@/platform/focusedField'), typeof import('@/platform/focusedField.web')>>,
  Holds<Alike<typeof import('@/platform/hostUrl'), typeof import('@/platform/hostUrl.web')>>,
  Holds<Alike<typeof import('@/platform/identity/LoginPageHost'), typeof import('@/platform/identity/LoginPageHost.web')>>,
  Holds<Alike<typeof import('@/platform/identity/loginPage'), typeof import('@/platform/identity/loginPage.web')>>,
  Holds<Alike<typeof import('@/platform/idle'), typeof import('@/platform/idle.web')>>,
  Holds<Alike<typeof import('@/platform/ModalView/index'), typeof import('@/platform/ModalView/index.web')>>,
  Holds<Alike<typeof import('@/platform/networkState'), typeof import('@/platform/networkState.web')>>,
  Holds<Alike<typeof import('@/platform/openingPicture'), typeof import('@/platform/openingPicture.web')>>,
  Holds<Alike<typeof import('@/platform/permissions/device'), typeof import('@/platform/permissions/device.web')>>,
  Holds<Alike<typeof import('@/platform/randomUuid'), typeof import('@/platform/randomUuid.web')>>,
  Holds<Alike<typeof import('@/platform/secureStorage'), typeof import('@/platform/secureStorage.web')>>,
  Holds<Alike<typeof import('@/platform/share/sheet'), typeof import('@/platform/share/sheet.web')>>,
  Holds<Alike<typeof import('@/platform/tracking'), typeof import('@/platform/tracking.web')>>,
  Holds<Alike<typeof import('@/platform/webView'), typeof import('@/platform/webView.web')>>,
  Holds<Alike<typeof import('@/platform/viewedDocuments'), typeof import('@/platform/viewedDocuments.web')>>,
  Holds<Alike<typeof import('@/platform/webViewCookies'), typeof import('@/platform/webViewCookies.web')>>,
];
