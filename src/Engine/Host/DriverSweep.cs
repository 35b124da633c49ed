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

    /// <summary>Seconds between two sweeps.</summary>
    const double Pause = 0.5;

    readonly delegate* unmanaged<void> glFlush = (delegate* unmanaged<void>)SDL_GL_GetProcAddress("glFlush");
    readonly SKSurface scrap = SKSurface.Create(graphics, budgeted: false, new SKImageInfo(1, 1, SKColorType.Rgba8888));
    double next;

    /// <summary>To be called when a frame has been handed over, and before it is waited for.</summary>
    /// <param name="now">Seconds.</param>
    public void AfterFrame(double now)
    {
        if (now < next)
            return;
        next = now + Pause;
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
