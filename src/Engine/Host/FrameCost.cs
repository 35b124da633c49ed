using System.Diagnostics;
using System.Runtime;

namespace VEM.Engine;

/// <summary>How long the parts of a frame took, without waiting.</summary>
/// <param name="Game">Input, code, animation and layout.</param>
/// <param name="Drawing">Going through all visible objects, including the pictures that had to be read or uploaded.</param>
/// <param name="Graphics">The time that the graphics needed afterwards, including new shaders.</param>
/// <param name="Compiling">How much of the frame was spent on compiling code.</param>
/// <param name="Collecting">For how much of the frame all threads were stopped by the garbage collector.</param>
/// <param name="Shaders">How many new shaders the driver had to create.</param>
public readonly record struct FrameCost(
    TimeSpan Total,
    TimeSpan Game,
    TimeSpan Drawing,
    TimeSpan Graphics,
    TimeSpan Compiling,
    TimeSpan Collecting,
    int Shaders
);

/// <summary>Measures the stages of one frame.</summary>
struct FrameMeter()
{
    long begin = Stopwatch.GetTimestamp();
    readonly TimeSpan compiled = JitInfo.GetCompilationTime(currentThread: true);
    readonly TimeSpan collected = GC.GetTotalPauseDuration();
    readonly int shaders = ShaderMemory.Shaders;
    TimeSpan game;
    TimeSpan drawn;
    TimeSpan shown;

    public readonly TimeSpan Elapsed => Stopwatch.GetElapsedTime(begin);

    /// <summary>Excludes the time since a timestamp of the stopwatch.</summary>
    public void LeaveOut(long since) => begin += Stopwatch.GetTimestamp() - since;

    public void EndGame() => game = drawn = shown = Elapsed;

    public void EndDrawing() => drawn = shown = Elapsed;

    public void EndGraphics() => shown = Elapsed;

    public readonly FrameCost End() =>
        new(
            Elapsed,
            game,
            drawn - game,
            shown - drawn,
            JitInfo.GetCompilationTime(currentThread: true) - compiled,
            GC.GetTotalPauseDuration() - collected,
            ShaderMemory.Shaders - shaders
        );
}
