namespace VEM.Profile;

public sealed class FriendTopModel : IModel
{
    /// <summary>The players of the selected tab; null until they were fetched for the first time.</summary>
    public FriendSubListModel? SubListModel { get; set; }
}
