/*
 * Writes a stereo sound as a wave file, left and right samples in turn, and measures its peak
 * against full scale.
 */
namespace VEM.ContentBuilding.Sounds;

/// <summary>Sounds as plain wave files of 16 bits.</summary>
static class WaveFile
{
    public static void Write(string path, StereoBuffer sound)
    {
        using var writer = new BinaryWriter(File.Create(path));
        // Two channels of two bytes each; the 36 below counts the header bytes after the size
        // field.
        int size = sound.Length * 4;
        writer.Write("RIFF"u8);
        writer.Write(36 + size);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write((short)1);
        writer.Write((short)2);
        writer.Write(StereoBuffer.Rate);
        writer.Write(StereoBuffer.Rate * 4);
        writer.Write((short)4);
        writer.Write((short)16);
        writer.Write("data"u8);
        writer.Write(size);
        for (int i = 0; i < sound.Length; i++)
        {
            writer.Write(Sample(sound.Left[i]));
            writer.Write(Sample(sound.Right[i]));
        }
    }

    /// <summary>
    /// The tiny addend keeps silence finite, at -180 dB.
    /// </summary>
    public static double Peak(StereoBuffer sound) => 20 * Math.Log10(Math.Max(sound.Left.Max(Math.Abs), sound.Right.Max(Math.Abs)) + 1e-9);

    /// <summary>
    /// Clamped before the cast, so 1.2 becomes 32767 instead of wrapping round.
    /// </summary>
    static short Sample(float value) => (short)Math.Clamp(value * 32767, -32768, 32767);
}
