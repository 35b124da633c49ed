using SkiaSharp;

namespace VEM.Engine;

/// <summary>
/// The pixels of a picture, held once: in plain memory until they are first drawn, then by the graphics alone. Those that
/// can be read again may be taken away while nobody draws them (see <see cref="TextureMemory"/>).
/// </summary>
sealed class Texture : IDisposable
{
    static readonly SKSamplingOptions smooth = new(SKFilterMode.Linear);

    // Mixing two of the smaller copies would take twice the time.
    static readonly SKSamplingOptions reduced = new(SKFilterMode.Linear, SKMipmapMode.Nearest);

    /// <summary>Stands in for a picture that is drawn after it was given back.</summary>
    static readonly SKImage nothing = SKImage.FromPixelCopy(new SKImageInfo(1, 1), new byte[4]);

    readonly Func<SKImage>? read;
    SKImage? image;
    SKShader? smoothShader;
    SKShader? reducedShader;
    TextureMemory? holder;
    bool isMoved;
    bool hasSmallerCopies;
    bool isDisposed;

    /// <summary>Pixels that exist nowhere else. They stay as they are.</summary>
    public Texture(SKImage image) => (this.image, Size) = (image, new SKSizeI(image.Width, image.Height));

    /// <summary>Pixels that are read when they are first needed.</summary>
    public Texture(SKSizeI size, Func<SKImage> read) => (Size, this.read) = (size, read);

    public SKSizeI Size { get; }

    /// <summary>Whether reading the pixels again is over before a frame is missed.</summary>
    public bool IsQuickToRead { get; init; }

    public long Bytes => 4L * Size.Width * Size.Height * (hasSmallerCopies ? 4 : 3) / 3;

    /// <summary>When it was last drawn or read, by the clock of its memory.</summary>
    public double LastShown { get; private set; }

    /// <summary>For drawing now, on the game's thread; not to be kept.</summary>
    /// <param name="isReduced">
    /// Whether it is drawn at less than half its size. Only then it gets the smaller copies that keep it crisp: they take a
    /// third more memory, and drawing with them takes longer.
    /// </param>
    public SKImage Image(bool isReduced)
    {
        if (isDisposed)
            return nothing;
        Enlist();
        if (holder is null)
            return Read();
        LastShown = holder.Now;
        if (!isMoved || (isReduced && !hasSmallerCopies))
        {
            DropShaders();
            image = holder.Move(Read(), isReduced);
            long before = Bytes;
            (isMoved, hasSmallerCopies) = (true, isReduced);
            holder.Bytes += Bytes - before;
        }
        return Read();
    }

    /// <summary>As <see cref="Image"/>, for meshes.</summary>
    public SKShader Shader(bool isReduced)
    {
        SKImage shown = Image(isReduced);
        ref SKShader? shader = ref isReduced ? ref reducedShader : ref smoothShader;
        return shader ??= shown.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, isReduced ? reduced : smooth);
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
        if (
            holder is not null
            || read is null
            || !GameLoop.IsRunning
            || GameLoop.Current is not { Context.IsHere: true, Textures: { } memory }
        )
            return;
        (holder, LastShown) = (memory, memory.Now);
        memory.Add(this);
    }

    /// <summary>Frees the pixels; the next drawing reads them again.</summary>
    public void Drop()
    {
        holder?.Forget(this);
        DropShaders();
        image?.Dispose();
        (holder, image, isMoved, hasSmallerCopies) = (null, null, false, false);
    }

    void DropShaders()
    {
        smoothShader?.Dispose();
        reducedShader?.Dispose();
        (smoothShader, reducedShader) = (null, null);
    }

    public void Dispose()
    {
        isDisposed = true;
        Drop();
    }
}
