namespace VEM.Events;

public enum WorldRaidBossType
{
    Normal = 1,
    EndBoss = 2,
}
