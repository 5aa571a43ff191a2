export function ArticleOperation() {
  return null;
}
