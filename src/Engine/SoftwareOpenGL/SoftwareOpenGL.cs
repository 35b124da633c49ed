using System.Runtime.InteropServices;
using SkiaSharp;
using static SDL.SDL3;

namespace VEM.Engine;

/// <summary>
/// What the window does only where there is no graphics card and the processors draw. With one there is none of this: the driver
/// uploads textures by itself, has memory of its own, and the display sets the pace.
/// </summary>
sealed unsafe class SoftwareOpenGL : IDisposable
{
    /// <summary>Set to "software" or "hardware" it stands for the driver's answer, so that one machine can play both ways.</summary>
    const string Variable = "PELLORAN_OPENGL";

    readonly DriverSweep sweep;

    public SoftwareOpenGL(GRContext graphics) => (Uploader, sweep) = (SoftwareUploader.Open(graphics), new DriverSweep(graphics));

    /// <summary>Null if the display gives no second context.</summary>
    public SoftwareUploader? Uploader { get; }

    /// <summary>To be called before the driver is loaded, which starts threads of its own.</summary>
    public static void Prepare() => SpareProcessor.Leave();

    /// <summary>Asks the driver of the current context once. With a graphics card it takes back what was prepared.</summary>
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
        if (!isInUse)
            SpareProcessor.Return();
        return isInUse;
    }

    /// <summary>To be called when a frame has been handed over, and before it is waited for.</summary>
    /// <param name="freed">The bytes of all pictures that were freed so far.</param>
    public void AfterFrame(long freed)
    {
        ShaderMemory.AfterFrame();
        sweep.AfterFrame(freed);
    }

    /// <summary>After the pictures: the uploader goes with their memory.</summary>
    public void Dispose() => sweep.Dispose();
}
