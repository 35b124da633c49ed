namespace VEM.Missions;

public enum MissionSubPresenterType
{
    Top = 0,
}

public sealed class MissionRootModel : IModel, IDisposable
{
    public ReactiveProperty<MissionSubPresenterType> Type { get; } = new(MissionSubPresenterType.Top);
    public MissionDataModel MissionDataModel { get; } = new();

    public void Dispose() => Type.Dispose();
}
