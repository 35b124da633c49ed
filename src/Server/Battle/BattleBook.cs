namespace VEM.Server;

/// <summary>The player's open battle.</summary>
[Document("battle")]
sealed class BattleBook
{
    public OpenBattle? Battle { get; set; }
}
