using SkiaSharp;

namespace VEM.Engine;

/// <summary>
/// The pixels of a picture, held once: in plain memory until they are first drawn, then by the graphics alone. Those that
/// can be read again may be taken away while nobody draws them (see <see cref="TextureMemory"/>).
/// </summary>
sealed class Texture : IDisposable
{
    // Mixing two of the smaller copies would take twice the time.
    static readonly SKSamplingOptions meshSampling = new(SKFilterMode.Linear, SKMipmapMode.Nearest);

    /// <summary>Stands in for a picture that is drawn after it was given back.</summary>
    static readonly SKImage nothing = SKImage.FromPixelCopy(new SKImageInfo(1, 1), new byte[4]);

    readonly Func<SKImage>? read;
    SKImage? image;
    SKShader? shader;
    TextureMemory? holder;
    bool isMoved;
    bool isDisposed;

    /// <summary>Pixels that exist nowhere else. They stay as they are.</summary>
    public Texture(SKImage image) => (this.image, Size) = (image, new SKSizeI(image.Width, image.Height));

    /// <summary>Pixels that are read when they are first needed.</summary>
    public Texture(SKSizeI size, Func<SKImage> read) => (Size, this.read) = (size, read);

    public SKSizeI Size { get; }

    /// <summary>Whether reading the pixels again is over before a frame is missed.</summary>
    public bool IsQuickToRead { get; init; }

    /// <summary>Whether smaller copies keep the picture crisp far below its drawn size.</summary>
    public bool HasSmallerCopies { get; init; }

    public long Bytes => 4L * Size.Width * Size.Height * (HasSmallerCopies ? 4 : 3) / 3;

    /// <summary>When it was last drawn or read, by the clock of its memory.</summary>
    public double LastShown { get; private set; }

    /// <summary>For drawing now, on the game's thread; not to be kept.</summary>
    public SKImage Image
    {
        get
        {
            if (isDisposed)
                return nothing;
            Enlist();
            if (holder is null)
                return Read();
            LastShown = holder.Now;
            if (!isMoved)
                (image, isMoved) = (holder.Move(Read(), HasSmallerCopies), true);
            return Read();
        }
    }

    /// <summary>For drawing meshes now; not to be kept.</summary>
    public SKShader Shader
    {
        get
        {
            SKImage shown = Image;
            return shader ??= shown.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, meshSampling);
        }
    }

    /// <summary>Gets the pixels ready; until the first drawing any thread may do so.</summary>
    public SKImage Read() => image ??= read!();

    /// <summary>Lets pixels that were read ahead count, although they may never be drawn.</summary>
    public void EnlistIfRead()
    {
        if (image is not null)
            Enlist();
    }

    void Enlist()
    {
        if (holder is not null || read is null || !GameLoop.IsRunning || GameLoop.Current is not { Context.IsHere: true, Textures: { } memory })
            return;
        (holder, LastShown) = (memory, memory.Now);
        memory.Add(this);
    }

    /// <summary>Frees the pixels; the next drawing reads them again.</summary>
    public void Drop()
    {
        holder?.Forget(this);
        shader?.Dispose();
        image?.Dispose();
        (holder, shader, image, isMoved) = (null, null, null, false);
    }

    public void Dispose()
    {
        isDisposed = true;
        Drop();
    }
}
