using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>A battle that is over, with what the server has made of it.</summary>
/// <param name="Statistics">As they were sent.</param>
public sealed record BattleEnding(
    BattlePresenterElementsModel Battle,
    BattleEndBattleResultDataEntity Result,
    BattleEndBattleDataEntity Statistics,
    bool IsWin
)
{
    /// <summary>The screen to which the battle would return; a detour to the shop leads back there, for the battle is gone by then.</summary>
    public HistoryModel? WayBack { get; init; }

    public BattleStartResultEntity Start => Battle.BattleStartResult;
    public BattleMode Mode => (BattleMode)Start.battle_mode;

    /// <summary>Only the damage has counted: there is no rank and no score.</summary>
    public bool IsDamageChallenge => Mode is BattleMode.DamageChallengeAtMode or BattleMode.DamageChallenge;
    public bool HasRewards => Result.get_reward_list.first_only.Length + Result.get_reward_list.drop.Length > 0;
    public bool IsRankUp => Result.user_data.before.rank != Result.user_data.after.rank;

    /// <summary>The team from the left, each with her lane.</summary>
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
