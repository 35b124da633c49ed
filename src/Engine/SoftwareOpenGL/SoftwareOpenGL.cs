using System.Runtime.InteropServices;
using SkiaSharp;
using static SDL.SDL3;

namespace VEM.Engine;

/// <summary>
/// Helps the driver when the processors draw. A graphics card doesn't need any of this: it uploads textures by itself, and has its own
/// memory. <see cref="ChangedFrames"/> then saves drawing, and whatever else differs asks <see cref="TextureMemory.IsSoftware"/>.
/// </summary>
sealed unsafe class SoftwareOpenGL : IDisposable
{
    /// <summary>
    /// Can be set to "software" or "hardware" to replace the driver's answer, so that both can be tested on the same machine.
    /// </summary>
    const string Variable = "PELLORAN_OPENGL";

    readonly DriverSweep sweep;

    public SoftwareOpenGL(GRContext graphics) => (Uploader, sweep) = (SoftwareUploader.Open(graphics), new DriverSweep(graphics));

    /// <summary>Null if a second context can't be created.</summary>
    public SoftwareUploader? Uploader { get; }

    /// <summary>Must be called before the driver is loaded, because that starts its threads.</summary>
    public static void Prepare() => SpareProcessor.Leave();

    /// <summary>Asks the driver of the current context once. With a graphics card, it undoes the preparation; otherwise it completes it.</summary>
    public static bool IsInUse()
    {
        const uint renderer = 0x1F01;
        var glGetString = (delegate* unmanaged<uint, nint>)SDL_GL_GetProcAddress("glGetString");
        bool isInUse = Environment.GetEnvironmentVariable(Variable) switch
        {
            "software" => true,
            "hardware" => false,
            _ => Marshal.PtrToStringUTF8(glGetString(renderer))?.StartsWith("llvmpipe", StringComparison.Ordinal) == true,
        };
        if (isInUse)
            SpareProcessor.SeparateDrawing();
        else
            SpareProcessor.Return();
        return isInUse;
    }

    /// <summary>Must be called when a frame has been submitted, before waiting for it.</summary>
    /// <param name="freed">The total size of all pictures that have been freed so far.</param>
    public void AfterFrame(long freed)
    {
        ShaderMemory.AfterFrame();
        sweep.AfterFrame(freed);
    }

    /// <summary>Must be called after the pictures have been disposed of. The uploader is disposed of with their memory.</summary>
    public void Dispose() => sweep.Dispose();
}
