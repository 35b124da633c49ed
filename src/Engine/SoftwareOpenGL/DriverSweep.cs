using SkiaSharp;
using static SDL.SDL3;

namespace VEM.Engine;

/// <summary>
/// Makes software OpenGL let go of freed pictures. It has a row of slots for work under way, and a slot holds on to the
/// pictures of its last job until it gets another. Only a frame with many layers reaches the later slots, so what such a frame
/// has drawn would stay for good: 40 MB of portraits after the home screen. Tiny jobs behind a real frame fill them all.
/// </summary>
sealed unsafe class DriverSweep(GRContext graphics) : IDisposable
{
    const int Jobs = 12;

    /// <summary>Fewer freed bytes are not worth the jobs' time.</summary>
    const long Worthwhile = 4 << 20;

    readonly delegate* unmanaged<void> glFlush = (delegate* unmanaged<void>)SDL_GL_GetProcAddress("glFlush");
    readonly SKSurface scrap = SKSurface.Create(graphics, budgeted: false, new SKImageInfo(1, 1, SKColorType.Rgba8888));
    long swept;

    /// <summary>To be called when a frame has been handed over, and before it is waited for.</summary>
    /// <param name="freed">The bytes of all pictures that were freed so far.</param>
    public void AfterFrame(long freed)
    {
        if (freed - swept < Worthwhile)
            return;
        swept = freed;
        glFlush();
        for (int job = 0; job < Jobs; job++)
        {
            scrap.Canvas.Clear(SKColors.Black);
            graphics.Flush();
            glFlush();
        }
    }

    public void Dispose() => scrap.Dispose();
}
