/*
 * Kinds of boss rush, cast directly from the number in event_pattern, so the values must match it.
 */
namespace VEM.Events;

public enum BossRushEventPattern
{
    None = 0,
    Normal = 1,
    Anniversary = 2,
    DamageChallenge = 4,
}
