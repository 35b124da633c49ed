using System.Diagnostics;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>
/// The pixels of a picture. They are in main memory until they are uploaded or first drawn, and after that only in the memory of the
/// graphics. If they can be read again, they can be freed while they are not visible (see <see cref="TextureMemory"/>).
/// </summary>
sealed class Texture : IDisposable
{
    static readonly SKSamplingOptions smooth = new(SKFilterMode.Linear);

    static readonly SKSamplingOptions reduced = new(SKFilterMode.Linear, SKMipmapMode.Nearest);

    /// <summary>Replaces a picture that has been disposed of or isn't available yet.</summary>
    static readonly SKImage nothing = SKImage.FromPixelCopy(new SKImageInfo(1, 1), new byte[4]);

    /// <summary>From this many bytes on, it is worthwhile to prepare a picture on a background thread.</summary>
    const long Large = 128 << 10;

    readonly Func<float, SKImage>? read;
    SKImage? image;
    SKShader? smoothShader;
    SKShader? reducedShader;
    TextureMemory? holder;
    TextureUpload? upload;

    /// <summary>Only used with software OpenGL.</summary>
    DrawnDetail? drawn;

    /// <summary>Whether the last attempt to replace the pixels was for mipmaps. A failed one isn't repeated in every frame.</summary>
    bool wantsMipmaps;
    bool isDisposed;

    /// <summary>For pixels that exist nowhere else, so they are never freed.</summary>
    public Texture(SKImage image) => (this.image, Size) = (image, new SKSizeI(image.Width, image.Height));

    /// <summary>For pixels that are read when they are needed.</summary>
    public Texture(SKSizeI size, Func<SKImage> read) => (Size, this.read) = (size, _ => read());

    /// <summary>For pixels that are read when they are needed, and only with the necessary detail (see <see cref="Fit"/>).</summary>
    public Texture(SKSizeI size, Func<float, SKImage> read, float detail)
    {
        Size = size;
        this.read = read;
        Detail = detail;
        HasDetails = true;
    }

    /// <summary>The size in pixels at full detail.</summary>
    public SKSizeI Size { get; }

    /// <summary>The width and height of the pixels in memory, as a fraction of the full size.</summary>
    public float Detail { get; private set; } = 1;

    /// <summary>Whether it can be read with a different level of detail.</summary>
    public bool HasDetails { get; private set; }

    /// <summary>Whether the pixels can be read again without delaying a frame.</summary>
    public bool IsQuickToRead { get; init; }

    public bool IsUploaded { get; private set; }

    /// <summary>Whether it is certain that the next frame can draw it, however little time it has.</summary>
    public bool IsAtHand => IsUploaded || GameLoop.Here?.Textures is null;

    public bool HasMipmaps { get; private set; }

    public long Bytes => (long)(4L * Size.Width * Size.Height * Detail * Detail) * (HasMipmaps ? 4 : 3) / 3;

    public bool IsLarge => Bytes >= Large;

    /// <summary>Thin outlines fray without a blend between two mipmaps, but only a graphics card has the time for it.</summary>
    SKSamplingOptions Reduced => holder is { IsOnCard: true } ? Painter.Reduced : reduced;

    /// <summary>Whether it is being uploaded, and not together with many others.</summary>
    public bool IsAboutToArrive => upload is not null && holder is { HasFewUploads: true };

    /// <summary>When it was last drawn or read, in the time of its <see cref="TextureMemory"/>.</summary>
    public double LastShown { get; private set; }

    // Drawing --------------------------------------------------------------------------------------------------------

    /// <summary>The image for drawing immediately, on the game's thread. Don't keep it.</summary>
    /// <param name="isReduced">
    /// Whether it is drawn at less than half its size. Only then it needs mipmaps to look sharp. They take a third more memory, and slow
    /// down the drawing.
    /// </param>
    /// <param name="mayBeLate">Whether it can be left out if the frame has no time left.</param>
    public SKImage Image(bool isReduced, bool mayBeLate = true)
    {
        if (isDisposed)
            return nothing;
        Enlist();
        if (holder is null)
            return Read();
        LastShown = holder.Now;
        if (!IsUploaded && mayBeLate && (!holder.HasTime || IsOneOfMany))
            return ShowLater();
        if (!IsUploaded || (isReduced && !HasMipmaps))
            Upload(isReduced);
        return Read();
    }

    /// <summary>
    /// Whether it is being uploaded together with many others. It is better to show a row of cards over three frames than to delay one frame.
    /// </summary>
    bool IsOneOfMany => upload is { IsOver: false } && holder is { HasFewUploads: false };

    SKImage ShowLater()
    {
        UploadAhead();
        holder!.IsIncomplete = true;
        return nothing;
    }

    /// <summary>Like <see cref="Image"/>, for meshes.</summary>
    public SKShader Shader(bool isReduced)
    {
        SKImage shown = Image(isReduced);
        ref SKShader? shader = ref isReduced ? ref reducedShader : ref smoothShader;
        return shader ??= shown.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, isReduced ? Reduced : smooth);
    }

    /// <summary>Adapts the detail of a figure's page to the size at which it is drawn.</summary>
    /// <param name="pixels">How many screen pixels there are for one pixel of the picture, in one direction.</param>
    /// <returns>Whether it should be drawn with mipmaps.</returns>
    public bool Fit(float pixels)
    {
        Enlist();
        return drawn?.Fit(pixels) ?? pixels < Detail / 2;
    }

    /// <summary>
    /// Must be called before the texture is drawn with mipmaps. With software OpenGL, large pictures are drawn without them until they are
    /// ready. They are not created if the picture is small only for a moment, as in a popup that opens.
    /// </summary>
    public bool TryReduce()
    {
        Enlist();
        return drawn?.TryReduce() ?? true;
    }

    // Pixels ---------------------------------------------------------------------------------------------------------

    /// <summary>Reads the pixels. Until it is first drawn, this can be called on any thread.</summary>
    public SKImage Read() => image ??= read!(Detail);

    /// <summary>
    /// Adds pixels that were read in advance to the memory's budget, even if they are never drawn, and starts the upload.
    /// </summary>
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

    /// <summary>Frees the pixels. They are read again when the texture is next drawn.</summary>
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

    /// <summary>Finishes an upload that was started in the background. Whatever is missing is done immediately.</summary>
    void Upload(bool withMipmaps)
    {
        long begin = Stopwatch.GetTimestamp();
        if (!IsUploaded)
            EndUpload();
        if (!IsUploaded || (withMipmaps && !HasMipmaps))
            // Without OpenGL, or if the upload fails, it is drawn from main memory.
            Take(holder!.Uploader?.Upload(Read(), withMipmaps, () => read!(Detail)) ?? Read(), withMipmaps, Detail);
        holder!.Spend(since: begin);
    }

    /// <summary>Prepares a picture that will probably be drawn soon on a background thread.</summary>
    public void UploadAhead()
    {
        if (isDisposed || IsUploaded || !IsLarge)
            return;
        Enlist();
        Begin(image, withMipmaps: false, Detail);
    }

    /// <summary>Reads the pixels again on a background thread. Until they are ready, the old ones are drawn.</summary>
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

    /// <returns>Whether the upload is over.</returns>
    internal bool TryEndUpload()
    {
        if (upload is { IsOver: true, Detail: var wanted })
        {
            // The picture was requested while the figure was small on the screen, and the figure has become larger since.
            bool isOutgrown = wanted < Detail && drawn?.Suffices(wanted) == false;
            EndUpload(isOutgrown);
            // If it can't be read again, it stays as it is.
            HasDetails &= isOutgrown || Detail == wanted;
        }
        return upload is null;
    }

    void EndUpload(bool isUnwanted = false)
    {
        if (upload is not null && holder!.Uploader!.End(upload) is { } uploaded)
        {
            if (isUnwanted)
                uploaded.Dispose();
            else
                Take(uploaded, upload.WithMipmaps, upload.Detail);
        }
        upload = null;
    }

    void Take(SKImage uploaded, bool withMipmaps, float detail)
    {
        DropShaders();
        if (uploaded != image)
            image?.Dispose();
        long before = Bytes;
        holder!.IsUnsettled |= IsUploaded;
        image = uploaded;
        IsUploaded = true;
        HasMipmaps = withMipmaps;
        wantsMipmaps = withMipmaps;
        Detail = detail;
        holder.Bytes += Bytes - before;
    }
}
