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

    static readonly SKBitmapReleaseDelegate release = static (room, _) => NativeMemory.AlignedFree((void*)room);

    /// <returns>Its pixels are still to be written, all of them.</returns>
    public static SKBitmap For(SKImageInfo info)
    {
        if (info.BytesSize64 < LargePage)
            return new SKBitmap(info);
        void* room = NativeMemory.AlignedAlloc((nuint)info.BytesSize64, LargePage);
        NativeHeap.AdviseLargePages(room, (nuint)info.BytesSize64);
        var picture = new SKBitmap();
        picture.InstallPixels(info, (nint)room, info.RowBytes, release);
        return picture;
    }
}
