/** Changes a file of the native project in each place. One that isn't there any more ends the build. */
module.exports = (file, places) => {
  for (const [place, code] of places) {
    const changed = file.modResults.contents.replace(place, code);
    if (changed === file.modResults.contents) throw new Error(`${file.modRequest.modName} lacks ${place}`);
    file.modResults.contents = changed;
  }
  return file;
};
