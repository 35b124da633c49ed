namespace VEM.Tests;

public sealed class EntranceTests : IDisposable
{
    const int Nobody = 1999001;

    readonly PlayHost play = new();
    readonly GachaCharaGetAnimView view;

    public EntranceTests()
    {
        var canvas = new SceneObject("Entrances", play.Host.Loop.Stage.Root);
        canvas.Place.Stretch();
        canvas.Add(new Canvas { Order = 5000 });
        view = SourceContent
            .Template(play.Host, "Assets/Prefabs/View/Gacha/GachaCharaGetAnim.prefab")!
            .Instantiate<GachaCharaGetAnimView>(canvas);
    }

    public void Dispose() => play.Dispose();

    [Fact]
    public void Every_character_has_two_forms_that_keep_in_step()
    {
        foreach (int id in Enumerable.Range(0, 16).Select(place => Akari + 1000 * place))
        {
            using var shown = new CancellationTokenSource();
            EntranceArt art = play.Host.Await(EntranceArt.Load(Result("her", rarity: 3) with { UnitId = id }, shown.Token));
            foreach (string cut in (string[])["cut_1", "cut_2", "cut_3", "cut_4"])
            {
                SkeletonAnimation first = art.First!.FindAnimation(cut)!;
                Assert.Equal("normal_start", Assert.Single(first.Events).Name);
                Assert.Equal(first.Duration, art.Final!.FindAnimation(cut)!.Duration);
            }
            shown.Cancel();
        }
    }

    [Fact]
    public void A_skip_passes_all_who_are_neither_new_nor_of_the_top_rarity()
    {
        Task run = Begin(Result("a", 1), Result("b", 2), Result("c", 1, isNew: true), Result("d", 2), Result("e", 3), Result("f", 1));
        foreach (string next in (string[])["a", "c", "e"])
        {
            play.Host.Run(1);
            Assert.Contains($"{next} speaks", play.Texts);
            view.SkipAction();
        }
        play.Host.Await(run, seconds: 1);
    }

    [Theory]
    [InlineData(GameRatingType.general)]
    [InlineData(GameRatingType.adult)]
    public void A_new_top_character_takes_no_tap_and_no_skip_before_her_plate_has_ended(GameRatingType rating)
    {
        GameManager.Instance.SetRating(rating);
        Task run = Begin(Result("her", 3, isNew: true));
        for (int second = 0; second < 11; second++)
        {
            view.SkipAction();
            TapAndWait(seconds: 1);
        }
        play.Host.Run(10);
        Assert.Contains("her", play.Texts);
        Assert.False(run.IsCompleted);
        TapAndWait(seconds: 0.5);
        Assert.True(run.IsCompletedSuccessfully);
    }

    [Fact]
    public void Each_tap_ends_one_phase_of_a_duplicate()
    {
        Task run = Begin(Result("her", 3) with { ItemIllustId = $"item_pi_{Akari}", ItemCount = 37 });
        play.Host.Run(0.5);
        TapAndWait(seconds: 1);
        Assert.DoesNotContain(play.Texts, text => text.StartsWith("her"));
        TapAndWait(seconds: 2);
        Assert.Contains("her", play.Texts);
        Assert.Contains("37", play.Texts);
        TapAndWait(seconds: 0.5);
        Assert.True(run.IsCompletedSuccessfully);
    }

    [Theory]
    [InlineData(Akari)]
    [InlineData(Nobody)]
    public void A_replay_shows_what_there_is_and_leaves_nothing_behind(int unitId)
    {
        Task run = view.Replay(Result("her", 3) with { UnitId = unitId }, CancellationToken.None);
        play.Host.Run(14);
        Assert.Contains("her", play.Texts);
        TapAndWait(seconds: 0.5);
        Assert.True(run.IsCompletedSuccessfully);
        Assert.False(view.Object.ActiveSelf);
        Assert.Empty(AssetWrapper<SkeletonData>.GetCache());
    }

    static GachaEmissionModel Result(string name, int rarity, bool isNew = false) =>
        new()
        {
            UnitId = Akari,
            CharaName = name,
            CharaSerif = $"{name} speaks",
            AttrType = 1,
            UnitRarity = rarity,
            IsNew = isNew,
        };

    Task Begin(params GachaEmissionModel[] results)
    {
        play.Host.Await(view.Setup(view.Gone));
        return view.CharaAnimPlay(results, view.Gone);
    }

    void TapAndWait(double seconds)
    {
        play.Host.Tap(view.Object);
        play.Host.Run(seconds);
    }
}
