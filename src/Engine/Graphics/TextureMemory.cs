using System.Diagnostics;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>
/// Manages the pictures in memory. Pictures that have not been drawn for a while are kept only if reading them again would be slow, and
/// only within a budget. So the memory doesn't grow with the number of screens that the player has seen.
/// </summary>
/// <param name="graphics">The graphics card's context; null if pictures are drawn in main memory.</param>
public sealed class TextureMemory(GRContext? graphics, long budget = 96 << 20) : IDisposable
{
    /// <summary>
    /// How many seconds a picture must not have been drawn before it can be freed. Blinking pictures and frames of an animation return
    /// sooner.
    /// </summary>
    const double Idle = 4;

    /// <summary>
    /// How far the pictures in use can exceed the budget before hidden ones are freed. A frame must wait for each that is needed again, and
    /// movies keep pictures for their later scenes.
    /// </summary>
    const double Overdraft = 1.35;

    const double TidyPause = 0.5;

    /// <summary>Texture pages from this size on are those of full portraits.</summary>
    const long Portrait = 5 << 20;

    /// <summary>The usual size of portraits on the stage, relative to their pixels.</summary>
    const float UsualSize = 0.7f;

    /// <summary>
    /// How many seconds large built-in pictures are kept if there is enough memory, because reading them again would delay a frame.
    /// </summary>
    internal const double LongIdle = 60;

    /// <summary>How much time a frame can spend on reading and uploading pictures before the others must wait for the next one.</summary>
    static readonly TimeSpan timeForUploads = TimeSpan.FromMilliseconds(6);

    readonly HashSet<Texture> held = [];
    readonly List<Texture> idle = [];
    readonly List<Texture> uploading = [];
    TimeSpan spent;
    double nextTidy;
    bool hasFreed;

    public long Bytes { get; internal set; }

    /// <summary>The memory that is left for pictures that might be needed again.</summary>
    public long Room => budget - Bytes;

    /// <summary>
    /// Whether something was missing in the last frame: a picture that was not uploaded yet, or something else for lack of time.
    /// </summary>
    public bool WasIncomplete { get; private set; }

    /// <summary>Whether something is missing in the current frame.</summary>
    public bool IsIncomplete { get; internal set; }

    /// <summary>Whether a picture looks better in the next frame than in the last one, or will do so soon.</summary>
    internal bool IsUnsettled { get; set; }

    internal TextureUploader? Uploader { get; init; } = graphics is null ? null : new TextureUploader(graphics);

    /// <summary>Whether the graphics use main memory (see <see cref="SoftwareOpenGL"/>).</summary>
    internal bool IsSoftware { get; init; }

    /// <summary>Whether a graphics card holds and draws them.</summary>
    internal bool IsOnCard => graphics is not null && !IsSoftware;

    /// <summary>Window pixels per stage unit.</summary>
    internal float PixelScale { get; set; } = 1;

    /// <summary>The total size of all pictures that have been freed.</summary>
    internal long Freed { get; private set; }

    /// <summary>When the last picture was freed.</summary>
    internal double LastFreed { get; private set; }

    internal double Now { get; private set; }

    internal bool HasFewUploads => uploading.Count <= 3;

    internal bool HasTime => graphics is null || spent < timeForUploads;

    /// <param name="since">A timestamp of the stopwatch.</param>
    internal void Spend(long since) => spent += Stopwatch.GetElapsedTime(since);

    /// <summary>
    /// The detail with which a figure's page is read before it has been drawn. With a graphics card nothing can be saved, and small pages
    /// are not worth reading twice.
    /// </summary>
    internal float FirstDetail(long bytes) => IsSoftware && bytes >= Portrait ? DrawnDetail.For(UsualSize * PixelScale) : 1;

    internal void Add(Texture texture)
    {
        if (!held.Add(texture))
            return;
        Bytes += texture.Bytes;
        // Free memory soon: a battle loads all of its pictures together, and those of the last screen would stay beside them until the next
        // regular clean-up.
        if (Room < 0)
            nextTidy = Now;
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

    /// <summary>Must be called between two frames.</summary>
    /// <param name="now">The time in seconds.</param>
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
        // Skia keeps freed textures for new ones of exactly the same size, which are rare. Textures of software OpenGL don't belong to
        // Skia, and it would also free the layers that the next frame needs again.
        if (hasFreed && !IsSoftware)
            graphics?.PurgeUnlockedResources(scratchResourcesOnly: true);
        hasFreed = false;
    }

    /// <summary>Frees all pixels that can be read again. What is drawn next reads them anew.</summary>
    public void DropAll()
    {
        foreach (Texture texture in held.ToArray())
            texture.Drop();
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
        // Pictures that can be read quickly are freed first.
        idle.Sort(static (a, b) => (!a.IsQuickToRead, a.LastShown).CompareTo((!b.IsQuickToRead, b.LastShown)));
        foreach (Texture texture in idle)
        {
            bool isCheap = texture.IsQuickToRead && (!texture.IsLarge || Room < 0 || Now - texture.LastShown > LongIdle);
            if (isCheap || Bytes > budget * Overdraft)
                texture.Drop();
        }
        idle.Clear();
    }

    /// <summary>Pictures can still be used after the graphics that have drawn them are gone.</summary>
    public void Dispose()
    {
        DropAll();
        Uploader?.Dispose();
    }
}
