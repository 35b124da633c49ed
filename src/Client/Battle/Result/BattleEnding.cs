using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>A finished battle with the server's answer.</summary>
/// <param name="Statistics">The statistics of the fight, as they were sent to the server.</param>
public sealed record BattleEnding(
    BattlePresenterElementsModel Battle,
    BattleEndBattleResultDataEntity Result,
    BattleEndBattleDataEntity Statistics,
    bool IsWin
)
{
    /// <summary>
    /// The screen to return to after the battle. If the player goes from the result to the shop, the shop leads back to this screen too,
    /// because the battle no longer exists.
    /// </summary>
    public HistoryModel? WayBack { get; init; }

    public BattleStartResultEntity Start => Battle.BattleStartResult;
    public BattleMode Mode => (BattleMode)Start.battle_mode;

    /// <summary>Whether only the damage counts. If so, there is no rank and no score.</summary>
    public bool IsDamageChallenge => Mode is BattleMode.DamageChallengeAtMode or BattleMode.DamageChallenge;
    public bool HasRewards => Result.get_reward_list.first_only.Length + Result.get_reward_list.drop.Length > 0;
    public bool IsRankUp => Result.user_data.before.rank != Result.user_data.after.rank;

    /// <summary>Returns the team's units, each with its lane.</summary>
    public (int Lane, BattleStartUnitListEntity Unit)[] Winners() =>
        [
            .. Start.player_unit_list.Join(
                Start.player_team_position_list,
                unit => unit.unit_key,
                place => place.unit_key,
                (unit, place) => (place.entry_line, unit)
            ),
        ];
}
