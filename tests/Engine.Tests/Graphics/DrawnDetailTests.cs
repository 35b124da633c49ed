using Xunit;

namespace VEM.Engine.Tests;

public class DrawnDetailTests
{
    [Fact]
    public void A_page_has_as_many_pixels_as_are_shown_and_a_tiny_one_hardly_more()
    {
        for (float shown = 0.07f; shown < 1; shown += 0.01f)
        {
            float detail = DrawnDetail.For(shown);
            Assert.InRange(detail, shown * 0.93f, 1);
            if (shown < 0.25f)
                Assert.InRange(detail, shown, shown + 0.016f);
        }
    }
}
