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

    /// <summary>The shares of its width and height that a figure's page may be held with.</summary>
    static readonly float[] details = [0.25f, 0.5f, 0.75f, 1];

    /// <summary>Seconds for which a picture must have been drawn smaller than it is before it is made ready for that.</summary>
    const double Settled = 0.3;

    /// <summary>A longer pause between two reduced drawings makes the second a new beginning.</summary>
    const double Moment = 0.1;

    readonly Func<float, SKImage>? read;
    SKImage? image;
    SKShader? smoothShader;
    SKShader? reducedShader;
    TextureMemory? holder;
    TextureUpload? upload;
    bool isUploaded;
    bool hasMipmaps;
    bool wantsMipmaps;
    bool canFit;
    bool isDisposed;

    /// <summary>When all its detail, or all its pixels, were last needed.</summary>
    double needed;

    /// <summary>When it was last to be drawn reduced.</summary>
    double lastReduced;

    /// <summary>Pixels that exist nowhere else. They stay as they are.</summary>
    public Texture(SKImage image) => (this.image, Size) = (image, new SKSizeI(image.Width, image.Height));

    /// <summary>Pixels that are read when they are first needed.</summary>
    public Texture(SKSizeI size, Func<SKImage> read) => (Size, this.read) = (size, _ => read());

    /// <summary>Pixels that are read when they are first needed, and with the detail with which they are drawn (see <see cref="Fit"/>).</summary>
    public Texture(SKSizeI size, Func<float, SKImage> read, float detail) => (Size, this.read, Detail, canFit) = (size, read, detail, true);

    /// <summary>In the pixels that it has with all its detail.</summary>
    public SKSizeI Size { get; }

    /// <summary>The share of its width and height that its pixels in memory have.</summary>
    public float Detail { get; private set; } = 1;

    /// <summary>Whether reading the pixels again is over before a frame is missed.</summary>
    public bool IsQuickToRead { get; init; }

    public long Bytes => (long)(4L * Size.Width * Size.Height * Detail * Detail) * (hasMipmaps ? 4 : 3) / 3;

    public bool IsLarge => Bytes >= Large;

    /// <summary>Whether it is on its way to the graphics, and not one of a crowd.</summary>
    public bool IsAboutToArrive => upload is not null && holder is { HasFewUploads: true };

    /// <summary>When it was last drawn or read, by the clock of its memory.</summary>
    public double LastShown { get; private set; }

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
        if (isUploaded && (hasMipmaps || !isReduced))
            return Read();
        // A row of cards that appears over three frames is better than one frame that stands still.
        if (!isUploaded && mayBeLate && (!holder.HasTime || (upload is { IsOver: false } && !holder.HasFewUploads)))
        {
            UploadAhead();
            holder.IsIncomplete = true;
            return nothing;
        }
        long begin = Stopwatch.GetTimestamp();
        if (!isUploaded)
            EndUpload();
        if (!isUploaded || (isReduced && !hasMipmaps))
            UploadNow(isReduced);
        holder.Spend(since: begin);
        return Read();
    }

    void UploadNow(bool withMipmaps)
    {
        if (holder!.Uploader?.Upload(NewUpload(isUploaded ? null : Read(), withMipmaps, Detail)) is { } uploaded)
            image?.Dispose();
        else
            uploaded = holder.Upload(Read(), withMipmaps);
        TakeUploaded(uploaded, withMipmaps, Detail);
    }

    TextureUpload NewUpload(SKImage? pixels, bool withMipmaps, float detail) =>
        new(pixels, () => read!(detail), withMipmaps) { Detail = detail };

    /// <summary>The least detail that shows no loss when so many pixels of the screen fall on one of the picture.</summary>
    public static float DetailFor(float pixels) =>
        Array.Find(details, detail => detail * 1.07f >= pixels) is > 0 and var detail ? detail : 1;

    /// <summary>
    /// Lets a figure's page have the detail with which it is drawn. It is drawn as it is while that is being read; most figures
    /// stand at two thirds of their size, and would take twice the memory.
    /// </summary>
    /// <param name="pixels">How many of the screen fall on one of the picture, along a side.</param>
    /// <returns>Whether it is to be drawn reduced.</returns>
    public bool Fit(float pixels)
    {
        float detail = DetailFor(pixels);
        if (holder is not null && (!isUploaded || (detail >= Detail && pixels >= Detail / 2)))
            needed = holder.Now;
        bool isFit = detail == Detail || !canFit || holder?.Uploader is null;
        if (!isFit && isUploaded && upload is null && (detail > Detail || holder!.Now - needed > Settled))
            upload = holder!.UploadAhead(this, NewUpload(null, withMipmaps: false, detail));
        return isFit && pixels < Detail / 2 && TryReduce();
    }

    /// <summary>
    /// To be asked before it is drawn reduced. A large picture is drawn as it is until its mipmaps are there, and gets none
    /// when it only shrinks for a moment, as in a popup that opens.
    /// </summary>
    public bool TryReduce()
    {
        Enlist();
        if (hasMipmaps || !IsLarge || holder?.Uploader is null)
            return true;
        if (holder.Now - lastReduced > Moment)
            needed = holder.Now;
        lastReduced = holder.Now;
        if (isUploaded && upload is null && !wantsMipmaps && holder.Now - needed > Settled)
            (upload, wantsMipmaps) = (holder.UploadAhead(this, NewUpload(null, withMipmaps: true, Detail)), true);
        return false;
    }

    /// <summary>As <see cref="Image"/>, for meshes.</summary>
    public SKShader Shader(bool isReduced)
    {
        SKImage shown = Image(isReduced);
        ref SKShader? shader = ref isReduced ? ref reducedShader : ref smoothShader;
        return shader ??= shown.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, isReduced ? reduced : smooth);
    }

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

    /// <summary>Uploads a picture on a background thread that is likely to be drawn soon.</summary>
    public void UploadAhead()
    {
        if (isDisposed || isUploaded || upload is not null || !IsLarge || Memory?.Uploader is null)
            return;
        Enlist();
        upload = holder?.UploadAhead(this, NewUpload(image, withMipmaps: false, Detail));
    }

    /// <returns>Whether the pixels are on their way to the graphics no more.</returns>
    internal bool TryEndUpload()
    {
        if (upload is { IsOver: true, Detail: var wanted })
        {
            EndUpload();
            // What could not be read again stays as it is.
            canFit &= Detail == wanted;
        }
        return upload is null;
    }

    void EndUpload()
    {
        if (upload is not null && holder!.Uploader!.End(upload) is { } uploaded)
        {
            image?.Dispose();
            TakeUploaded(uploaded, upload.WithMipmaps, upload.Detail);
        }
        upload = null;
    }

    void TakeUploaded(SKImage uploaded, bool withMipmaps, float detail)
    {
        DropShaders();
        long before = Bytes;
        (image, isUploaded, hasMipmaps, wantsMipmaps) = (uploaded, true, withMipmaps, withMipmaps);
        Detail = detail;
        holder!.Bytes += Bytes - before;
    }

    static TextureMemory? Memory => GameLoop.Here?.Textures;

    void Enlist()
    {
        if (holder is not null || read is null || Memory is not { } memory)
            return;
        (holder, LastShown) = (memory, memory.Now);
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
        isUploaded = hasMipmaps = wantsMipmaps = false;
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
