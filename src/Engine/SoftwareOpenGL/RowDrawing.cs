using System.Runtime.InteropServices;
using System.Text;
using static SDL.SDL3;

namespace VEM.Engine;

/// <summary>
/// Lets the driver draw upright pictures row by row, which takes half as long as its general way. It does so only if the window has no depth
/// and stencil buffer, the picture has the window's order of colour channels (see <see cref="SoftwareUploader"/>), and the shader does
/// nothing but look up and multiply colours. Skia's shaders do a little more, which can be had in another way.
/// </summary>
static unsafe class RowDrawing
{
    /// <summary>Skia moves each lookup by this many mipmaps, so that reduced pictures are sharper.</summary>
    const float Sharpness = -0.475f;

    /// <summary>More textures than any of Skia's shaders has.</summary>
    const int TextureUnits = 8;

    static delegate* unmanaged<uint, int, byte**, int*, void> setSource;

    /// <param name="glShaderSource">The original function.</param>
    /// <returns>The function to call instead. It calls the original one.</returns>
    public static nint PlainShaders(nint glShaderSource)
    {
        setSource = (delegate* unmanaged<uint, int, byte**, int*, void>)glShaderSource;
        return glShaderSource == 0 ? 0 : (nint)(delegate* unmanaged<uint, int, byte**, int*, void>)&SetPlainSource;
    }

    /// <summary>Moves the lookups of the current context instead. This affects only pictures with mipmaps.</summary>
    public static void Sharpen()
    {
        const uint firstUnit = 0x84C0;
        const uint filterControl = 0x8500;
        const uint lodBias = 0x8501;
        var glActiveTexture = (delegate* unmanaged<uint, void>)SDL_GL_GetProcAddress("glActiveTexture");
        var glTexEnvf = (delegate* unmanaged<uint, uint, float, void>)SDL_GL_GetProcAddress("glTexEnvf");
        for (uint unit = TextureUnits; unit-- > 0; )
        {
            glActiveTexture(firstUnit + unit);
            glTexEnvf(filterControl, lodBias, Sharpness);
        }
    }

    [UnmanagedCallersOnly]
    static void SetPlainSource(uint shader, int count, byte** parts, int* lengths)
    {
        var source = new StringBuilder();
        for (int i = 0; i < count; i++)
            source.Append(lengths is null ? Marshal.PtrToStringUTF8((nint)parts[i]) : Marshal.PtrToStringUTF8((nint)parts[i], lengths[i]));
        source
            .Replace(FormattableString.Invariant($", {Sharpness})"), ")")
            // Nothing is drawn with perspective, and all corners of a picture have the same colour.
            .Replace("noperspective ", "")
            .Replace("flat in vec4 vcolor", "in vec4 vcolor")
            .Replace("flat out vec4 vcolor", "out vec4 vcolor");
        byte* plain = (byte*)Marshal.StringToCoTaskMemUTF8(source.ToString());
        setSource(shader, 1, &plain, null);
        Marshal.FreeCoTaskMem((nint)plain);
    }
}
