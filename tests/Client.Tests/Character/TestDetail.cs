namespace VEM.Tests;

[FromTemplate]
public sealed class TestDetailView : SubViewBase
{
    public ButtonWrapper next = null!;
    public ButtonWrapper love = null!;
    public VEMTextLabel title = null!;
}

/// <summary>
/// A stand-in for a detail page. It shows who was chosen, and can switch to the next character, change the tab and go back.
/// </summary>
public sealed class TestDetailPresenter(CharaRootModel scene, TestDetailView page) : PresenterBase(null, null)
{
    const string Path = "Assets/Prefabs/View/Chara/TestDetail.prefab";
    const string Template = """
        <TestDetailView anchor="Stretch">
          <Use template="Kit/Button" id="next" text="つぎ" at="0 100"/>
          <Use template="Kit/Button" id="love" text="親愛"/>
          <VEMTextLabel id="title" at="0 -100" size="600 60"/>
        </TestDetailView>
        """;

    public static IDisposable StandIn(PlayHost play)
    {
        ComponentTypes.Add(typeof(TestDetailView).Assembly);
        play.Add(new Dictionary<string, string> { [Path] = Template });
        CharaSubPresenterType[] pages = [CharaSubPresenterType.Detail, CharaSubPresenterType.Love, CharaSubPresenterType.SisterDetail];
        return Disposable.Combine([.. pages.Select(type => new SubScreen(type, Path, typeof(TestDetailPresenter)).StandIn())]);
    }

    protected override Task Setup()
    {
        // Type is read inside the callback, and only UnitId is bound here, so a change of Type
        // alone doesn't rewrite the title.
        Bind(scene.UnitId, id => page.title.SetText($"{scene.Type.Value} {id}"));
        return Task.CompletedTask;
    }

    protected override void SubscribeTriggers()
    {
        On(page.next.OnClick, TurnToNext);
        On(page.love.OnClick, () => scene.Type.Value = CharaSubPresenterType.Love);
    }

    void TurnToNext()
    {
        List<int> ids = [.. scene.SelectCharaUnitIds];
        // The remainder wraps round: with ids 5, 8, 9 and 9 shown, (2 + 1) % 3 gives index 0, so
        // 5. An id outside the list has index -1 and leads to the first one. The list must not be
        // empty.
        scene.SetUnitIdValue(ids[(ids.IndexOf(scene.UnitId.CurrentValue) + 1) % ids.Count]);
    }

    protected override Task BackbuttonAction()
    {
        scene.LeaveDetail();
        return Task.CompletedTask;
    }
}
