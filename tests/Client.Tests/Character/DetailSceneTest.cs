namespace VEM.Tests;

/// <summary>The seasoned player, who has read the guides of all screens that lead to a detail.</summary>
public abstract class DetailSceneTest : SortieSceneTest
{
    /// <summary>What the server was asked since <see cref="Listen"/>.</summary>
    protected readonly List<ApiName> asked = [];

    protected DetailSceneTest()
    {
        foreach (SubTutorialSceneType guide in Enum.GetValues<SubTutorialSceneType>().SkipLast(1))
            GameManager.Instance.SetSubTutorialFlgs(guide, true);
    }

    protected DetailView View => play.Find<DetailView>()!;

    protected void Listen() =>
        play.Server.Interfere = name =>
        {
            asked.Add(name);
            return null;
        };

    protected void OpenInRoster(UnitType kind, params int[] ids) =>
        play.GoTo(Presenter.Chara, new PreparetionDetailPresenterElementsModel((int)CharaSubPresenterType.Detail, ids[0], ids, kind));

    /// <summary>Leaves by the header for a screen that stands in, and comes back.</summary>
    protected void LeaveAndReturn()
    {
        play.StandInFor(Presenter.Shop);
        play.Tap("stoneBtn");
        Assert.Equal(Presenter.Shop, play.Screen);
        play.Back();
    }
}
