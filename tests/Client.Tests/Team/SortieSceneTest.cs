/*
 * Prepares tests of the sortie screen and gives them shortcuts. The constructor sets the tutorial
 * flags and hears the news before a test calls Open. The other members read the header, the stage
 * and the battle that the player has reached.
 */
using VEM.Battle;
using VEM.Server;

namespace VEM.Tests;

/// <summary>The seasoned player on the sortie screen: the first team is full, the second has three members, the others are empty.</summary>
public abstract class SortieSceneTest : QuestSceneTest
{
    protected SortieSceneTest()
    {
        GameManager.Instance.SetSubTutorialFlgs(SubTutorialSceneType.SortieTeam, true);
        GameManager.Instance.SetSubTutorialFlgs(SubTutorialSceneType.Team, true);
        HearAllNews();
    }

    protected static int Stamina => HeaderController.GetModel().Stamina.GetCountValue();
    /// <summary>
    /// Reads the last result in the repository, so a stage must have been opened before.
    /// </summary>
    protected static QuestStageDetailResultEntity Detail =>
        ((QuestStageDetailRepository)RepositoryClient.Get(ApiName.MainStageDetail)!).result;
    protected BattlePresenterElementsModel Battle
    {
        get
        {
            // Reading this property runs the game until the battle's screen is there, and fails
            // with a description of the screen if it doesn't come.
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

    /// <summary>
    /// Stage number 6 of a chapter is opened as a challenge.
    /// </summary>
    protected void Open(int chapter, int number) =>
        play.GoTo(Presenter.Quest, WayTo(StageId(chapter, number)) with { IsChalengeQuest = number == 6 });

    protected bool CanPress(string button) => play.Find(button)!.Get<VEMButton>()!.interactable;

    /// <summary>
    /// Pays as much as the header shows, which leaves nothing if the header is up to date.
    /// </summary>
    protected void DrainStamina() => play.Arrange(call => call.Pay(Reward.Stamina(Stamina)));
}
