namespace VEM.Title;

/// <summary>
/// How far a download is, as the player reads it. One that was interrupted keeps the size and the unit that it began with,
/// so that the gauge goes on from where it was.
/// </summary>
public sealed class DownloadProgress
{
    const float Least = 0.1f;
    long downloadedByteSize;
    float percent;

    public ByteType Unit { get; private set; }

    /// <summary>The size of the whole.</summary>
    public float Max { get; private set; }

    /// <summary>How much of it is there.</summary>
    public float Size { get; set; }

    /// <param name="missing">The bytes that are still to come.</param>
    public void Begin(SaveManager save, long missing)
    {
        Max = save.GetFloatValue(SaveManager.Key.DownloadMax);
        Unit = (ByteType)save.GetValue(SaveManager.Key.ByteType);
        Size = save.GetFloatValue(SaveManager.Key.DownloadedSize);
        float left = ByteToSelectUnit(missing, Unit);
        if (Max <= 0)
        {
            Unit = ByteType.MB;
            Size = 0;
            Max = left = Math.Max(Least, ByteToSelectUnit(missing, Unit));
            save.SetValue(SaveManager.Key.DownloadMax, Max);
            save.SetValue(SaveManager.Key.ByteType, (int)Unit);
        }
        downloadedByteSize = UnitToByte(Size, Unit);
        // What is missing may have changed since the download began; the gauge reaches its end all the same.
        percent = Max / Math.Max(Least, left + Size);
    }

    public void Add(long bytes)
    {
        downloadedByteSize += bytes;
        Size = Math.Min(Max, ByteToSelectUnit((long)(percent * downloadedByteSize), Unit));
    }

    /// <summary>All is there: the next download is a new one.</summary>
    public void End(SaveManager save)
    {
        Size = 0;
        save.SetValue(SaveManager.Key.DownloadedSize, 0f);
        save.SetValue(SaveManager.Key.DownloadMax, 0f);
        save.SetValue(SaveManager.Key.ByteType, 0);
    }

    static float Factor(ByteType unit) => 1L << (10 * (int)unit);

    /// <summary>In whole units.</summary>
    public static float ByteToSelectUnit(float size, ByteType unit) => MathF.Round(size / Factor(unit), MidpointRounding.AwayFromZero);

    public static long UnitToByte(float size, ByteType unit) => (long)MathF.Round(size * Factor(unit), MidpointRounding.AwayFromZero);
}
