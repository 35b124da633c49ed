using VEM.Battle;
using VEM.Server;

namespace VEM.Tests;

/// <summary>A test on the sortie screen. The player's first team is full, the second has three members, and the others are empty.</summary>
public abstract class SortieSceneTestBase : QuestSceneTestBase
{
    protected SortieSceneTestBase()
    {
        GameManager.Instance.SetSubTutorialFlgs(SubTutorialSceneType.SortieTeam, true);
        GameManager.Instance.SetSubTutorialFlgs(SubTutorialSceneType.Team, true);
        HearAllNews();
    }

    protected static int Stamina => HeaderController.GetModel().Stamina.GetCountValue();
    protected static QuestStageDetailResultEntity Detail =>
        ((QuestStageDetailRepository)RepositoryClient.Get(ApiName.MainStageDetail)!).result;
    protected BattlePresenterElementsModel Battle
    {
        get
        {
            Assert.True(play.Host.RunUntil(() => play.Screen == Presenter.Battle), play.Describe());
            return (BattlePresenterElementsModel)SceneController.CurrentPresenter!.PresenterElementsModel!;
        }
    }

    protected static QuestMainPresenterElementsModel WayTo(int stageId) =>
        new()
        {
            QuestType = QuestSubPresenterType.TeamTop,
            QuestCategory = QuestCategory.Main,
            QuestId = QuestRootModel.ChapterOf(stageId),
            StageId = stageId,
        };

    protected void Open(int chapter, int number) =>
        play.GoTo(Presenter.Quest, WayTo(StageId(chapter, number)) with { IsChalengeQuest = number == 6 });

    protected bool CanPress(string button) => play.Find(button)!.Get<VEMButton>()!.interactable;

    /// <summary>
    /// Starts the battle, plays it on auto, and taps through its result until the quest scene is back. Every reward must have been shown.
    /// </summary>
    protected void FightAndReturn(bool isPractice = false)
    {
        GameManager.Instance.SaveManager.SetBattleSpeed(3);
        GameManager.Instance.SaveManager.SetBattleAuto(true);
        play.Host.FrameTime = 1.0 / 20;
        GainWatch gains = play.WatchGains();
        foreach (string button in isPractice ? ["模擬戦闘", "はい"] : (string[])["Start"])
            play.Tap(button);
        Assert.Equal(isPractice, Battle.IsMockBattle);
        for (int taps = 0; taps < 1000 && play.Screen == Presenter.Battle; taps++)
        {
            play.Host.Tap(play.Find("goToHomeNext") is { } next ? StageSearch.MiddleOf(next) : new Vector2(0, 350));
            play.Host.Run(0.5);
            // Wait, because the rewards appear one by one.
            if (play.Sees("獲得報酬"))
                play.Host.Run(3);
        }
        play.Settle();
        Assert.Empty(gains.TakeUntold());
    }

    /// <summary>Starts the battle, loses it in the first turn, and taps through the defeat until this button is pressed.</summary>
    /// <param name="meanwhile">Called during the fight.</param>
    protected void LoseAndPress(string button, Action? meanwhile = null)
    {
        play.Host.FrameTime = 1.0 / 20;
        play.Tap("Start");
        Assert.True(play.Host.RunUntil(() => play.Find<BattleStage>()?.Main is not null, seconds: 60), play.Describe());
        foreach (BattleStartWaveListEntity wave in play.Find<BattleStage>()!.Main.Fight.SetUp.wave_list)
            wave.limit_turn = 1;
        meanwhile?.Invoke();
        for (int taps = 0; !play.Sees(button); taps++)
        {
            Assert.True(taps < 200, play.Describe());
            play.Host.Tap(new Vector2(0, 350));
            play.Host.Run(0.3);
        }
        play.WaitFor(button);
        play.Tap(button);
    }

    protected void DrainStamina() => play.Arrange(call => call.Pay(Reward.Stamina(Stamina)));
}
