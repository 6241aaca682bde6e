// Runs in the browser page that scripts/makeCarPictures.mjs opens.
window.studio = async function studio(vertex, fragment) {
  const canvas = document.createElement('canvas');
  // The drawing buffer is kept so that `shoot` can copy the canvas after drawing. Edges are
  // smoothed there by shrinking a larger picture, not by the context.
  const gl = canvas.getContext('webgl2', { preserveDrawingBuffer: true, antialias: false });
  gl.getExtension('EXT_color_buffer_float');
  // `numbers` filters its 32-bit float textures linearly, which WebGL 2 allows only with this
  // extension.
  gl.getExtension('OES_texture_float_linear');
  const sharp = gl.getExtension('EXT_texture_filter_anisotropic');
  const program = gl.createProgram();
  for (const [type, text] of [
    [gl.VERTEX_SHADER, vertex],
    [gl.FRAGMENT_SHADER, fragment],
  ]) {
    const shader = gl.createShader(type);
    gl.shaderSource(shader, text);
    gl.compileShader(shader);
    if (!gl.getShaderParameter(shader, gl.COMPILE_STATUS)) throw new Error(gl.getShaderInfoLog(shader));
    gl.attachShader(program, shader);
  }
  gl.linkProgram(program);
  if (!gl.getProgramParameter(program, gl.LINK_STATUS)) throw new Error(gl.getProgramInfoLog(program));
  gl.useProgram(program);

  // Maps each sampler name to its texture unit. Units are handed out in the order of first use,
  // and a name that is bound again keeps its unit, so a new texture replaces the old one there.
  const units = {};
  const bind = (name, texture) => {
    units[name] ??= Object.keys(units).length;
    gl.activeTexture(gl.TEXTURE0 + units[name]);
    gl.bindTexture(gl.TEXTURE_2D, texture);
    gl.uniform1i(gl.getUniformLocation(program, name), units[name]);
  };
  // Works on whatever texture is bound to the active unit, so call it straight after `bind` and
  // the upload: the mipmaps are made from the image that is already there.
  const filter = (mips, wrapX = gl.CLAMP_TO_EDGE) => {
    gl.texParameteri(gl.TEXTURE_2D, gl.TEXTURE_MIN_FILTER, mips ? gl.LINEAR_MIPMAP_LINEAR : gl.LINEAR);
    gl.texParameteri(gl.TEXTURE_2D, gl.TEXTURE_MAG_FILTER, gl.LINEAR);
    gl.texParameteri(gl.TEXTURE_2D, gl.TEXTURE_WRAP_S, wrapX);
    gl.texParameteri(gl.TEXTURE_2D, gl.TEXTURE_WRAP_T, gl.CLAMP_TO_EDGE);
    if (mips) gl.generateMipmap(gl.TEXTURE_2D);
    if (mips && sharp) gl.texParameterf(gl.TEXTURE_2D, sharp.TEXTURE_MAX_ANISOTROPY_EXT, 8);
  };
  // `values` holds four numbers per texel, row after row: a table 2 wide and 1 high needs 8.
  const numbers = (name, width, height, values) => {
    bind(name, gl.createTexture());
    gl.texImage2D(
      gl.TEXTURE_2D,
      0,
      gl.RGBA32F,
      width,
      height,
      0,
      gl.RGBA,
      gl.FLOAT,
      new Float32Array(values),
    );
    filter(false);
  };
  const picture = async (name, svg, mips, wrap) => {
    const image = new Image();
    image.src = URL.createObjectURL(new Blob([svg], { type: 'image/svg+xml' }));
    await image.decode();
    // Binding waits until the image is decoded. From here to the end nothing is awaited, so
    // pictures loading at the same time cannot switch the active unit between this bind and the
    // upload.
    bind(name, gl.createTexture());
    gl.pixelStorei(gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL, false);
    gl.texImage2D(gl.TEXTURE_2D, 0, gl.RGBA, gl.RGBA, gl.UNSIGNED_BYTE, image);
    filter(mips, wrap ? gl.REPEAT : undefined);
  };
  // A plain number becomes a float uniform, and an array picks the call by its length: [256, 160]
  // goes through uniform2fv. Arrays must therefore have one to four entries. Integer uniforms need
  // their own call, as in `pass`.
  const set = values => {
    for (const [name, value] of Object.entries(values)) {
      const place = gl.getUniformLocation(program, name);
      if (typeof value === 'number') gl.uniform1f(place, value);
      else gl[`uniform${value.length}fv`](place, value);
    }
  };
  const draw = (width, height) => {
    // In strips: one long call would trip the watchdog of the software renderer.
    gl.enable(gl.SCISSOR_TEST);
    for (let y = 0; y < height; y += 60) {
      // The viewport stays that of the whole picture and only the scissor moves, so the strips
      // join up. A height of 150 is drawn from 0, 60 and 120; the last strip reaches past the edge
      // without effect.
      gl.viewport(0, 0, width, height);
      gl.scissor(0, y, width, 60);
      // No vertex buffer is set up, so the vertex shader has to place the three corners by itself.
      gl.drawArrays(gl.TRIANGLES, 0, 3);
      // Waits for the strip to be done, so that the strips do not pile up into one long piece of
      // work.
      gl.finish();
    }
    gl.disable(gl.SCISSOR_TEST);
  };
  const pass = n => gl.uniform1i(gl.getUniformLocation(program, 'uPass'), n);

  return {
    numbers,
    picture,
    set,
    // Draws pass 1 into a small texture and leaves that bound as `uFloorShade` for later draws. It
    // overwrites `uSize`, which `shoot` sets anew for itself.
    floorShade() {
      const [width, height] = [256, 160];
      const texture = gl.createTexture();
      bind('uFloorShade', texture);
      gl.texImage2D(gl.TEXTURE_2D, 0, gl.RGBA, width, height, 0, gl.RGBA, gl.UNSIGNED_BYTE, null);
      filter(false);
      const target = gl.createFramebuffer();
      gl.bindFramebuffer(gl.FRAMEBUFFER, target);
      gl.framebufferTexture2D(gl.FRAMEBUFFER, gl.COLOR_ATTACHMENT0, gl.TEXTURE_2D, texture, 0);
      gl.activeTexture(gl.TEXTURE0 + units.uFloorShade);
      // The texture is taken off its unit while it is being drawn into, since WebGL refuses to
      // draw when a sampler reads its own target. Its unit stays active through `set` and `draw`,
      // so the bind after them puts it back in the right place.
      gl.bindTexture(gl.TEXTURE_2D, null);
      set({ uSize: [width, height] });
      pass(1);
      draw(width, height);
      gl.bindFramebuffer(gl.FRAMEBUFFER, null);
      gl.bindTexture(gl.TEXTURE_2D, texture);
      pass(0);
    },
    // Draws at `scale` times the size and shrinks the result, which smooths the edges: 800 by 400
    // at scale 2 is drawn as 1600 by 800. Resolves with the encoded file as base64 text, without a
    // data URL prefix.
    async shoot(width, height, scale, quality, type = 'image/webp') {
      canvas.width = width * scale;
      canvas.height = height * scale;
      set({ uSize: [canvas.width, canvas.height], uOffset: [0, 0] });
      draw(canvas.width, canvas.height);
      const small = new OffscreenCanvas(width, height);
      const context = small.getContext('2d');
      context.imageSmoothingQuality = 'high';
      context.drawImage(canvas, 0, 0, width, height);
      const blob = await small.convertToBlob({ type, quality });
      const bytes = new Uint8Array(await blob.arrayBuffer());
      let text = '';
      // Each byte becomes an argument of the call, and engines limit how many there may be. 20,000
      // bytes go in pieces of 8192, 8192 and 3616.
      for (let i = 0; i < bytes.length; i += 8192)
        text += String.fromCharCode(...bytes.subarray(i, i + 8192));
      return btoa(text);
    },
  };
};
