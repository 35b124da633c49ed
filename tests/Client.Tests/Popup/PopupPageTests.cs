namespace VEM.Tests;

public sealed class PopupPageTests : IDisposable
{
    readonly PlayHost play = new();

    public void Dispose() => play.Dispose();

    SceneObject Layer => PopupController.GetLayer(PopupLayer.First)!;
    WebViewPanel? Page => Layer.GetInChildren<WebViewPanel>();

    bool Shows(string text) => Layer.GetAllInChildren<Label>().Any(label => label.Object.IsActive && label.Text == text);

    static PopupHelpModel Help => new(PopupLayer.First, PopupButtons.CrossAndClose, true);

    string[] Lines() => [.. Page!.Object.GetAllInChildren<PageLines>().Select(line => line.Text)];

    /// <summary>The middle of the first entry that leads to another page.</summary>
    Vector2 FirstEntry
    {
        get
        {
            Place entry = Page!.Object.GetAllInChildren<PageLines>().First(line => line.Text == "›").Object.Parent!.Place;
            return entry.ToWorld(entry.Rect.Center);
        }
    }

    void OpenHelp()
    {
        play.Host.Await(PopupController.Show<PopupHelpPresenter>(Help));
        play.Settle();
    }

    [Fact]
    public void The_notices_open_with_their_page_and_close_after_it()
    {
        var model = new PopupInformationModel(PopupLayer.First, PopupButtons.Cross, false);
        var answers = play.Host.Await(PopupController.Show<PopupInformationPresenter>(model, immediately: true));
        Assert.True(Shows("お知らせ") && Page is { IsRunning: true });
        Task<IPopupData> answer = answers.FirstAsync();
        play.Settle();
        play.Back();
        Task closing = PopupController.Hide(play.Host.Await(answer));
        play.Host.Step();
        Assert.Null(Page);
        Assert.False(closing.IsCompleted);
        play.Host.Await(closing);
        Assert.Empty(Layer.Children);
    }

    [Fact]
    public void A_link_that_is_clicked_twice_needs_one_step_back()
    {
        OpenHelp();
        string[] first = Lines();
        Vector2 middle = FirstEntry;
        foreach (Action goBack in new[] { () => play.Tap("戻る"), play.Back })
        {
            foreach (TouchPhase phase in new[] { TouchPhase.Down, TouchPhase.Up, TouchPhase.Down, TouchPhase.Up })
                play.Host.Loop.Input.Report(0, phase, middle);
            play.Settle();
            Assert.NotEqual(first, Lines());
            goBack();
            Assert.Equal(first, Lines());
        }
    }

    [Fact]
    public void Steady_clicks_that_began_before_the_page_open_no_link()
    {
        OpenHelp();
        string[] first = Lines();
        Vector2 entry = FirstEntry;
        PopupController.RemoveAll();
        play.Settle();
        PopupController.Show<PopupHelpPresenter>(Help).Forget();
        for (int i = 0; i < 4; i++)
        {
            play.Host.Tap(entry);
            play.Host.Run(0.3);
        }
        Assert.Equal(first, Lines());
        play.Host.Run(1);
        play.Host.Tap(entry);
        play.Settle();
        Assert.NotEqual(first, Lines());
    }

    [Fact]
    public void A_popup_that_is_taken_away_takes_its_page_along()
    {
        play.Host.Await(PopupController.Show<PopupHelpPresenter>(Help));
        Assert.True(play.Host.RunUntil(() => Page is not null));
        PopupController.RemoveAll();
        play.Host.Step();
        Assert.Null(Page);
        play.Settle();
    }
}
