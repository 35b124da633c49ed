using System.Runtime.InteropServices;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>
/// Plain memory for the pixels of a picture. A large one gets it in large pages: thousands of small ones take longer to come than
/// the picture takes to read, and meanwhile hold up the game's own thread.
/// </summary>
static unsafe class PixelBuffer
{
    const int LargePage = 2 << 20;

    /// <summary>So much of a large page may stay empty: many pictures can lie here at once, on their way to the graphics.</summary>
    const int Waste = LargePage / 4;

    static readonly SKBitmapReleaseDelegate release = static (room, _) => NativeMemory.AlignedFree((void*)room);

    /// <returns>Its pixels are still to be written, all of them.</returns>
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
