namespace VEM.Profile;

/// <summary>A row of a friend list. Its id is its index.</summary>
public sealed class FriendSubListItemModel(int id, FriendDataModel friendData) : PlainListItemModel(id)
{
    public FriendDataModel FriendData => friendData;
}
