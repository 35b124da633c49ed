using Xunit;

namespace VEM.Network.Domain.Tests;

public class BodyMaskTests
{
    [Theory]
    [InlineData("")]
    [InlineData("{\"name\":\"星降る夜\",\"emoji\":\"🌙\"}")]
    public void Masking_twice_gives_the_text_back(string text)
    {
        const string mask = "abcdefghijklmnopqrstuvwx";
        Assert.Equal(text, BodyMask.Apply(BodyMask.Apply(text, mask), mask));
    }
}
