using System.Diagnostics;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>
/// The pixels of a picture, held once: in plain memory until they are uploaded or first drawn, then by the graphics alone. Those that
/// can be read again may be taken away while nobody draws them (see <see cref="TextureMemory"/>).
/// </summary>
sealed class Texture : IDisposable
{
    static readonly SKSamplingOptions smooth = new(SKFilterMode.Linear);

    // Mixing two mipmaps would take twice the time.
    static readonly SKSamplingOptions reduced = new(SKFilterMode.Linear, SKMipmapMode.Nearest);

    /// <summary>Stands in for a picture that is drawn after it was given back, or before it has arrived.</summary>
    static readonly SKImage nothing = SKImage.FromPixelCopy(new SKImageInfo(1, 1), new byte[4]);

    /// <summary>The bytes from which a picture is worth getting ready on a background thread.</summary>
    const long Large = 128 << 10;

    readonly Func<float, SKImage>? read;
    SKImage? image;
    SKShader? smoothShader;
    SKShader? reducedShader;
    TextureMemory? holder;
    TextureUpload? upload;

    /// <summary>Only for software OpenGL.</summary>
    DrawnDetail? drawn;

    /// <summary>Whether the last attempt to replace it was for mipmaps: one that failed is not repeated in every frame.</summary>
    bool wantsMipmaps;
    bool isDisposed;

    /// <summary>Pixels that exist nowhere else. They stay as they are.</summary>
    public Texture(SKImage image) => (this.image, Size) = (image, new SKSizeI(image.Width, image.Height));

    /// <summary>Pixels that are read when they are first needed.</summary>
    public Texture(SKSizeI size, Func<SKImage> read) => (Size, this.read) = (size, _ => read());

    /// <summary>Pixels that are read when they are first needed, and with the detail with which they are drawn (see <see cref="Fit"/>).</summary>
    public Texture(SKSizeI size, Func<float, SKImage> read, float detail) =>
        (Size, this.read, Detail, HasDetails) = (size, read, detail, true);

    /// <summary>In the pixels that it has with all its detail.</summary>
    public SKSizeI Size { get; }

    /// <summary>The share of its width and height that its pixels in memory have.</summary>
    public float Detail { get; private set; } = 1;

    /// <summary>Whether it can be read with another detail.</summary>
    public bool HasDetails { get; private set; }

    /// <summary>Whether reading the pixels again is over before a frame is missed.</summary>
    public bool IsQuickToRead { get; init; }

    public bool IsUploaded { get; private set; }

    public bool HasMipmaps { get; private set; }

    public long Bytes => (long)(4L * Size.Width * Size.Height * Detail * Detail) * (HasMipmaps ? 4 : 3) / 3;

    public bool IsLarge => Bytes >= Large;

    /// <summary>Whether it is on its way to the graphics, and not one of a crowd.</summary>
    public bool IsAboutToArrive => upload is not null && holder is { HasFewUploads: true };

    /// <summary>When it was last drawn or read, by the clock of its memory.</summary>
    public double LastShown { get; private set; }

    // Drawing --------------------------------------------------------------------------------------------------------

    /// <summary>For drawing now, on the game's thread; not to be kept.</summary>
    /// <param name="isReduced">
    /// Whether it is drawn at less than half its size. Only then it gets the mipmaps that keep it crisp: they take a
    /// third more memory, and drawing with them takes longer.
    /// </param>
    /// <param name="mayBeLate">Whether a frame that has no time left may go without it.</param>
    public SKImage Image(bool isReduced, bool mayBeLate = true)
    {
        if (isDisposed)
            return nothing;
        Enlist();
        if (holder is null)
            return Read();
        LastShown = holder.Now;
        // A row of cards that appears over three frames is better than one frame that stands still.
        if (!IsUploaded && mayBeLate && (!holder.HasTime || (upload is { IsOver: false } && !holder.HasFewUploads)))
        {
            UploadAhead();
            holder.IsIncomplete = true;
            return nothing;
        }
        if (!IsUploaded || (isReduced && !HasMipmaps))
            Upload(isReduced);
        return Read();
    }

    /// <summary>As <see cref="Image"/>, for meshes.</summary>
    public SKShader Shader(bool isReduced)
    {
        SKImage shown = Image(isReduced);
        ref SKShader? shader = ref isReduced ? ref reducedShader : ref smoothShader;
        return shader ??= shown.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, isReduced ? reduced : smooth);
    }

    /// <summary>Lets a figure's page have the detail with which it is drawn.</summary>
    /// <param name="pixels">How many of the screen fall on one of the picture, along a side.</param>
    /// <returns>Whether it is to be drawn reduced.</returns>
    public bool Fit(float pixels)
    {
        Enlist();
        return drawn?.Fit(pixels) ?? pixels < Detail / 2;
    }

    /// <summary>
    /// To be asked before it is drawn reduced. Software OpenGL draws a large picture as it is until its mipmaps are there, and makes
    /// none when it only shrinks for a moment, as in a popup that opens.
    /// </summary>
    public bool TryReduce()
    {
        Enlist();
        return drawn?.TryReduce() ?? true;
    }

    // Pixels ---------------------------------------------------------------------------------------------------------

    /// <summary>Gets the pixels ready; until the first drawing any thread may do so.</summary>
    public SKImage Read() => image ??= read!(Detail);

    /// <summary>Lets pixels that were read ahead count, although they may never be drawn, and sends them on to the graphics.</summary>
    public void EnlistIfRead()
    {
        if (image is null)
            return;
        Enlist();
        UploadAhead();
    }

    void Enlist()
    {
        if (holder is not null || read is null || GameLoop.Here?.Textures is not { } memory)
            return;
        (holder, LastShown) = (memory, memory.Now);
        drawn = memory.IsSoftware ? new DrawnDetail(this, memory) : null;
        memory.Add(this);
    }

    /// <summary>Frees the pixels; the next drawing reads them again.</summary>
    public void Drop()
    {
        EndUpload();
        holder?.Forget(this);
        DropShaders();
        image?.Dispose();
        (holder, image) = (null, null);
        IsUploaded = HasMipmaps = wantsMipmaps = false;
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

    // Uploads --------------------------------------------------------------------------------------------------------

    /// <summary>What was begun in the background ends here; what is still lacking is done at once.</summary>
    void Upload(bool withMipmaps)
    {
        long begin = Stopwatch.GetTimestamp();
        if (!IsUploaded)
            EndUpload();
        if (!IsUploaded || (withMipmaps && !HasMipmaps))
            // Without graphics, or when they refuse it, it is drawn from plain memory.
            Take(holder!.Uploader?.Upload(Read(), withMipmaps, () => read!(Detail)) ?? Read(), withMipmaps, Detail);
        holder!.Spend(since: begin);
    }

    /// <summary>Gets a picture that is likely to be drawn soon ready on a background thread.</summary>
    public void UploadAhead()
    {
        if (isDisposed || IsUploaded || !IsLarge)
            return;
        Enlist();
        Begin(image, withMipmaps: false, Detail);
    }

    /// <summary>Reads it anew on a background thread, to take the place of what is drawn until then.</summary>
    internal void Replace(bool withMipmaps, float detail)
    {
        if (!IsUploaded || upload is not null || (withMipmaps && wantsMipmaps))
            return;
        Begin(null, withMipmaps, detail);
        wantsMipmaps |= withMipmaps;
    }

    void Begin(SKImage? pixels, bool withMipmaps, float detail)
    {
        if (upload is null && holder?.Uploader is not null)
            upload = holder.UploadAhead(this, new TextureUpload(pixels, () => read!(detail), withMipmaps) { Detail = detail });
    }

    /// <returns>Whether the pixels are on their way to the graphics no more.</returns>
    internal bool TryEndUpload()
    {
        if (upload is { IsOver: true, Detail: var wanted })
        {
            EndUpload();
            // What could not be read again stays as it is.
            HasDetails &= Detail == wanted;
        }
        return upload is null;
    }

    void EndUpload()
    {
        if (upload is not null && holder!.Uploader!.End(upload) is { } uploaded)
            Take(uploaded, upload.WithMipmaps, upload.Detail);
        upload = null;
    }

    void Take(SKImage uploaded, bool withMipmaps, float detail)
    {
        DropShaders();
        if (uploaded != image)
            image?.Dispose();
        long before = Bytes;
        (image, IsUploaded, HasMipmaps, wantsMipmaps) = (uploaded, true, withMipmaps, withMipmaps);
        Detail = detail;
        holder!.Bytes += Bytes - before;
    }
}
