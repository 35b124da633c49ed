using SkiaSharp;
using static SDL.SDL3;

namespace VEM.Engine;

/// <summary>
/// Makes software OpenGL release freed pictures. It has a series of slots for its jobs, and each slot keeps the pictures of its last job
/// until it gets another. The later slots are only used by frames with many layers, so their pictures would stay forever: 40 MB of
/// portraits after the home screen. Tiny jobs after a normal frame fill all slots.
/// </summary>
sealed unsafe class DriverSweep(GRContext graphics) : IDisposable
{
    const int Jobs = 12;

    /// <summary>If fewer bytes have been freed, it isn't worth the time.</summary>
    const long Worthwhile = 4 << 20;

    readonly delegate* unmanaged<void> glFlush = (delegate* unmanaged<void>)SDL_GL_GetProcAddress("glFlush");
    readonly SKSurface scrap = SKSurface.Create(graphics, budgeted: false, new SKImageInfo(1, 1, SKColorType.Rgba8888));
    long swept;

    /// <summary>Must be called when a frame has been submitted, before waiting for it.</summary>
    /// <param name="freed">The total size of all pictures that have been freed so far.</param>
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
