namespace VEM.Profile;

public sealed class FriendTopModel : IModel
{
    /// <summary>The players of the selected tab; null before the first visit.</summary>
    public FriendSubListModel? SubListModel { get; set; }
}
