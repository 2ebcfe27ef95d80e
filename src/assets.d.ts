/** The bundler turns a picture into an asset id on phones and into a record with its address in browsers. */
declare module '*.png' {
  const image: number;
  export default image;
}
declare module '*.jpg' {
  const image: number;
  export default image;
}
/** A font becomes its address; only browsers import fonts. */
declare module '*.woff2' {
  const address: string;
  export default address;
}
