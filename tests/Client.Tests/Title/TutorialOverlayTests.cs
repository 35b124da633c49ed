namespace VEM.Tests;

/// <summary>Tests of the guide's messages and the pointing hand, which can appear over any screen.</summary>
public sealed class TutorialOverlayTests : IDisposable
{
    readonly PlayHost play = new();

    public void Dispose() => play.Dispose();

    static TutorialManager Tutorial => GameManager.Instance.TutorialManager;

    [Fact]
    public void A_tap_anywhere_closes_a_message_once()
    {
        int closed = 0;
        string text = Tutorial.GetMessageData(15).Message;
        play.Host.Await(Tutorial.ShowMessageBox(15, true, () => closed++));
        Assert.True(play.Sees(text));
        play.Host.Run(0.5);
        play.Host.Tap(new Vector2(-500, -300));
        play.Host.Tap(new Vector2(-500, -300));
        Assert.Equal((1, false), (closed, play.Sees(text)));

        play.Host.Await(Tutorial.ShowMessage(15, true, () => closed++, isMessageHide: false));
        play.Host.Run(1);
        play.Host.Tap(new Vector2(-500, -300));
        Assert.Equal((2, true), (closed, play.Sees(text)));
        Tutorial.HideAll();
        Assert.False(play.Sees(text));
    }

    [Fact]
    public void Entries_without_words_or_hand_show_nothing()
    {
        play.Host.Await(Tutorial.ShowMessageBox(27, true, () => Assert.Fail()));
        play.Host.Await(Tutorial.ShowCursor(27));
        play.Host.Tap(Vector2.Zero);
        Assert.Null(play.Find<TutorialMessageView>());
        Assert.Null(play.Find<TutorialCursorView>());
    }

    [Fact]
    public void The_hand_follows_what_it_points_at()
    {
        var target = new SceneObject("Target", play.Host.Loop.Stage.Root);
        MessageData entry = Tutorial.GetMessageData(23);
        entry.ObjectName = "Target";
        play.Host.Await(Tutorial.ShowCursor(23));
        target.Place.LocalPosition = new Vector3(120, -80, 0);
        play.Host.Step();
        Vector2 finger = target.Place.ToLocal(StageSearch.MiddleOf(play.Find<TutorialCursorView>()!.Object));
        Assert.True(target.Place.Rect.Contains(finger) && finger.Y < target.Place.Rect.Center.Y - 30, $"It points at {finger}.");

        target.DestroyNow();
        play.Host.Await(Tutorial.ShowCursor(23));
        Assert.Equal(new Vector3(entry.CursorPosition![0], entry.CursorPosition[1], 0), play.Find<TutorialCursorView>()!.Place.Position);
    }

    [Fact]
    public void The_tutorial_has_words_for_every_place_that_asks_for_them()
    {
        int[] spoken = [.. Enumerable.Range(0, 18), .. Enumerable.Range(19, 8), .. Enumerable.Range(29, 7), 39, 40, 41];
        int[] pointed = [0, 1, 2, 3, 4, 5, 6, 7, 9, 10, 11, 12, 17, 18, 23, 25, 35, 36, 37, 38, 40, 41];
        Assert.All(spoken, index => Assert.NotEmpty(Tutorial.GetMessageData(index).Message));
        Assert.All(pointed.Select(Tutorial.GetMessageData), entry =>
            Assert.True(entry.CursorPosition is not null || entry.ObjectName != "")
        );
    }
}
