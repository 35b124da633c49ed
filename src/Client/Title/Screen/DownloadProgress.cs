namespace VEM.Title;

/// <summary>
/// The progress of a download, as the player sees it. After an interruption it keeps its total size and its unit, so that the gauge
/// continues from where it was.
/// </summary>
public sealed class DownloadProgress
{
    const float Least = 0.1f;
    long downloadedByteSize;
    float percent;

    public ByteType Unit { get; private set; }

    /// <summary>The total size, in <see cref="Unit"/>.</summary>
    public float Max { get; private set; }

    /// <summary>The downloaded size, in <see cref="Unit"/>.</summary>
    public float Size { get; set; }

    /// <param name="missing">The number of bytes that must still be downloaded.</param>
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
        // The missing size may have changed since the download began. This factor makes the gauge reach its end nevertheless.
        percent = Max / Math.Max(Least, left + Size);
    }

    public void Add(long bytes)
    {
        downloadedByteSize += bytes;
        Size = Math.Min(Max, ByteToSelectUnit((long)(percent * downloadedByteSize), Unit));
    }

    /// <summary>Forgets the progress, because the download is complete.</summary>
    public void End(SaveManager save)
    {
        Size = 0;
        save.SetValue(SaveManager.Key.DownloadedSize, 0f);
        save.SetValue(SaveManager.Key.DownloadMax, 0f);
        save.SetValue(SaveManager.Key.ByteType, 0);
    }

    static float Factor(ByteType unit) => 1L << (10 * (int)unit);

    /// <summary>Converts a number of bytes to a larger unit, rounded to a whole number.</summary>
    public static float ByteToSelectUnit(float size, ByteType unit) => MathF.Round(size / Factor(unit), MidpointRounding.AwayFromZero);

    public static long UnitToByte(float size, ByteType unit) => (long)MathF.Round(size * Factor(unit), MidpointRounding.AwayFromZero);
}
