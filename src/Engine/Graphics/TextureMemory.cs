using System.Diagnostics;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>
/// The pictures in memory. Of those that nobody has drawn for a while it keeps only what would be slow to read
/// again, and that only within a budget, so that memory does not grow with the number of screens that a player has seen.
/// </summary>
/// <param name="graphics">The graphics card's context; null if pictures are drawn in main memory.</param>
public sealed class TextureMemory(GRContext? graphics, long budget = 96 << 20) : IDisposable
{
    /// <summary>Seconds without being drawn after which a picture may go. Frames of a blink or a flip book are back sooner.</summary>
    const double Idle = 4;

    /// <summary>
    /// How far pictures in use may exceed the budget before hidden ones go. A frame waits for each that comes back, and a
    /// movie holds its later scenes with good reason.
    /// </summary>
    const double Overdraft = 1.35;

    const double TidyPause = 0.5;

    /// <summary>Bytes from which a page is that of a standing portrait.</summary>
    const long Portrait = 5 << 20;

    /// <summary>How large most portraits stand on the stage, for each pixel of theirs.</summary>
    const float UsualSize = 0.7f;

    /// <summary>Seconds for which a large built-in picture stays while there is room: a frame would wait for its return.</summary>
    internal const double LongIdle = 60;

    /// <summary>What one frame may spend on reading and uploading pictures before the others wait for the next.</summary>
    static readonly TimeSpan TimeForUploads = TimeSpan.FromMilliseconds(6);

    readonly HashSet<Texture> held = [];
    readonly List<Texture> idle = [];
    readonly List<Texture> uploading = [];
    TimeSpan spent;
    double nextTidy;
    bool hasFreed;

    public long Bytes { get; internal set; }

    /// <summary>What is left for pictures that merely may be wanted again.</summary>
    public long Room => budget - Bytes;

    /// <summary>Whether the last frame lacked a picture that had yet to reach the graphics, or something else for want of time.</summary>
    public bool WasIncomplete { get; private set; }

    /// <summary>The same of the frame that is being drawn.</summary>
    internal bool IsIncomplete { get; set; }

    internal TextureUploader? Uploader { get; init; } = graphics is null ? null : new TextureUploader(graphics);

    /// <summary>Whether the graphics have no memory of their own (see <see cref="SoftwareOpenGL"/>).</summary>
    internal bool IsSoftware { get; init; }

    /// <summary>The pixels of the window for each unit of the stage.</summary>
    internal float PixelScale { get; set; } = 1;

    /// <summary>The bytes of all pictures that have left it.</summary>
    internal long Freed { get; private set; }

    /// <summary>When the last of them left.</summary>
    internal double LastFreed { get; private set; }

    internal double Now { get; private set; }

    internal bool HasFewUploads => uploading.Count <= 3;

    internal bool HasTime => graphics is null || spent < TimeForUploads;

    /// <param name="since">A timestamp of the stopwatch.</param>
    internal void Spend(long since) => spent += Stopwatch.GetElapsedTime(since);

    /// <summary>
    /// With what detail a figure's page is read before anybody has drawn it. Where the graphics have memory of their own there is
    /// nothing to be saved, and a small page is not worth a second reading.
    /// </summary>
    internal float FirstDetail(long bytes) => IsSoftware && bytes >= Portrait ? DrawnDetail.For(UsualSize * PixelScale) : 1;

    internal void Add(Texture texture)
    {
        if (held.Add(texture))
            Bytes += texture.Bytes;
    }

    internal TextureUpload UploadAhead(Texture texture, TextureUpload upload)
    {
        uploading.Add(texture);
        Uploader!.Begin(upload);
        return upload;
    }

    internal void Forget(Texture texture)
    {
        if (!held.Remove(texture))
            return;
        Bytes -= texture.Bytes;
        Freed += texture.Bytes;
        hasFreed = true;
        LastFreed = Now;
    }

    /// <summary>To be called between two frames.</summary>
    /// <param name="now">Seconds.</param>
    public void Tidy(double now)
    {
        Now = now;
        (WasIncomplete, IsIncomplete) = (IsIncomplete, false);
        EndUploads();
        spent = TimeSpan.Zero;
        if (now >= nextTidy)
        {
            nextTidy = now + TidyPause;
            DropIdle();
            graphics?.PurgeUnusedResources((long)(Idle * 1000));
        }
        // Skia keeps freed textures for others of exactly their size, which hardly ever come. Those of software OpenGL are
        // not its own, and the layers that it would lose as well are wanted again in the next frame.
        if (hasFreed && !IsSoftware)
            graphics?.PurgeUnlockedResources(scratchResourcesOnly: true);
        hasFreed = false;
    }

    void EndUploads()
    {
        for (int i = 0; i < uploading.Count && HasTime; i++)
        {
            long begin = Stopwatch.GetTimestamp();
            if (uploading[i].TryEndUpload())
                uploading.RemoveAt(i--);
            Spend(since: begin);
        }
    }

    void DropIdle()
    {
        foreach (Texture texture in held)
        {
            if (Now - texture.LastShown > Idle)
                idle.Add(texture);
        }
        // What is quick to read goes first.
        idle.Sort(static (a, b) => (!a.IsQuickToRead, a.LastShown).CompareTo((!b.IsQuickToRead, b.LastShown)));
        foreach (Texture texture in idle)
        {
            bool isCheap = texture.IsQuickToRead && (!texture.IsLarge || Room < 0 || Now - texture.LastShown > LongIdle);
            if (isCheap || Bytes > budget * Overdraft)
                texture.Drop();
        }
        idle.Clear();
    }

    /// <summary>Pictures outlive the graphics that have drawn them.</summary>
    public void Dispose()
    {
        foreach (Texture texture in held.ToArray())
            texture.Drop();
        Uploader?.Dispose();
    }
}
