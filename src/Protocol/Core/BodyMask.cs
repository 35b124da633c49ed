namespace VEM.Network.Domain;

/// <summary>The wire's masking of JSON texts: every UTF-16 unit XOR the mask's unit at the same place, round and round.</summary>
public static class BodyMask
{
    /// <summary>Masks a text, or unmasks a masked one: the operation is its own inverse.</summary>
    public static string Apply(string text, string mask)
    {
        if (mask.Length == 0)
            return text;
        return string.Create(text.Length, (text, mask), static (masked, source) =>
        {
            for (int i = 0; i < masked.Length; i++)
                masked[i] = (char)(source.text[i] ^ source.mask[i % source.mask.Length]);
        });
    }
}
