/*
 * Plays the multi-page guide popup through its buttons and through clicks at fixed places, and
 * checks which answer it gives. Each test calls Open, which shows the popup without waiting for it
 * to close; the button ID of the answer lands in the shared list answers once it does. An empty
 * list therefore means that the guide is still open. The answer 0 comes from the close button, -1
 * from closing without a button.
 */
namespace VEM.Tests;

/// <summary>Tests of the popup with a guide's pages. It can be closed only after the player has seen them all.</summary>
public sealed class SubTutorialTests : IDisposable
{
    readonly PlayHost play = new();
    readonly List<int> answers = [];

    public void Dispose() => play.Dispose();

    PopupSubTutorialModel Open(string[] pages, bool fromLast = false)
    {
        var guide = new PopupSubTutorialModel(PopupLayer.First, [new(0, Se.Select)]);
        guide.SetImageNames(pages);
        if (fromLast)
            guide.SetLastIndex();
        play.Host.Await(PopupController.Show<PopupSubTutorialPresenter>(guide)).Subscribe(answer => answers.Add(answer.BtnId));
        play.Settle();
        return guide;
    }

    [Fact]
    public void A_guide_closes_after_its_last_page()
    {
        PopupSubTutorialModel guide = Open(["001_01", "002_01", "003_01"]);
        Assert.False(play.Sees("LeftArrow"));
        // On the first of three pages neither the close button nor a tap beside the window may
        // close the guide. After one step of the arrow, index 1, the button is still without
        // effect.
        play.Tap("閉じる");
        play.Host.Tap(new Vector2(630, 350));
        play.Tap("RightArrow");
        play.Tap("閉じる");
        Assert.Equal((1, 0), (guide.SelectIndex, answers.Count));

        play.Tap("RightArrow");
        Assert.False(play.Sees("RightArrow"));
        // Going back to an earlier page does not lock the guide again, since the last page has
        // been seen.
        play.Tap("LeftArrow");
        play.Tap("閉じる");
        Assert.Equal([0], answers);
    }

    /// <summary>The arrow disappears on the last page, so that a click in its place is beside the window.</summary>
    [Fact]
    public void Steady_taps_on_the_arrow_close_the_guide_only_when_its_last_page_was_seen()
    {
        PopupSubTutorialModel guide = Open(["001_01", "002_01", "003_01"]);
        Vector2 arrow = StageSearch.MiddleOf(play.Find("RightArrow")!);
        // Five clicks, 0.4 seconds apart, hit the spot where the arrow was at first. They bring
        // the guide to its last page, index 2, but leave it open; three more close it with -1.
        play.Host.Click([0.02], [.. Enumerable.Range(0, 5).Select(i => (arrow, i * 0.4))]);
        Assert.Equal((2, 0), (guide.SelectIndex, answers.Count));
        play.Host.Click([0.02], [.. Enumerable.Range(1, 3).Select(i => (arrow, i * 0.4))]);
        play.Settle();
        Assert.Equal([-1], answers);
    }

    [Theory]
    [InlineData("001_01")]
    [InlineData("001_01", "002_01")]
    public void From_the_last_page_on_it_closes_at_once(params string[] pages)
    {
        Open(pages, fromLast: true);
        // A single page has no arrow at all, two pages opened at the last one have only the left
        // arrow.
        Assert.Equal((false, pages.Length > 1), (play.Sees("RightArrow"), play.Sees("LeftArrow")));
        play.Tap("閉じる");
        Assert.Equal([0], answers);
    }

    [Fact]
    public void Without_pages_there_is_nothing_to_show()
    {
        Open([]);
        Assert.Equal([-1], answers);
    }
}
