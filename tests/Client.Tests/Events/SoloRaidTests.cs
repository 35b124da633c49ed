/*
 * Plays a solo raid event through a simulated client and server, from its phases and skips to the
 * scored challenge and its ranking. A test first calls Enter or EnterChallenge, which moves the
 * clock to a fresh run and writes the cleared phases into the server state before the screen
 * opens. Fight then starts a battle and switches it to automatic, and Reach taps on until the
 * wanted text or object appears. The tests read the result from the texts on the screen.
 */
using VEM.Server;

namespace VEM.Tests;

public sealed class SoloRaidTests : IDisposable
{
    const int Cup = 900001;

    readonly PlayHost play = new();

    public void Dispose() => play.Dispose();

    /// <summary>Opens the event on the first day of its next run, with this number of phases cleared.</summary>
    void Enter(int cleared = 0)
    {
        // The clock moves forward by the gap between now and noon of the next run's first day, so
        // the start does not depend on when the host was created.
        play.Time.Advance(play.Arrange(call => call.VisitEvent(Cup).Run.Next().FirstMinute.AddHours(12) - call.Now.DateTime));
        play.Arrange(call =>
        {
            EventProgress progress = call.VisitEvent(Cup).Progress;
            // Phase ids are the event id times 1000 plus the phase, so phase 2 is 900001002. With
            // cleared at 0 the loop writes nothing and the first phase stays open.
            for (int phase = 1; phase <= cleared; phase++)
                progress.Stages.Results[Cup * 1000 + phase] = new(1);
        });
        play.OpenEvent(Cup);
        play.ClosePopups();
    }

    /// <summary>
    /// Two cleared phases are enough here for the right arrow to lead to the challenge.
    /// </summary>
    void EnterChallenge()
    {
        Enter(cleared: 2);
        play.Tap("RightArrow");
    }

    /// <summary>Taps through a battle and its result until this text or object appears.</summary>
    void Reach(string goal)
    {
        // The goal may be an object's name or a label's text, so both are looked up. Each round
        // taps once and runs one second, and after 400 rounds the assertion fails with a
        // description of the screen instead of looping forever.
        for (int second = 0; !play.Sees(goal) && !play.Texts.Contains(goal); second++)
        {
            Assert.True(second < 400, play.Describe());
            play.Host.Tap(new Vector2(0, 200));
            play.Host.Run(1);
        }
        play.Settle();
    }

    /// <summary>
    /// Expects the sortie screen to be open. The automatic mode can be switched on only once its
    /// button has appeared, hence the two calls of Reach.
    /// </summary>
    void Fight(string until)
    {
        play.ClosePopups();
        play.Tap("Start");
        Reach("autoButton");
        play.Tap("autoButton");
        Reach(until);
    }

    /// <summary>
    /// The rows cover both forms of a rank. Places 3 and 7 lose their suffix while 12 keeps it, and
    /// percentages stay as they are. The colour does not simply fall with the rank, since 5.5% is
    /// bronze but 30% is silver again.
    /// </summary>
    [Theory]
    [InlineData("3位", "3", NumberColorType.Rainbow)]
    [InlineData("7位", "7", NumberColorType.Gold)]
    [InlineData("12位", "12位", NumberColorType.Gold)]
    [InlineData("～0.5%", "～0.5%", NumberColorType.Silver)]
    [InlineData("～5.5%", "～5.5%", NumberColorType.Bronze)]
    [InlineData("～30%", "～30%", NumberColorType.Silver)]
    public void A_rank_has_its_colour(string text, string glyphs, NumberColorType color) =>
        Assert.Equal(new(glyphs, color), RankLook.Of(text));

    [Fact]
    public void A_phase_is_released_retired_and_won()
    {
        Enter();
        play.Tap("Skip");
        Assert.Contains(play.Texts, text => text.Contains("スキップできるように"));
        play.Tap("Battle");
        play.Tap("解放する");
        play.ClosePopups();
        // Releasing the boss has already used up an attempt, so this screen doesn't mention attempts.
        Assert.DoesNotContain("挑戦回数", play.Texts);
        play.Back();
        play.Tap("戦闘中");
        play.Tap("リタイア");
        play.Tap("はい");
        // Retiring gives the attempt back, so the count is at 5/5 again although the boss had been
        // released.
        Assert.Contains("挑戦回数　5/5", play.Texts);

        play.Tap("Battle");
        play.Tap("解放する");
        Fight(until: "次へ");
        play.Tap("次へ");
        play.ClosePopups();
        Assert.Contains(EventTable.Get(Cup).StageAt(2).Name, play.Texts);
        // The win has used one of the five attempts for good, and the screen has moved on to the
        // second phase.
        Assert.Contains("挑戦回数　4/5", play.Texts);
    }

    [Fact]
    public void A_lost_battle_leaves_its_wounds_and_bars_the_other_phases()
    {
        Enter(cleared: 3);
        // A team of one is meant to lose, so that the boss survives with wounds.
        play.Arrange(call => call.SaveTeam(TeamSet.Ordinary, 1, Server.Team.Of([Akari], [])));
        play.Tap("Battle");
        play.Tap("解放する");
        Fight(until: "次へ");
        play.Tap("次へ");
        Assert.Contains(EventTable.Get(Cup).StageAt(4).Name, play.Texts);
        Assert.False(play.Sees("LeftArrow"));
        play.Tap("戦闘中");
        // A share of hit points other than [100%] proves that the damage was kept after the
        // defeat.
        Assert.Contains(play.Texts, text => text.EndsWith("%]") && text != "[100%]");
        Assert.DoesNotContain("挑戦回数", play.Texts);
    }

    [Fact]
    public void Skipping_uses_the_counts_up_and_practice_still_starts()
    {
        Enter(cleared: 4);
        play.Tap("Skip");
        play.Tap("最大");
        // The same word stands on more than one button, so the neighbouring cancel button picks
        // out the one in the dialog.
        play.Tap("スキップ", near: "キャンセル");
        // The largest number of skips uses up all five attempts, and practice must start
        // nevertheless.
        Reach("挑戦回数　0/5");
        play.Tap("模擬戦闘");
        play.Tap("Round2");
        play.ClosePopups();
        Assert.Contains("模擬戦", play.Texts);
        Assert.False(play.Sees("リタイア"));
        play.Tap("クリア編成");
        play.Back();
        play.Tap("Start");
        Reach("autoButton");
    }

    [Fact]
    public void A_challenge_is_fought_again_and_then_confirmed()
    {
        EnterChallenge();
        // Characters at their highest level make sure that the battle gets as far as a score.
        play.Arrange(call => call.Player.Get<CharacterBook>().Characters.ForEach(each => each.Level = each.MaxLevel));
        play.Tap("Battle");
        Fight(until: "スコア確定");
        play.Tap("ランキング報酬");
        play.Tap("閉じる");
        play.Tap("再挑戦");
        play.Tap("はい");
        // The rematch starts straight from the result, without the sortie screen, so Reach is used
        // here and not Fight.
        Reach("スコア確定");
        play.Tap("スコア確定");
        play.Tap("はい");
        Reach("次へ");
        play.Tap("次へ");
        play.Tap("戦闘中");
        play.Tap("表示切替");
        Assert.Contains("ハイスコア", play.Texts);
        play.Tap("ランキング");
        Assert.DoesNotContain("未挑戦", play.Texts);
    }

    [Fact]
    public void A_lost_challenge_goes_on_from_the_defeat()
    {
        EnterChallenge();
        // The weak team is saved before the sortie screen opens, so the battle ends in a defeat
        // and offers a change of team.
        play.Arrange(call => call.SaveTeam(TeamSet.Ordinary, 1, Server.Team.Of([Akari], [])));
        play.Tap("Battle");
        Assert.Contains("戦闘回数", play.Texts);
        Fight(until: "編成を変える");
        play.Tap("編成を変える");
        play.ClosePopups();
        Assert.True(play.Sees("リタイア"), play.Describe());
        Assert.DoesNotContain("戦闘回数", play.Texts);
    }

    [Fact]
    public void A_score_that_is_confirmed_after_the_end_is_told_to_be_lost()
    {
        EnterChallenge();
        play.Arrange(call => call.Player.Get<CharacterBook>().Characters.ForEach(each => each.Level = each.MaxLevel));
        play.Tap("Battle");
        Fight(until: "スコア確定");
        // A week passes while the result is still open, so the run is over by the time the score
        // is sent.
        play.Time.Advance(TimeSpan.FromDays(7));
        play.Tap("スコア確定");
        play.Tap("はい");
        Assert.Contains(play.Texts, text => text.Contains("スコアは記録されませんでした"));
        play.Tap("閉じる");
        play.WaitFor("イベントは終了しました");
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Ranking_and_profile_open_again_after_the_trophies(bool fromSortie)
    {
        EnterChallenge();
        if (fromSortie)
        {
            play.Tap("Battle");
            play.ClosePopups();
        }
        play.Tap("ランキング");
        Assert.Contains("未挑戦", play.Texts);
        play.Tap("Player", near: "ランキング");
        play.Tap("トロフィー");
        Assert.Equal(Presenter.Trophy, play.Screen);
        // The steps back must mirror the steps in: trophies, profile, ranking, and then the screen
        // from which the ranking was opened.
        play.ClosePopups();
        play.Back();
        play.WaitFor("トロフィー");
        play.Back();
        play.WaitFor("Player");
        play.Back();
        play.WaitFor(fromSortie ? "Start" : "Battle");
    }

    [Theory]
    [InlineData("順位報酬", 0)]
    [InlineData("順位報酬", 1)]
    [InlineData("順位報酬", 3)]
    [InlineData("敵の情報", 1, "トッシンボア")]
    public void An_icon_in_a_row_opens_its_own_detail(string button, int place, string? enemy = null)
    {
        // The expected name comes from the first band's rewards on the server, at the same index
        // as the icon that is tapped. The enemy row has no such reward, so it passes its name
        // itself.
        string name = enemy ?? play.Arrange(call => call.Describe(SoloRaid.Of(Cup).Bands[0].Rewards[place]).Name);
        EnterChallenge();
        play.Tap(button);
        // Inactive rows remain in the tree and are left out. Of the others, the one with the
        // greatest Y is the first row, which belongs to Bands[0].
        IconSlots first = play
            .Host.Loop.Stage.Root.GetAllInChildren<IconSlots>()
            .Where(row => row.Object.IsActive)
            .MaxBy(row => row.Place.Position.Y)!;
        play.Host.Tap(first.Object.GetAllInChildren<CommonIconView>()[place].Object);
        play.Settle();
        Assert.Contains(play.Texts, text => text.Contains(name));
    }

    [Fact]
    public void No_row_of_taps_leaves_a_dead_screen()
    {
        Enter(cleared: 2);
        // The proof opens the event anew, so it works from wherever the taps have led, and shows
        // that a popup still opens and closes.
        new Walk(play, Presenter.Quest) { Elements = () => QuestEventType.SoloRaidEvent.WayInto(Cup) }.Take(taps: 400, proof: () =>
        {
            play.OpenEvent(Cup);
            play.ClosePopups();
            play.Tap("敵の情報");
            play.Back();
        });
    }
}
