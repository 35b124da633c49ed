using System.Runtime.InteropServices;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>
/// Plain memory for the pixels of a picture. A large one gets it in large pages: thousands of small ones take longer to come than
/// the picture takes to read, and meanwhile hold up the game's own thread.
/// </summary>
static unsafe class PixelRoom
{
    const int LargePage = 2 << 20;

    /// <summary>A picture keeps its room only until it has moved to the graphics, so a page may well stay half empty.</summary>
    const int WorthLargePage = LargePage / 4;

    static readonly SKBitmapReleaseDelegate release = static (room, _) => NativeMemory.AlignedFree((void*)room);

    /// <returns>Its pixels are still to be written, all of them.</returns>
    public static SKBitmap For(SKImageInfo info)
    {
        if (info.BytesSize64 < WorthLargePage)
            return new SKBitmap(info);
        nuint size = ((nuint)info.BytesSize64 + LargePage - 1) / LargePage * LargePage;
        void* room = NativeMemory.AlignedAlloc(size, LargePage);
        NativeHeap.AdviseLargePages(room, size);
        var picture = new SKBitmap();
        picture.InstallPixels(info, (nint)room, info.RowBytes, release);
        return picture;
    }
}
