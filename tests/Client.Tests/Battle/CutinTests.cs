using VEM.Battle;
using VEM.Rules.Battle;
using VEM.Server;

namespace VEM.Tests;

public sealed class CutinTests : IDisposable
{
    const int Nobody = 1999001;

    readonly PlayHost play = new();
    readonly BattleStage stage;

    public CutinTests()
    {
        stage = play.Fight("forest-5");
        stage.Enabled = false;
    }

    EffectCutinManager Manager => stage.cutInManager.manager;

    public void Dispose() => play.Dispose();

    [Theory]
    [InlineData(Akari, false, false, false, "cut_1")]
    [InlineData(Akari, true, true, false, "cut_2")]
    [InlineData(Akari, false, true, true, "cut_3_1")]
    [InlineData(Ruri, false, true, true, "cut_3")]
    public void A_normal_cut_in_starts_the_effect_once(int id, bool canSkill, bool critical, bool modeChange, string animation)
    {
        int interrupts = 0;
        Task cutin = Manager.SetNormalCutin(id, canSkill, critical, modeChange, () => interrupts++);

        Assert.Equal([animation], Playing());
        Finish(cutin);
        Assert.Equal(1, interrupts);
    }

    [Fact]
    public void A_character_without_cut_ins_stops_nothing()
    {
        bool isInterrupted = false;

        Assert.True(
            Manager.SetNormalCutin(Nobody, canSkill: false, critical: false, modeChange: false, () => isInterrupted = true).IsCompleted
        );
        Assert.True(isInterrupted);
        Assert.True(Manager.SetExBurstCutin(Nobody, "", modeChange: false).IsCompleted);
        Finish(Manager.SetUnisonCutin([(Nobody, false), (Akari, false)]));
    }

    [Fact]
    public void A_burst_leads_into_the_ex_cut_in()
    {
        Task cutin = Manager.SetExBurstCutin(Akari, "", modeChange: true);

        Assert.Equal(["cut_6_1"], Playing());
        play.Host.Run(1);
        Assert.Equal(["cut_1_1"], Playing());
        Finish(cutin);
    }

    [Fact]
    public void A_small_unison_shows_nobody_of_the_full_one_before_it()
    {
        Finish(Manager.SetUnisonCutin(Enumerable.Repeat((Ruri, false), 5)));
        Task cutin = Manager.SetUnisonCutin([(Ruri, false), (Akari, true)]);

        Assert.Equal(["cut_2", "cut_4_1"], Playing());
        Finish(cutin);
    }

    [Fact]
    public void Every_character_has_all_her_cut_ins()
    {
        using var gone = new CancellationTokenSource();
        int[] all = [.. CharacterTable.All.Select(character => character.Id)];
        Finish(Manager.LoadCutin(all, new BattleLoadManager(gone.Token)));

        Assert.All(all.Select(Manager.ArtOf), art =>
        {
            Assert.All(["cut_1", "cut_2", "cut_3", "wait_45F"], name => Assert.NotNull(art.Normal?.FindAnimation(name)));
            Assert.All(Enumerable.Range(1, 6), cut => Assert.NotNull(art.Ex?.FindAnimation($"cut_{cut}")));
            Assert.All([art.Backdrop, art.Crest, art.Motif, art.Plate], Assert.NotNull);
        });
        gone.Cancel();
    }

    [Fact]
    public void A_lesson_holds_one_rumble_and_not_the_next()
    {
        Fight fight = stage.Main.Fight;
        var rumble = new Rumble(fight, fight.Player.Units, fight.Enemy.Units);
        (int held, int ended) = (0, 0);
        stage.rumbleView.HoldNextRumble(() => held++);

        stage.rumbleView.RumbleClash(rumble, () => ended++);
        play.Host.Run(5);
        Assert.Equal((1, 0), (held, ended));

        stage.rumbleView.SetRumbleResume();
        play.Host.Run(1);
        Assert.Contains(stage.rumbleView.Object.GetAllInChildren<Label>(), label => label.Text == $"{rumble.PlayerAttack}");
        play.Host.Run(1);
        stage.rumbleView.RumbleClash(rumble, () => ended++);
        play.Host.Run(3);
        Assert.Equal((1, 2), (held, ended));
    }

    [Fact]
    public void Sisters_who_act_together_all_appear_in_turn()
    {
        ZORBattleSisterUnit sister = stage.Main.Fight.Sisters.PlayerSisterUnitList[0];
        int shown = 0;
        foreach (EffectSisterCutin cutin in stage.Object.GetAllInChildren<EffectSisterCutin>())
            cutin.Played += () => shown++;

        for (int i = 0; i < 3; i++)
            stage.cutInManager.SisterActed(sister);

        Assert.Equal(1, shown);
        play.Host.Run(3);
        Assert.Equal(3, shown);
        Assert.Empty(stage.Object.GetAllInChildren<EffectSisterCutin>(activeOnly: true));
    }

    [Fact]
    public void Cut_ins_cover_the_banners_and_the_wave_but_not_the_buttons()
    {
        Type[] backToFront =
        [
            typeof(ZORBattleTimerAndWave),
            typeof(BattleBanners),
            typeof(ZORBattleRumbleView),
            typeof(BattleCutins),
            typeof(ZORBattleSystemView),
        ];
        Assert.Equal(backToFront, stage.Object.GetAllInChildren<BattleView>().Select(view => view.GetType()).Where(backToFront.Contains));
    }

    IEnumerable<string> Playing() =>
        Manager
            .Object.GetAllInChildren<SkeletonGraphic>(activeOnly: true)
            .Select(figure => figure.State?.Current(0)?.Animation.Name)
            .OfType<string>();

    void Finish(Task cutin)
    {
        Assert.True(play.Host.RunUntil(() => cutin.IsCompletedSuccessfully, seconds: 5));
        Assert.Empty(Playing());
    }
}
