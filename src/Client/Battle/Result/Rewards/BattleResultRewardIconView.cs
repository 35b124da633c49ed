namespace VEM.Battle;

/// <summary>A reward, with a mark that shows why the player has received it.</summary>
[FromTemplate]
public sealed class BattleResultRewardIconView : Component
{
    const string Ranks = "Assets/Sprites/Quest/";
    const string Firsts = "Assets/AssetBundles/Sprites/UI/Quest/";

    CommonIconView icon = null!;
    ButtonWrapper iconBtn = null!;

    /// <returns>Emits the reward when it is tapped.</returns>
    public Observable<RewardDetail> Show(BattleEndDropEntity reward, bool isFirst)
    {
        var detail = RewardDetail.Of(reward);
        icon.UpdateReward(detail, id: 0).Forget();
        icon.UpdateCondition(MarkOf(reward, isFirst)).Forget();
        return iconBtn.OnClick.Select(_ => detail);
    }

    static string? MarkOf(BattleEndDropEntity reward, bool isFirst) =>
        (reward.condition_rank, isFirst) switch
        {
            _ when reward.is_effect == 1 => $"{Firsts}get_special_effect.png",
            (5, true) => $"{Firsts}get_first_g.png",
            (4, true) => $"{Firsts}get_first_s.png",
            (_, true) => $"{Ranks}get_first.png",
            (5, false) => $"{Ranks}get_rank_god.png",
            (4, false) => $"{Ranks}get_rank_s.png",
            _ => null,
        };
}
