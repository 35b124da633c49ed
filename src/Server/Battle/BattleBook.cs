namespace VEM.Server;

/// <summary>The battle that a player has open.</summary>
[Document("battle")]
sealed class BattleBook
{
    public OpenBattle? Battle { get; set; }
}
