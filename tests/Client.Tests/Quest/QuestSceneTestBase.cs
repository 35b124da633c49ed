using VEM.Server;

namespace VEM.Tests;

/// <summary>
/// A test of the quest scene. The player has cleared the first chapter and the first stage of the second one, and has read the guides.
/// </summary>
public abstract class QuestSceneTestBase : IDisposable
{
    protected readonly PlayHost play = new();

    protected QuestSceneTestBase()
    {
        GameManager.Instance.SetSubTutorialFlgs(SubTutorialSceneType.QuestTop, true);
        GameManager.Instance.SetSubTutorialFlgs(SubTutorialSceneType.MainQuestSelect, true);
    }

    protected static int ChapterId(int chapter) => 10000 + chapter;

    protected static int StageId(int chapter, int number, int difficulty = 1) => ChapterId(chapter) * 1000 + difficulty * 100 + number;

    protected void ClearChapter(int chapter, int rank = 3, int stages = 5) =>
        play.Arrange(call =>
        {
            foreach (int number in Enumerable.Range(1, stages))
                call.Clear(call.WinOf(MainQuestTable.Find(StageId(chapter, number))!, rank));
        });

    /// <summary>Marks everything that is unlocked so far as already announced.</summary>
    protected void HearAllNews() =>
        play.Arrange(call =>
        {
            UnlockBook told = call.Player.Get<UnlockBook>();
            told.Listed.UnionWith(Unlocks.All.Where(unlock => call.LockOf(unlock) is null).Select(unlock => unlock.Name));
            told.Listed.UnionWith(StoryTable.Of(StoryKind.Main).Select(chapter => $"chapter {chapter.Id}"));
            told.OnTop.UnionWith(told.Listed);
        });

    /// <summary>Returns a link to the main quest, as in banners and missions.</summary>
    protected static IPresenterElementsModel? Link(int chapter = 0, int stageId = 0, int difficulty = 0) =>
        SceneTransition.GetSceneTransition(Presenter.Home, (int)MoveType.Quest, chapter, stageId, difficulty, 0).PresenterElementsModel;

    protected void Refuse(ApiName refused) => play.Refuse(refused, "いまは入れません");

    public void Dispose()
    {
        play.Dispose();
        GC.SuppressFinalize(this);
    }
}
