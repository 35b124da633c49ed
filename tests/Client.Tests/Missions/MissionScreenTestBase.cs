using VEM.Server;

namespace VEM.Tests;

/// <summary>A test on screens that show missions.</summary>
public abstract class MissionScreenTestBase : ItemsTestBase
{
    protected void Open(Presenter screen, IPresenterElementsModel? elements = null)
    {
        play.GoTo(screen, elements);
        play.ClosePopups();
    }

    protected static MissionList ListOf(int id) => MissionTable.All.Single(list => list.Id == id);

    protected static string NameOf(int mission) =>
        MissionTable.All.SelectMany(list => list.Missions).Single(each => each.Id == mission).Name;

    protected void Achieve(int list, params int[] missions) =>
        play.Arrange(call =>
        {
            foreach (Mission mission in ListOf(list).Missions.Where(each => missions.Length == 0 || missions.Contains(each.Id)))
                call.Player.Get<MissionBook>().Sheets[list].Value.Progress[mission.Id] = mission.Target;
        });

    /// <summary>The names of the visible missions, from the top.</summary>
    protected string[] Rows =>
        [
            .. play.Find<MissionBoardView>()!
                .Object.GetInChildren<ListView>()!
                .GetItemViews()
                .Where(row => row.Object.IsActive)
                .Select(row => row.Object.GetInChildren<VEMTextLabel>()!.Text),
        ];

    protected bool[] Badges =>
        [.. play.Find<MissionBoardView>()!.Object.GetAllInChildren<TabItemViewBase>().Select(tab => tab.Object.Child("badge")!.IsActive)];

    protected void TapReward(string mission, int place)
    {
        string name = $"{mission} {place}";
        play.Find(mission)!.GetInParents<MissionListItemView>()!.Object.GetAllInChildren<CommonIconView>().ElementAt(place).Object.Name =
            name;
        Tap(name);
    }
}
