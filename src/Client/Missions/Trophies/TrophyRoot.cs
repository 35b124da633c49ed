namespace VEM.Missions;

public enum TrophySubPresenterType
{
    Top = 0,
}

public sealed class TrophyRootModel : IModel, IDisposable
{
    public ReactiveProperty<TrophySubPresenterType> Type { get; } = new(TrophySubPresenterType.Top);

    /// <summary>What the screen was opened with; null for the player's own shelf.</summary>
    public TrophyPresenterElementsModel? Elements { get; set; }

    /// <summary>Whose shelf is shown; the server takes "0" for the player.</summary>
    public string OpenId => Elements?.OpenId ?? "0";

    public void Dispose() => Type.Dispose();
}
