using System.Runtime.InteropServices;

namespace VEM.Engine;

/// <summary>
/// Lets the memory of a new shader come fresh from the system, so that its unused pages take none: half a megabyte less for each of
/// more than a hundred. Every frame takes such blocks too, and would take twice as long if it always got fresh ones, so this lasts only
/// until <see cref="AfterFrame"/>.
/// </summary>
static unsafe class ShaderMemory
{
    /// <summary>The driver keeps about thirty blocks of a little more than this for every shader, and leaves them nearly empty.</summary>
    const int Block = 30_000;

    static bool isLinking;
    static delegate* unmanaged<uint, void> link;

    /// <summary>How many shaders have been made so far, where their making is followed.</summary>
    public static int Shaders { get; private set; }

    /// <param name="glLinkProgram">The function that is to be called in the end.</param>
    /// <returns>The function to be called in its place.</returns>
    public static nint SparingLink(nint glLinkProgram)
    {
        if (!NativeHeap.IsTuned || glLinkProgram == 0)
            return glLinkProgram;
        link = (delegate* unmanaged<uint, void>)glLinkProgram;
        return (nint)(delegate* unmanaged<uint, void>)&Link;
    }

    /// <summary>To be called when a frame has been handed over.</summary>
    public static void AfterFrame()
    {
        if (isLinking)
            NativeHeap.TakeFreshAsUsual();
        isLinking = false;
    }

    [UnmanagedCallersOnly]
    static void Link(uint program)
    {
        isLinking = true;
        Shaders++;
        NativeHeap.TakeFreshFrom(Block);
        link(program);
    }
}
