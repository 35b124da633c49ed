using System.Runtime.InteropServices;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>
/// Memory for the pixels of a picture. Large pictures use large memory pages: getting thousands of small pages takes longer than reading
/// the picture, and delays the game's thread.
/// </summary>
static unsafe class PixelBuffer
{
    const int LargePage = 2 << 20;

    /// <summary>How much of a large page may be unused. Many pictures can be here at the same time, before they are uploaded.</summary>
    const int Waste = LargePage / 4;

    static readonly SKBitmapReleaseDelegate release = static (room, _) => NativeMemory.AlignedFree((void*)room);

    /// <returns>A bitmap whose pixels are not initialized, so all of them must be written.</returns>
    public static SKBitmap For(SKImageInfo info)
    {
        long size = info.BytesSize64;
        long inLargePages = (size + LargePage - 1) / LargePage * LargePage;
        if (inLargePages - size <= Waste)
            size = inLargePages;
        if (size < LargePage)
            return new SKBitmap(info);
        void* room = NativeMemory.AlignedAlloc((nuint)size, LargePage);
        NativeHeap.AdviseLargePages(room, (nuint)size);
        var picture = new SKBitmap();
        picture.InstallPixels(info, (nint)room, info.RowBytes, release);
        return picture;
    }
}
