namespace VEM.Profile;

/// <summary>A row; its id is its place in the list.</summary>
public sealed class FriendSubListItemModel(int id, FriendDataModel friendData) : PlainListItemModel(id)
{
    public FriendDataModel FriendData => friendData;
}
