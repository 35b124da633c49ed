namespace VEM.Home;

/// <param name="position">The character's position on the home screen. It never changes.</param>
public class HomeCharaPictureModel(HomePictureTypes pictureType, HomeScreenPosition position) : PictureModel
{
    public HomePictureTypes PictureType => pictureType;
    public HomeScreenPosition Position => position;
    public int Idx => (int)pictureType;
    public ScenarioModel Scenario { get; } = new();
}

/// <summary>The character who gives the player the activity reports.</summary>
public sealed class HomeUniquePictureModel(HomePictureTypes pictureType, HomeScreenPosition position)
    : HomeCharaPictureModel(pictureType, position)
{
    readonly ReactiveProperty<bool> hasReport = new(true);

    public ReadOnlyReactiveProperty<bool> HasReport => hasReport;

    public bool GetHasReportValue() => hasReport.Value;

    public HomeUniquePictureModel SetHasReport(bool value)
    {
        hasReport.Value = value;
        return this;
    }
}
