namespace VEM.Vote;

public sealed class PopuplarityResultModel : IModel
{
    /// <summary>The player has seen the places told, and goes straight to the finale.</summary>
    public bool IsViewResult { get; set; }
}
