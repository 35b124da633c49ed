namespace VEM.Profile;

public sealed class FriendTopModel : IModel
{
    /// <summary>Null before the first visit.</summary>
    public FriendSubListModel? SubListModel { get; set; }
}
