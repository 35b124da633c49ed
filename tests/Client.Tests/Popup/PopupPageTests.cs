namespace VEM.Tests;

public sealed class PopupPageTests : IDisposable
{
    readonly PlayHost play = new();

    public void Dispose() => play.Dispose();

    SceneObject Layer => PopupController.GetLayer(PopupLayer.First)!;
    WebViewPanel? Page => Layer.GetInChildren<WebViewPanel>();

    bool Shows(string text) => Layer.GetAllInChildren<Label>().Any(label => label.Object.IsActive && label.Text == text);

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
        var model = new PopupHelpModel(PopupLayer.First, PopupButtons.CrossAndClose, true);
        play.Host.Await(PopupController.Show<PopupHelpPresenter>(model));
        play.Settle();
        string[] first = Lines();
        Place entry = Page!.Object.GetAllInChildren<PageLines>().First(line => line.Text == "›").Object.Parent!.Place;
        Vector2 middle = entry.ToWorld(entry.Rect.Center);
        foreach (Action goBack in new[] { () => play.Tap("戻る"), play.Back })
        {
            foreach (TouchPhase phase in new[] { TouchPhase.Down, TouchPhase.Up, TouchPhase.Down, TouchPhase.Up })
                play.Host.Loop.Input.Report(0, phase, middle);
            play.Settle();
            Assert.NotEqual(first, Lines());
            goBack();
            Assert.Equal(first, Lines());
        }

        string[] Lines() => [.. Page!.Object.GetAllInChildren<PageLines>().Select(line => line.Text)];
    }

    [Fact]
    public void A_popup_that_is_taken_away_takes_its_page_along()
    {
        var model = new PopupHelpModel(PopupLayer.First, PopupButtons.CrossAndClose, true);
        play.Host.Await(PopupController.Show<PopupHelpPresenter>(model));
        Assert.True(play.Host.RunUntil(() => Page is not null));
        PopupController.RemoveAll();
        play.Host.Step();
        Assert.Null(Page);
        play.Settle();
    }
}
