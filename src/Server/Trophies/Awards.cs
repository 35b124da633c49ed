using VEM.Network.Domain;

namespace VEM.Server;

public static class Awards
{
    /// <summary>Gives the player a trophy. If the player already has it, the better record is kept.</summary>
    /// <returns>Whether the trophy is new.</returns>
    public static bool AwardTrophy(this Call call, int trophy, TrophyFeat feat)
    {
        if (TrophyTable.EventOf(trophy) is null)
            throw new InvalidOperationException($"No event has the trophy {trophy}.");
        Dictionary<int, TrophyFeat> won = call.Player.Get<TrophyBook>().Won;
        TrophyFeat? before = won.GetValueOrDefault(trophy);
        if (before is null || !feat.IsBelow(before))
            won[trophy] = feat;
        if (before is null)
            call.Did(DeedKind.TrophyWon, trophy);
        return before is null;
    }

    /// <summary>Gives a trophy for a won battle. A new one is shown with the battle's first rewards.</summary>
    public static void AwardTrophy(this Call call, int trophy, TrophyFeat feat, BattleEndBattleResultDataEntity result)
    {
        if (!call.AwardTrophy(trophy, feat))
            return;
        TrophyLook look = TrophyTable.LookOf(trophy);
        var shown = new BattleEndDropEntity
        {
            reward_type = (int)RewardKind.Item,
            reward_id = look.Id,
            reward_count = 1,
            rarity = look.Rarity,
            illust_id = look.Illust,
            name = look.Name,
            detail = look.Text,
            have_count = 1,
        };
        result.get_reward_list.first_only = [.. result.get_reward_list.first_only, shown];
    }
}
