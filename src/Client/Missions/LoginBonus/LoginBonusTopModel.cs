namespace VEM.Missions;

public interface ILoginBonusTopModel : IModel
{
    /// <summary>The login bonuses of the day, in the order in which they are shown.</summary>
    IReadOnlyList<LoginBonusDataModel> DataModels { get; }
    void InjectData(LoginBonusListRepository answer);
}

public sealed class LoginBonusTopModel : ModelBase, ILoginBonusTopModel
{
    public IReadOnlyList<LoginBonusDataModel> DataModels { get; private set; } = [];

    public void InjectData(LoginBonusListRepository answer) =>
        DataModels = [.. answer.result.login_bonus_list.OrderBy(bonus => bonus.order_no).Select(bonus => new LoginBonusDataModel(bonus))];
}
