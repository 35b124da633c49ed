namespace VEM.Tests;

[FromTemplate]
public sealed class TestQuestView : SubViewBase
{
    public VEMTextLabel title = null!;
}

/// <summary>
/// A stand-in for a sub-screen of the quest scene. It shows the parameters that it has received, and goes back to the main quest.
/// </summary>
public sealed class TestQuestPresenter(QuestRootModel scene, TestQuestView page) : PresenterBase(null, null)
{
    const string Path = "Assets/Prefabs/View/Quest/TestQuest.prefab";
    const string Template = """<TestQuestView anchor="Stretch"><VEMTextLabel id="title" size="900 60"/></TestQuestView>""";

    public static IDisposable StandIn(PlayHost play, QuestSubPresenterType type)
    {
        ComponentTypes.Add(typeof(TestQuestView).Assembly);
        play.Add(new Dictionary<string, string> { [Path] = Template });
        return new SubScreen(type, Path, typeof(TestQuestPresenter)).StandIn();
    }

    protected override Task Setup()
    {
        page.title.SetText($"{scene.Type.Value} {scene.RootQuestType} {scene.QuestId} {scene.StageId} {scene.IsChallengeQuest}");
        return Task.CompletedTask;
    }

    protected override Task BackbuttonAction()
    {
        scene.SetSubPresenterType(QuestSubPresenterType.MainStageList);
        return Task.CompletedTask;
    }
}
