namespace VEM.Tests;

public sealed class MissionNoticeTests : ClientTestBase
{
    readonly MissionNoticeManager notices;

    public MissionNoticeTests()
    {
        notices = Templates.Get("Prefab/UI/MissionNoticeCanvas")!.Instantiate<MissionNoticeManager>(Root);
        notices.Initialize();
    }

    static MissionProgressDataEntity Progress(string title, int now, int max) =>
        new()
        {
            title = title,
            now_progress = now,
            max_progress = max,
        };

    void Answer(params MissionProgressDataEntity[] progress)
    {
        notices.InjectData(progress);
        notices.Show();
    }

    /// <summary>Returns the text of the mission banner, or null if none is shown.</summary>
    string? Shown()
    {
        var view = notices.Object.GetInChildren<MissionNoticeView>()!;
        List<VEMTextLabel> texts = view.Object.GetAllInChildren<VEMTextLabel>();
        bool isDone = view.Object.GetAllInChildren<Label>().Any(label => label is { Text: "CLEAR", Object.IsActive: true });
        return texts[0].Object.IsActive ? $"{texts[0].Text} {texts[1].Text}{(isDone ? " done" : "")}" : null;
    }

    [Fact]
    public void One_banner_follows_the_other()
    {
        Answer(Progress("battle", 3, 5));
        Answer(Progress("shop", 5, 5));
        Host.Run(0.9);
        Assert.Equal((null, true), (Shown(), notices.IsPlaying));
        Host.Run(0.3);
        Assert.Equal("battle 3/5", Shown());
        Assert.Equal(0.6f, notices.Object.GetInChildren<Slider>() is { } gauge ? gauge.Value / gauge.Max : 0, 0.01);
        notices.InjectData([Progress("login", 1, 0)]);
        Assert.True(Host.RunUntil(() => Shown() == "shop 5/5 done", 4));
        Assert.True(Host.RunUntil(() => Shown() == "login 1/0 done", 4));
        Assert.True(Host.RunUntil(() => Shown() is null && !notices.IsPlaying, 4));
    }

    [Fact]
    public void What_has_waited_is_told_as_it_stands_by_then()
    {
        using (notices.HoldBack())
        {
            Answer(Progress("battle", 1, 3), Progress("win", 1, 5));
            Host.Run(5);
            Answer(Progress("shop", 1, 1), Progress("battle", 2, 3));
        }
        foreach (string banner in (string[])["battle 2/3", "win 1/5", "shop 1/1 done"])
            Assert.True(Host.RunUntil(() => Shown() == banner, 4), banner);
        Assert.True(Host.RunUntil(() => !notices.IsPlaying, 4));
    }

    [Fact]
    public void Answers_without_progress_show_nothing()
    {
        notices.InjectData(null);
        notices.Show();
        Host.Run(2);
        Assert.Equal((null, false), (Shown(), notices.IsPlaying));
    }

    [Fact]
    public void Over_the_header_the_banner_stands_between_the_way_back_and_the_platforms_button()
    {
        Assert.True(Host.Await(HeaderController.Initialize(Root)));
        Host.Await(HeaderController.Show(HeaderType.Other, forced: true));
        Answer(Progress("battle", 3, 5));
        Assert.True(Host.RunUntil(() => Shown() is not null, 2));
        Host.Run(0.5);
        Place banner = notices.Object.GetInChildren<Slider>()!.Object.Parent!.Place;
        Assert.InRange(banner.ToWorld(banner.Rect.Center).X - banner.Rect.Width / 2, -560, -230);
        Assert.InRange(banner.ToWorld(banner.Rect.Center).X + banner.Rect.Width / 2, -560, -220);
        Assert.True(banner.Position.Y > 300);
    }

    [Theory]
    [InlineData("仲間を12人にしよう", "仲間を12人にしよう")]
    [InlineData("クエストを20回クリアしよう", "クエストを\n20回クリアしよう")]
    [InlineData("宿題：贈りものを10個わたす", "宿題：贈りものを\n10個わたす")]
    [InlineData("通算30日ログインしよう", "通算30日ログインしよう")]
    [InlineData("星冠杯のチャレンジでスコアを確定しよう", "星冠杯のチャレンジで\nスコアを確定しよう")]
    public void A_long_title_breaks_between_words(string title, string shown)
    {
        Answer(Progress(title, 1, 5));
        Assert.True(Host.RunUntil(() => Shown() == shown + " 1/5", 2));
    }
}
