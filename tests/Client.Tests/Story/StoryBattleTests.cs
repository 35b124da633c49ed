/*
 * Plays episodes that are battles through the story's screens. Begin opens an episode from the
 * story list and returns once its stage is fighting, and OnlyAttack then taps until the battle has
 * an end status. The tests go on from there to what the story shows after a victory or a defeat.
 * The constructor has to run first, because its speed and frame time keep the simulated battles
 * short.
 */
using VEM.Battle;
using VEM.Rules.Battle;
using VEM.Server;
using VEM.Story;

namespace VEM.Tests;

/// <summary>Tests of the episodes that are battles, from their row in the library and back to it.</summary>
public sealed class StoryBattleTests : BattleSceneTestBase
{
    /// <summary>
    /// The neighbours of these ids are looked up without a null check, so the episodes before and
    /// after them must be in EpisodeTable.
    /// </summary>
    const int StarKing = 10102,
        Furnace = 10402;

    public StoryBattleTests()
    {
        GameManager.Instance.SetSubTutorialFlgs(SubTutorialSceneType.Story, true);
        // At 20 frames per simulated second, the 300 seconds that OnlyAttack allows are about 6000
        // frames.
        play.Host.FrameTime = 1.0 / 20;
        Store.SetBattleSpeed(3);
    }

    BattleStage Begin(int id)
    {
        Episode episode = EpisodeTable.Find(id)!;
        // Opens the way to the episode by marking what comes before it as read. For 10402 that is
        // 10401 and the episode that 10401 itself follows.
        play.Arrange(call => call.Player.Get<StoryBook>().Read.UnionWith([EpisodeTable.Find(Furnace - 1)!.After, id - 1]));
        play.GoTo(
            Presenter.Story,
            new StoryPresenterElementsModel(StoryModeType.Main, episode.Story.Id, -1) { PartNum = episode.Story.Part }
        );
        play.Tap(episode.Title);
        play.Tap("バトル開始");
        // The pattern also fails while there is no stage yet, so the stage returned below is not
        // null.
        Until(() => play.Find<BattleStage>() is { IsFighting: true });
        return play.Find<BattleStage>()!;
    }

    /// <summary>
    /// Plays the battle like a reader who knows nothing about battles: always attacks, and takes the first skill that is offered.
    /// </summary>
    void OnlyAttack(BattleStage stage) =>
        Until(
            () =>
            {
                // An open choice of skills goes first, and a command is tapped only when there is
                // none. Each poll answers one question at most and then reports whether the battle
                // is over.
                if (stage.skillSelect.HasChoice)
                    play.TapAny("Ex1Button", "Ex2Button");
                else if (stage.commandSelect.Step is { } step)
                {
                    play.Host.Run(0.3);
                    if (step == ZORBattleCommandSelect.CommandType.Command)
                        play.TapAny("AttackButton");
                    else
                        TapChoice(stage);
                }
                return stage.Main.EndStatus != BattleEndStatus.None;
            },
            seconds: 300
        );

    void TapWhenShown(string text)
    {
        // Matches the beginning of a text, and looks the full text up again after settling,
        // because the screen may have changed meanwhile.
        Until(() => play.Texts.Any(shown => shown.StartsWith(text)));
        play.Settle();
        play.Tap(play.Texts.First(shown => shown.StartsWith(text)));
    }

    [Theory]
    [InlineData(StarKing)]
    [InlineData(Furnace)]
    public void Plain_attacks_win_it_and_the_story_goes_on(int id)
    {
        BattleStage stage = Begin(id);
        OnlyAttack(stage);
        Assert.Equal(BattleEndStatus.Win, stage.Main.EndStatus);
        // The number of result pages isn't fixed here, so it taps on until the story's screen is
        // back.
        Until(() =>
        {
            play.Host.Tap(new Vector2(0, 350));
            play.Host.Run(0.3);
            return play.Screen == Presenter.Story;
        });
        play.WaitFor("初回報酬");
        play.Tap("閉じる");
        play.WaitFor("連続再生確認");
        Assert.Contains(EpisodeTable.Find(id + 1)!.Title, play.Texts);
    }

    [Theory]
    [InlineData("いいえ", false)]
    [InlineData("先に進む", true)]
    public void A_defeat_changes_nothing_unless_the_player_passes_on(string answer, bool passes)
    {
        Begin(StarKing);
        var battle = (BattlePresenterElementsModel)SceneController.CurrentPresenter!.PresenterElementsModel!;
        // With one turn in the first wave, plain attacks run out of time. Fight starts a battle
        // from the changed data, and its stage is played instead of the one from Begin.
        battle.BattleStartResult.wave_list[0].limit_turn = 1;
        OnlyAttack(play.Fight(battle));
        TapWhenShown(answer);
        // Declining leads to one more page, which has to be tapped away.
        if (!passes)
            TapWhenShown("次へ");
        play.WaitFor(EpisodeTable.Find(StarKing + 1)!.Title);
        Assert.Contains(SoundManager.Instance.Bgm, channel => channel is { IsPlaying: true, Volume: > 0 });
        // Reward and read mark go together: both are there after passing on, and neither after
        // declining.
        Assert.Equal((passes, passes), (play.Sees("初回報酬"), play.Player.Get<StoryBook>().Read.Contains(StarKing)));
    }
}
