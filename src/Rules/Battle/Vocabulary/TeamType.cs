/*
 * Tells the two sides apart; Player is 0, so an unset value means Player.
 */
namespace VEM.Rules.Battle;

public enum TeamType
{
    Player,
    Enemy,
}
