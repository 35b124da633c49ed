namespace VEM.Missions;

/// <summary>Today's reward as a row of the reward panel.</summary>
public sealed class LoginBonusRewardSubListItemModel(LoginBonusIconModel item) : PlainListItemModel(0)
{
    public LoginBonusIconModel Item => item;
}
