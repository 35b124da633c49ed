/*
 * Tells battle commands apart; without explicit numbers, Attack is 0, the default.
 */
namespace VEM.Rules.Battle;

public enum CommandKind
{
    Attack,
    Unison,
    Charge,
}
