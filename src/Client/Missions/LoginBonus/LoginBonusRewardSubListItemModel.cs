namespace VEM.Missions;

/// <summary>Today's reward as a row of the reward panel, which disposes of it.</summary>
public sealed class LoginBonusRewardSubListItemModel(LoginBonusIconModel item) : IListItemModel
{
    readonly ReactiveProperty<int> id = new(0);

    public LoginBonusIconModel Item => item;
    public ReadOnlyReactiveProperty<int> Id => id;
    public int Type => 0;

    public int GetIdValue() => id.Value;

    public void Dispose()
    {
        id.Dispose();
        item.Dispose();
    }
}
