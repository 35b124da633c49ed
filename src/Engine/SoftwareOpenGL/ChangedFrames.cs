using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace VEM.Engine;

/// <summary>Draws only what has changed since the last frame, where that is quicker than to draw everything.</summary>
sealed unsafe class ChangedFrames(StageRenderer renderer, TextureMemory textures)
{
    /// <summary>After this many seconds everything is drawn again. Otherwise pictures would be freed as if they were no longer shown.</summary>
    const double Longest = 2;

    /// <summary>While nearly everything moves, this many frames are drawn without a comparison.</summary>
    const int Rest = 8;

    /// <summary>After the window was resized, the driver can replace its picture some frames later.</summary>
    const int Settling = 30;

    (int Width, int Height) size;
    int sameSize;
    double lastFullDraw;
    int resting;
    bool isWorthwhile;

    /// <summary>Whether the next frame begins with the picture of the last one. Some drivers show two pictures in turn.</summary>
    public static bool ArePossible(SDL_Window* window)
    {
        const uint colorBuffer = 0x4000;
        const uint rgba = 0x1908;
        const uint unsignedByte = 0x1401;
        var glClearColor = (delegate* unmanaged<float, float, float, float, void>)SDL_GL_GetProcAddress("glClearColor");
        var glClear = (delegate* unmanaged<uint, void>)SDL_GL_GetProcAddress("glClear");
        var glReadPixels = (delegate* unmanaged<int, int, int, int, uint, uint, byte*, void>)SDL_GL_GetProcAddress("glReadPixels");
        byte* pixel = stackalloc byte[4];
        for (int frame = 1; frame <= 3; frame++)
        {
            // Different shades of black.
            glClearColor(frame / 255f, 0, 0, 1);
            glClear(colorBuffer);
            SDL_GL_SwapWindow(window);
            glReadPixels(0, 0, 1, 1, rgba, unsignedByte, pixel);
            if (pixel[0] != frame)
                return false;
        }
        return true;
    }

    /// <param name="isKept">Whether nothing else has been drawn since the last frame.</param>
    public void Draw(SKCanvas canvas, int width, int height, bool isKept)
    {
        isKept &= !textures.IsUnsettled && !textures.WasIncomplete;
        textures.IsUnsettled = false;
        sameSize = size == (width, height) ? sameSize + 1 : 0;
        size = (width, height);
        if (sameSize < Settling || resting > 0)
        {
            resting = Math.Max(0, resting - 1);
            renderer.Draw(canvas, width, height);
            return;
        }
        if (textures.Now - lastFullDraw > Longest)
            (isKept, lastFullDraw) = (false, textures.Now);
        bool wasWorthwhile = isWorthwhile;
        isWorthwhile = renderer.DrawChanges(canvas, width, height, isKept);
        if (!isWorthwhile && !wasWorthwhile)
            resting = Rest;
    }
}
