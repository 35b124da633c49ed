/*
 * Checks that BodyMask XORs each UTF-16 unit of a text with the mask's unit at the same position,
 * repeating the mask, and that Apply on strings and Write on UTF-8 bytes agree.
 */
using System.Text;
using Xunit;

namespace VEM.Network.Domain.Tests;

public sealed class BodyMaskTests
{
    [Theory]
    [InlineData("")]
    [InlineData("{\"name\":\"星降る夜\",\"emoji\":\"🌙\"}")]
    public void Masking_twice_gives_the_text_back(string text)
    {
        // XOR with the same unit undoes itself, so the second pass restores the text, including
        // the emoji's two surrogates.
        const string mask = "abcdefghijklmnopqrstuvwx";
        Assert.Equal(text, BodyMask.Apply(BodyMask.Apply(text, mask), mask));
    }

    [Theory]
    [InlineData("")]
    [InlineData("k")]
    [InlineData("abcdefghijklmnopqrstuvw")]
    public async Task A_long_text_is_masked_unit_by_unit_across_its_stretches(string mask)
    {
        // Each repeat is 7 units or 11 UTF-8 bytes, so the text has 84,000 units in 132,000 bytes.
        // The 23-unit mask does not line up with the 7-unit pattern, which exposes a mask position
        // lost along the way.
        string text = string.Concat(Enumerable.Repeat("{\"星\":🌙", 12_000));
        // The expected text is worked out here without BodyMask. An empty mask leaves the units
        // alone, because i % 0 would throw.
        string masked = string.Concat(text.Select((unit, i) => mask == "" ? unit : (char)(unit ^ mask[i % mask.Length])));
        var written = new MemoryStream();
        await BodyMask.Write(Encoding.UTF8.GetBytes(text), mask, written);
        Assert.Equal(masked, BodyMask.Apply(text, mask));
        Assert.Equal(masked, Encoding.UTF8.GetString(written.ToArray()));
    }
}
