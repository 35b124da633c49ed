namespace VEM.Server;

/// <summary>News of lost progress, kept until the player has read it and gone on.</summary>
[Document("loss")]
sealed class LossBook
{
    public string? News { get; set; }
}
