using Xunit;

namespace VEM.Engine.Tests;

public sealed class WindowPlaceTests
{
    /// <summary>The window has a title bar of 30 pixels, and the screen has a task bar of 40 pixels at its bottom.</summary>
    [Theory]
    [InlineData("100 100 1280 720 normal", "100 100 1280 720 normal")]
    [InlineData("-500 100 1280 720 normal", "-500 100 1280 720 normal")]
    [InlineData("300 200 2560 1440 normal", "124 30 1796 1010 normal")]
    [InlineData("-320 -180 2560 720 maximized", "0 30 1920 540 maximized")]
    public void A_window_that_is_too_large_shrinks_into_the_screen(string saved, string shown) =>
        Assert.Equal(shown, $"{WindowBounds.Read(saved)!.Within(0, 30, 1920, 1080 - 30 - 40)}");
}
