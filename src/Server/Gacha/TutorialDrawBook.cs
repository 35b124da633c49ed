namespace VEM.Server;

/// <summary>The tutorial's draw, which waits until the player takes it.</summary>
[Document("gacha.tutorial")]
public sealed class TutorialDrawBook
{
    public Drawn[] Results { get; set; } = [];
    public bool IsFixed { get; set; }
}
