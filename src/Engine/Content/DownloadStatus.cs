/*
 * Computes a download's progress; with no bytes to load, it jumps from 0 to 1 at IsDone.
 */
namespace VEM.Engine;

public readonly record struct DownloadStatus(long TotalBytes, long DownloadedBytes, bool IsDone)
{
    /// <summary>The progress from 0 to 1.</summary>
    public float Percent =>
        TotalBytes > 0 ? (float)((double)DownloadedBytes / TotalBytes)
        : IsDone ? 1
        : 0;
}
