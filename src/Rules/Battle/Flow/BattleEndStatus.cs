/*
 * Names the possible outcomes of a battle; `None` is the default value.
 */
namespace VEM.Rules.Battle;

public enum BattleEndStatus
{
    None,
    Win,
    Lose,
    Retire,
    TimeOver,
    ReStart,
}
