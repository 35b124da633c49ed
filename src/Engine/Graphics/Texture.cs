using System.Diagnostics;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>
/// The pixels of a picture, held once: in plain memory until they are moved or first drawn, then by the graphics alone. Those that
/// can be read again may be taken away while nobody draws them (see <see cref="TextureMemory"/>).
/// </summary>
sealed class Texture : IDisposable
{
    static readonly SKSamplingOptions smooth = new(SKFilterMode.Linear);

    // Mixing two of the smaller copies would take twice the time.
    static readonly SKSamplingOptions reduced = new(SKFilterMode.Linear, SKMipmapMode.Nearest);

    /// <summary>Stands in for a picture that is drawn after it was given back, or before it has arrived.</summary>
    static readonly SKImage nothing = SKImage.FromPixelCopy(new SKImageInfo(1, 1), new byte[4]);

    /// <summary>The bytes from which a picture is worth getting ready beside the game.</summary>
    const long Large = 128 << 10;

    readonly Func<SKImage>? read;
    SKImage? image;
    SKShader? smoothShader;
    SKShader? reducedShader;
    TextureMemory? holder;
    PictureMove? move;
    bool isMoved;
    bool hasSmallerCopies;
    bool wantsSmallerCopies;
    bool isDisposed;

    /// <summary>Pixels that exist nowhere else. They stay as they are.</summary>
    public Texture(SKImage image) => (this.image, Size) = (image, new SKSizeI(image.Width, image.Height));

    /// <summary>Pixels that are read when they are first needed.</summary>
    public Texture(SKSizeI size, Func<SKImage> read) => (Size, this.read) = (size, read);

    public SKSizeI Size { get; }

    /// <summary>Whether reading the pixels again is over before a frame is missed.</summary>
    public bool IsQuickToRead { get; init; }

    public long Bytes => 4L * Size.Width * Size.Height * (hasSmallerCopies ? 4 : 3) / 3;

    public bool IsLarge => Bytes >= Large;

    /// <summary>Whether it is on its way to the graphics, and not one of a crowd.</summary>
    public bool IsAboutToArrive => move is not null && holder is { HasFewMoves: true };

    /// <summary>When it was last drawn or read, by the clock of its memory.</summary>
    public double LastShown { get; private set; }

    /// <summary>For drawing now, on the game's thread; not to be kept.</summary>
    /// <param name="isReduced">
    /// Whether it is drawn at less than half its size. Only then it gets the smaller copies that keep it crisp: they take a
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
        if (isMoved && (hasSmallerCopies || !isReduced))
            return Read();
        // A row of cards that appears over three frames is better than one frame that stands still.
        if (!isMoved && IsLarge && mayBeLate && !holder.HasTime)
        {
            MoveAhead();
            holder.IsIncomplete = true;
            return nothing;
        }
        long begin = Stopwatch.GetTimestamp();
        if (!isMoved)
            EndMove();
        if (!isMoved || (isReduced && !hasSmallerCopies))
            MoveNow(isReduced);
        holder.Spend(since: begin);
        return Read();
    }

    void MoveNow(bool withSmallerCopies)
    {
        if (holder!.Mover?.Move(new PictureMove(isMoved ? null : Read(), read!, withSmallerCopies)) is { } moved)
            image?.Dispose();
        else
            moved = holder.Move(Read(), withSmallerCopies);
        TakeMoved(moved, withSmallerCopies);
    }

    /// <summary>To be asked before it is drawn reduced. A large picture is drawn as it is while its smaller copies are being made.</summary>
    public bool TryReduce()
    {
        Enlist();
        if (hasSmallerCopies || !IsLarge || holder?.Mover is null)
            return true;
        if (isMoved && move is null && !wantsSmallerCopies)
            (move, wantsSmallerCopies) = (holder.MoveAhead(this, new PictureMove(null, read!, withSmallerCopies: true)), true);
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
    public SKImage Read() => image ??= read!();

    /// <summary>Lets pixels that were read ahead count, although they may never be drawn, and sends them on to the graphics.</summary>
    public void EnlistIfRead()
    {
        if (image is null)
            return;
        Enlist();
        MoveAhead();
    }

    /// <summary>Gets a picture ready, beside the game, that is likely to be drawn soon.</summary>
    public void MoveAhead()
    {
        if (isDisposed || isMoved || move is not null || !IsLarge || Memory?.Mover is null)
            return;
        Enlist();
        move = holder?.MoveAhead(this, new PictureMove(image, read!, withSmallerCopies: false));
    }

    /// <returns>Whether the pixels are on their way to the graphics no more.</returns>
    internal bool TryEndMove()
    {
        if (move is { IsOver: true })
            EndMove();
        return move is null;
    }

    void EndMove()
    {
        if (move is not null && holder!.Mover!.End(move) is { } moved)
        {
            image?.Dispose();
            TakeMoved(moved, move.WithSmallerCopies);
        }
        move = null;
    }

    void TakeMoved(SKImage moved, bool withSmallerCopies)
    {
        DropShaders();
        long before = Bytes;
        (image, isMoved, hasSmallerCopies) = (moved, true, withSmallerCopies);
        holder!.Bytes += Bytes - before;
    }

    static TextureMemory? Memory => GameLoop.IsRunning && GameLoop.Current.Context.IsHere ? GameLoop.Current.Textures : null;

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
        EndMove();
        holder?.Forget(this);
        DropShaders();
        image?.Dispose();
        (holder, image) = (null, null);
        isMoved = hasSmallerCopies = wantsSmallerCopies = false;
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
