using System.Collections.Concurrent;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace VEM.Engine;

/// <summary>
/// Uploads textures to software OpenGL. A portrait would delay its first frame by 40 ms, nearly all of it for allocating memory. So a
/// background thread with its own context allocates the memory, and the game's thread only copies the pixels. The second context must not
/// do more than that, because the driver sometimes crashes if it copies or draws during a frame.
/// </summary>
sealed unsafe class SoftwareUploader : TextureUploader
{
    const uint Texture2D = 0x0DE1;
    const uint Rgba8 = 0x8058;
    const uint Bgra = 0x80E1;
    const uint UnsignedByte = 0x1401;

    /// <summary>A prepared picture is in memory twice until its upload has ended. Above this size, the next one must wait.</summary>
    const long MostPrepared = 8 << 20;

    readonly delegate* unmanaged<int, uint*, void> glGenTextures = (delegate* unmanaged<int, uint*, void>)SDL_GL_GetProcAddress(
        "glGenTextures"
    );
    readonly delegate* unmanaged<uint, uint, void> glBindTexture = (delegate* unmanaged<uint, uint, void>)SDL_GL_GetProcAddress(
        "glBindTexture"
    );
    readonly delegate* unmanaged<uint, int, uint, int, int, void> glTexStorage2D = (delegate* unmanaged<
        uint,
        int,
        uint,
        int,
        int,
        void>)SDL_GL_GetProcAddress("glTexStorage2D");
    readonly delegate* unmanaged<uint, int, int, int, int, int, uint, uint, nint, void> glTexSubImage2D = (delegate* unmanaged<
        uint,
        int,
        int,
        int,
        int,
        int,
        uint,
        uint,
        nint,
        void>)SDL_GL_GetProcAddress("glTexSubImage2D");
    readonly delegate* unmanaged<uint> glGetError = (delegate* unmanaged<uint>)SDL_GL_GetProcAddress("glGetError");

    readonly GRContext graphics;
    readonly SDL_Window* hidden;
    readonly SDL_GLContextState* context;
    readonly BlockingCollection<TextureUpload> uploads = [];
    readonly Thread worker;
    readonly AutoResetEvent ended = new(initialState: false);
    long prepared;

    SoftwareUploader(GRContext graphics, SDL_Window* hidden, SDL_GLContextState* context)
        : base(graphics)
    {
        this.graphics = graphics;
        this.hidden = hidden;
        this.context = context;
        worker = new Thread(Work) { Name = nameof(SoftwareUploader), IsBackground = true };
        worker.Start();
    }

    /// <summary>Must be called on the thread that draws in the window.</summary>
    /// <returns>Null if a second context can't be created.</returns>
    public static SoftwareUploader? Open(GRContext graphics)
    {
        SDL_Window* window = SDL_GL_GetCurrentWindow();
        SDL_GLContextState* drawing = SDL_GL_GetCurrentContext();
        SDL_Window* hidden = SDL_CreateWindow("", 1, 1, SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_HIDDEN);
        if (hidden is null)
            return null;
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_SHARE_WITH_CURRENT_CONTEXT, 1);
        SDL_GLContextState* context = SDL_GL_CreateContext(hidden);
        SDL_GL_MakeCurrent(window, drawing);
        if (context is not null)
            return new SoftwareUploader(graphics, hidden, context);
        SDL_DestroyWindow(hidden);
        return null;
    }

    public override void Begin(TextureUpload upload) => uploads.Add(upload);

    /// <summary>
    /// Skia would use a different order of colour channels, for which the driver would have to compile all shaders again. It would also let
    /// the driver draw the mipmaps.
    /// </summary>
    public override SKImage? Upload(SKImage pixels, bool withMipmaps, Func<SKImage> read)
    {
        var upload = new TextureUpload(pixels.IsTextureBacked ? null : pixels, read, withMipmaps);
        upload.Prepare(Reserve);
        graphics.ResetContext(GRGlBackendState.TextureBinding);
        return End(upload) ?? base.Upload(pixels, withMipmaps, read);
    }

    public override SKImage? End(TextureUpload upload)
    {
        using (upload)
        {
            if (upload.End() is not { } name)
                return null;
            Interlocked.Add(ref prepared, -upload.Levels[0].Info.BytesSize64);
            ended.Set();
            glBindTexture(Texture2D, name);
            foreach ((int level, SKImage picture) in upload.Levels.Index())
            {
                using SKPixmap pixels = picture.PeekPixels();
                glTexSubImage2D(Texture2D, level, 0, 0, pixels.Width, pixels.Height, Bgra, UnsignedByte, pixels.GetPixels());
            }
            graphics.ResetContext(GRGlBackendState.TextureBinding);
            SKImageInfo form = upload.Levels[0].Info;
            using var texture = new GRBackendTexture(
                form.Width,
                form.Height,
                upload.WithMipmaps,
                new GRGlTextureInfo(Texture2D, name, Rgba8)
            );
            return SKImage.FromAdoptedTexture(graphics, texture, GRSurfaceOrigin.TopLeft, SKColorType.Rgba8888, form.AlphaType);
        }
    }

    void Work()
    {
        SpareProcessor.Take();
        bool canReserve = SDL_GL_MakeCurrent(hidden, context);
        foreach (TextureUpload upload in uploads.GetConsumingEnumerable())
        {
            if (canReserve)
                upload.Prepare(Reserve);
            else
                // The frame that needs the picture uploads it.
                upload.End();
            while (Interlocked.Read(ref prepared) > MostPrepared)
                ended.WaitOne();
        }
        SDL_GL_MakeCurrent(hidden, null);
    }

    uint? Reserve(IReadOnlyList<SKImage> levels)
    {
        if (levels[0].ColorType != SKColorType.Bgra8888)
            return null;
        uint name;
        glGenTextures(1, &name);
        glBindTexture(Texture2D, name);
        // Unlike glTexImage2D, this doesn't block the game's thread while the driver allocates memory.
        glTexStorage2D(Texture2D, levels.Count, Rgba8, levels[0].Width, levels[0].Height);
        glBindTexture(Texture2D, 0);
        if (glGetError() != 0)
            return null;
        Interlocked.Add(ref prepared, levels[0].Info.BytesSize64);
        return name;
    }

    public override void Dispose()
    {
        uploads.CompleteAdding();
        worker.Join();
        uploads.Dispose();
        ended.Dispose();
        SDL_GL_DestroyContext(context);
        SDL_DestroyWindow(hidden);
    }
}
