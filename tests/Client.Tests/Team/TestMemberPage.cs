namespace VEM.Tests;

/// <summary>
/// A stand-in for a page that is opened from the list of members. It shows who was chosen, and its back button leads to the previous page.
/// </summary>
public sealed class TestMemberPage(TestQuestView page, TeamRootModel scene) : PresenterBase(null, null)
{
    const string Path = "Assets/Prefabs/View/Team/TestPage.prefab";
    const string Template = """<TestQuestView anchor="Stretch"><VEMTextLabel id="title" size="900 60"/></TestQuestView>""";

    public static IDisposable StandIn(PlayHost play, params Enum[] types)
    {
        ComponentTypes.Add(typeof(TestQuestView).Assembly);
        play.Add(new Dictionary<string, string> { [Path] = Template });
        return Disposable.Combine([.. types.Select(type => new SubScreen(type, Path, typeof(TestMemberPage)).StandIn())]);
    }

    protected override Task Setup()
    {
        page.title.SetText($"{scene.Type.Value} {scene.UnitId.CurrentValue} of {scene.SelectCharaUnitIds.Count}");
        return Task.CompletedTask;
    }

    protected override Task BackbuttonAction()
    {
        scene.Type.Value = scene.BeforeSubPresenterType;
        return Task.CompletedTask;
    }
}
