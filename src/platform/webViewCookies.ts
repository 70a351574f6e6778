/** Ends every login that a page inside the app has left on this phone. */
export async function removeWebViewCookies() {
  const { default: cookies } = await import('@preeternal/react-native-cookie-manager');
  await cookies.clearAllStores();
}
