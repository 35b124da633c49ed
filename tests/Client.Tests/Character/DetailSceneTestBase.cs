namespace VEM.Tests;

/// <summary>A test of the detail pages. The player has already come far in the game, and has read the guides.</summary>
public abstract class DetailSceneTestBase : SortieSceneTestBase
{
    /// <summary>The endpoints that were called since <see cref="Listen"/>.</summary>
    protected readonly List<ApiName> asked = [];

    protected DetailSceneTestBase()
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

    /// <summary>Leaves the page with a button of the header, and comes back.</summary>
    protected void LeaveAndReturn()
    {
        play.StandInFor(Presenter.Shop);
        play.Tap("stoneBtn");
        Assert.Equal(Presenter.Shop, play.Screen);
        play.Back();
    }
}
