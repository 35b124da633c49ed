using System.Text;
using System.Text.Unicode;

namespace VEM.Network.Domain;

/// <summary>The masking of JSON texts: each UTF-16 unit is combined by XOR with the next one of the mask, which repeats.</summary>
public static class BodyMask
{
    const int PieceLength = 16 << 10;

    /// <summary>Masks a text, or unmasks it: both are the same operation.</summary>
    public static string Apply(string text, string mask) =>
        mask.Length == 0 ? text : string.Create(text.Length, (text, mask), static (masked, source) =>
            {
                source.text.CopyTo(masked);
                Apply(masked, source.mask, 0);
            });

    /// <summary>Masks UTF-8 text, or unmasks it, without making a string of it.</summary>
    public static ReadOnlySpan<byte> Apply(byte[] text, string mask)
    {
        if (mask.Length == 0)
            return text;
        var masked = new MemoryStream(text.Length);
        // Writing to memory never waits.
        Write(text, mask, masked).GetAwaiter().GetResult();
        return masked.GetBuffer().AsSpan(0, (int)masked.Length);
    }

    /// <summary>Masks UTF-8 text and writes it as UTF-8, in pieces, so that a long answer is never in memory as a string.</summary>
    public static async Task Write(ReadOnlyMemory<byte> text, string mask, Stream to)
    {
        char[] piece = new char[Math.Min(text.Length, PieceLength)];
        byte[] masked = new byte[Encoding.UTF8.GetMaxByteCount(piece.Length)];
        for (int place = 0; !text.IsEmpty; )
        {
            Utf8.ToUtf16(text.Span, piece, out int read, out int units);
            if (mask.Length > 0)
                Apply(piece.AsSpan(0, units), mask, place);
            await to.WriteAsync(masked.AsMemory(0, Encoding.UTF8.GetBytes(piece.AsSpan(0, units), masked)));
            text = text[read..];
            place += units;
        }
    }

    /// <param name="place">The first unit's index in the whole text.</param>
    static void Apply(Span<char> units, string mask, int place)
    {
        int next = place % mask.Length;
        foreach (ref char unit in units)
        {
            unit ^= mask[next];
            next = next + 1 < mask.Length ? next + 1 : 0;
        }
    }
}
