using System.Diagnostics;
using System.Runtime;

namespace VEM.Engine;

/// <summary>What a frame took, without its rest.</summary>
/// <param name="Game">Input, code, motion and layout.</param>
/// <param name="Drawing">Going through all that is shown, with the pictures that had to be read or moved for it.</param>
/// <param name="Graphics">What the graphics needed then, new shaders included.</param>
/// <param name="Compiling">The part of it in which code was translated.</param>
/// <param name="Collecting">The part of it in which all threads stood still for the garbage collector.</param>
/// <param name="Shaders">How many of them the driver had to make.</param>
public readonly record struct FrameCost(
    TimeSpan Total,
    TimeSpan Game,
    TimeSpan Drawing,
    TimeSpan Graphics,
    TimeSpan Compiling,
    TimeSpan Collecting,
    int Shaders
);

/// <summary>Follows one frame through its stages.</summary>
struct FrameMeter()
{
    long begin = Stopwatch.GetTimestamp();
    readonly TimeSpan compiled = JitInfo.GetCompilationTime(currentThread: true);
    readonly TimeSpan collected = GC.GetTotalPauseDuration();
    readonly int shaders = ShaderMemory.Shaders;
    TimeSpan game;
    TimeSpan drawn;
    TimeSpan shown;

    readonly TimeSpan Elapsed => Stopwatch.GetElapsedTime(begin);

    /// <summary>What has passed since a timestamp of the stopwatch was no work.</summary>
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
