using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The player's open battle.</summary>
[Document("battle")]
sealed class BattleBook
{
    public OpenBattle? Battle { get; set; }

    /// <summary>How the last battle has ended, until the player goes on.</summary>
    public BattleReceipt? Receipt { get; set; }
}

/// <param name="Report">The client's report, as JSON.</param>
sealed record BattleReceipt(string Report, BattleEndResultEntity Result);
