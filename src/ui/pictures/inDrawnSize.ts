/**
 * The content service keeps pictures as editors uploaded them, and makes them as small as this asks for. Other servers
 * ignore it. GIFs stay as they are, since they may move.
 */
export const inDrawnSize = (url: string) => (/\.gif$|\?/i.test(url) ? url : `${url}?w=1200&fm=webp&q=75`);
