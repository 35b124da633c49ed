using System.Runtime.InteropServices;

namespace VEM.Engine;

/// <summary>
/// Lets a new shader get its memory directly from the system, so that its unused pages don't take any. That saves half a megabyte for each
/// of more than a hundred shaders. Frames also need blocks of this size and would take twice as long, so this only lasts until
/// <see cref="AfterFrame"/>.
/// </summary>
static unsafe class ShaderMemory
{
    /// <summary>The driver allocates about thirty blocks of slightly more than this size for every shader, and hardly uses them.</summary>
    const int Block = 30_000;

    static bool isLinking;
    static bool isWarm;
    static delegate* unmanaged<uint, void> link;

    /// <summary>How many shaders have been created so far, if that can be measured.</summary>
    public static int Shaders { get; private set; }

    /// <summary>
    /// Must be called when the usual shaders have been created. Returning the free memory first takes 10 ms, which the few later ones are
    /// not worth.
    /// </summary>
    public static void EndWarmUp() => isWarm = true;

    /// <param name="glLinkProgram">The original function.</param>
    /// <returns>The function to call instead. It calls the original one.</returns>
    public static nint SparingLink(nint glLinkProgram)
    {
        if (!NativeHeap.IsTuned || glLinkProgram == 0)
            return glLinkProgram;
        link = (delegate* unmanaged<uint, void>)glLinkProgram;
        return (nint)(delegate* unmanaged<uint, void>)&Link;
    }

    /// <summary>Must be called when a frame has been submitted.</summary>
    public static void AfterFrame()
    {
        if (isLinking)
            NativeHeap.TakeFreshAsUsual();
        isLinking = false;
    }

    [UnmanagedCallersOnly]
    static void Link(uint program)
    {
        Shaders++;
        if (!isWarm)
        {
            isLinking = true;
            NativeHeap.TakeFreshFrom(Block);
        }
        link(program);
    }
}
