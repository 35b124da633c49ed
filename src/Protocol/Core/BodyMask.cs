using System.Numerics;
using System.Runtime.InteropServices;
using System.Text;
using System.Text.Unicode;

namespace VEM.Network.Domain;

/// <summary>The wire's masking of JSON texts: every UTF-16 unit XOR the mask's unit at the same place, round and round.</summary>
public static class BodyMask
{
    const int Stretch = 16 << 10;

    /// <summary>Masks a text, or unmasks a masked one: the operation is its own inverse.</summary>
    public static string Apply(string text, string mask) =>
        mask.Length == 0 ? text : string.Create(text.Length, (text, mask), static (masked, source) =>
            {
                source.text.CopyTo(masked);
                Apply(masked, source.mask, 0);
            });

    /// <summary>The same from UTF-8 to UTF-8, a stretch at a time: a long answer is never held as a text.</summary>
    public static async Task Write(ReadOnlyMemory<byte> text, string mask, Stream to)
    {
        char[] stretch = new char[Math.Min(text.Length, Stretch)];
        byte[] masked = new byte[Encoding.UTF8.GetMaxByteCount(stretch.Length)];
        for (int place = 0; !text.IsEmpty; )
        {
            Utf8.ToUtf16(text.Span, stretch, out int read, out int units);
            if (mask.Length > 0)
                Apply(stretch.AsSpan(0, units), mask, place);
            await to.WriteAsync(masked.AsMemory(0, Encoding.UTF8.GetBytes(stretch.AsSpan(0, units), masked)));
            text = text[read..];
            place += units;
        }
    }

    /// <param name="place">Where the units stand in the whole text.</param>
    static void Apply(Span<char> units, string mask, int place)
    {
        int step = Vector<ushort>.Count;
        // Long enough that a vector can be read from any place of the mask.
        Span<ushort> round = new ushort[mask.Length + step];
        for (int i = 0; i < round.Length; i++)
            round[i] = mask[i % mask.Length];
        Span<ushort> rest = MemoryMarshal.Cast<char, ushort>(units);
        place %= mask.Length;
        for (; rest.Length >= step; rest = rest[step..], place = (place + step) % mask.Length)
            (new Vector<ushort>(rest) ^ new Vector<ushort>(round[place..])).CopyTo(rest);
        for (int i = 0; i < rest.Length; i++)
            rest[i] ^= round[place + i];
    }
}
