export function ShareArticle() {
  return null;
}
