namespace VEM.Server;

/// <summary>The result of the tutorial's draw, until the player accepts it.</summary>
[Document("gacha.tutorial")]
public sealed class TutorialDrawBook
{
    public Drawn[] Results { get; set; } = [];
    public bool IsFixed { get; set; }
}
