using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The rules for all battles, from <c>content/World/Battle/Common.json</c>. Rates are per 10,000.</summary>
/// <param name="StunGauge">That of the player's team.</param>
/// <param name="RumbleStuns">The length of the stun in CT after the first lost rumble, the second, and so on.</param>
sealed record BattleCommon(
    int StunGauge,
    int OverHeal,
    int EnemyFirstEx,
    BattleCommon.RushTier[] Rush,
    int[] RumbleStuns,
    BattleCommon.DefenderTraits Defenders,
    Footwork Characters,
    Footwork Enemies,
    Footwork Bosses
)
{
    public sealed record RushTier(int Hits, int Rise);

    public sealed record DefenderTraits(int ShrugsStun, int KeepsRush, int RushLost, int StunsHarder, int HarderStun, int ExWhenHit);

    public static BattleCommon Values { get; } = Tables.Read<BattleCommon>("World/Battle/Common");

    public void WriteInto(BattleStartResultEntity setup)
    {
        setup.player_stun_gauge = StunGauge;
        setup.player_hp_over_heal_rate = OverHeal;
        setup.base_rush_correction = Chance.Certain;
        setup.rush_correction_list = [.. Rush.Select(TierAt)];
        setup.rumble_lose_stun_time_list =
        [
            .. RumbleStuns.Select(
                (counts, index) => new BattleStartRumbleLoseStunTimeList { rumble_lose_count = index + 1, stun_ct = counts }
            ),
        ];
        setup.def_type_correction_list = new BattleStartDeffenceCorrection
        {
            stun_resist_rate = Defenders.ShrugsStun,
            rush_retention_rate = Defenders.KeepsRush,
            rush_decrease_count = Defenders.RushLost,
            attack_stun_gauge_decrease_rate = Defenders.StunsHarder,
            attack_stun_gauge_decrease = Defenders.HarderStun,
            taken_damage_ex_gauge_increase = Defenders.ExWhenHit,
        };
    }

    BattleStartRushCorrection TierAt(RushTier tier, int index)
    {
        int before = Rush.Take(index).Sum(earlier => earlier.Hits);
        return new BattleStartRushCorrection
        {
            min_rush_count = before + 1,
            max_rush_count = before + tier.Hits,
            rising_value = tier.Rise,
        };
    }
}

/// <summary>How a class of fighters moves on the timeline, in addition to its waits, in CT.</summary>
/// <param name="EarliestStart">Added to the shortest wait for the first position; <paramref name="LatestStart"/>: to the longest.</param>
/// <param name="StunRecovery">From 1 to 3. With lower values, each further stun is shortened more.</param>
sealed record Footwork(
    int EarliestStart,
    int LatestStart,
    int ChargeWait,
    int Stun,
    int StunRecovery,
    int RumbleWinWait,
    int RumbleLossPush
);
