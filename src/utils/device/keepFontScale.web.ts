// A browser has its own zoom; texts are drawn as they are.
export {};
