namespace VEM.Vote;

public sealed class PopuplarityResultModel : IModel
{
    /// <summary>Whether the player has already seen who won which place. If so, only the finale is shown.</summary>
    public bool IsViewResult { get; set; }
}
