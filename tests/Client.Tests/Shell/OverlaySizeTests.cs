/*
 * Checks that the battle overlay follows the screen's ratio from a base of 1280 by 720 and stops
 * at its limits: 24:10 would need a width of 1728 but gets 1560, and 1:1 would need a height of
 * 1280 but gets 960.
 */
namespace VEM.Tests;

public sealed class OverlaySizeTests
{
    [Theory]
    [InlineData(16, 9, 1280, 720)]
    [InlineData(2, 1, 1440, 720)]
    [InlineData(24, 10, 1560, 720)]
    [InlineData(3, 2, 1280, 853)]
    [InlineData(1, 1, 1280, 960)]
    public void An_overlay_covers_the_screen_within_its_limits(float width, float height, float overlayWidth, float overlayHeight)
    {
        var overlay = new ZORBattleOverlayUIManager { MaxWidth = 1560, MaxHeight = 960 };
        Assert.Equal(new Vector2(overlayWidth, overlayHeight), overlay.SizeFor(width / height));
    }
}
