namespace VEM.Server;

/// <summary>The player's open battle.</summary>
[Document("battle")]
sealed class BattleBook
{
    public OpenBattle? Battle { get; set; }

    /// <summary>How the last battle has ended, until the player goes on.</summary>
    public BattleReceipt? Receipt { get; set; }
}

/// <summary>A client's report and the server's answer, as JSON: saved as records, they would tie worlds to one form of the protocol.</summary>
sealed record BattleReceipt(string Report, string Answer);
