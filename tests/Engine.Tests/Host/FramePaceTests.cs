/*
 * Checks how many screen refreshes a frame lasts: the refresh rate divided by the target, rounded
 * to the nearest whole number, so 144 / 60 = 2.4 gives 2 and 60 / 1000 gives 0.
 */
using Xunit;

namespace VEM.Engine.Tests;

public sealed class FramePaceTests
{
    [Theory]
    [InlineData(60, 60, 1)]
    [InlineData(59.94, 60, 1)]
    [InlineData(59.94, 30, 2)]
    [InlineData(50, 60, 1)]
    [InlineData(75, 60, 1)]
    [InlineData(119.88, 60, 2)]
    [InlineData(144, 60, 2)]
    [InlineData(60, 1000, 0)]
    [InlineData(0, 60, 0)]
    public void A_frame_is_shown_for_whole_refreshes(double refreshRate, int targetFrameRate, int refreshes) =>
        Assert.Equal(refreshes, FramePace.Refreshes(refreshRate, targetFrameRate));
}
