namespace VEM.Profile;

/// <summary>
/// Follows and unfollows players, removes followers, and shows the result. If the server refuses, this is shown as a result and not as an
/// error.
/// </summary>
public sealed class Following(ActionPresenter owner) : ActionPart(owner)
{
    /// <summary>Follows a player. The server gives no reason when it refuses, so the message depends on what the caller knows.</summary>
    /// <returns>Whether the server has accepted it.</returns>
    public Task<bool> Follow(string openId, bool isFollow, bool isOwnListFull)
    {
        string refused =
            isFollow ? "すでにフォローしています"
            : isOwnListFull ? "フォロー数が上限のためフォローできません"
            : "対象のフォロワー数が上限のためフォローできません";
        return Send(ApiName.FriendFollow, openId, "フォローしました。", refused);
    }

    /// <returns>False if the player has cancelled.</returns>
    public async Task<bool> Unfollow(string openId)
    {
        if (!await CheckDialogPopup("確認", "本当にフォロー解除しますか？"))
            return false;
        await Send(ApiName.FriendUnFollow, openId, "フォロー解除しました", "すでにフォロー解除されています");
        return true;
    }

    /// <returns>False if the player has cancelled.</returns>
    public async Task<bool> RemoveFollower(string openId)
    {
        if (!await CheckDialogPopup("確認", "本当にフォロワー解除しますか？"))
            return false;
        await Send(ApiName.FriendUnFollower, openId, "フォロワー解除しました", "すでにフォロワー解除されています");
        return true;
    }

    async Task<bool> Send(ApiName name, string openId, string done, string refused)
    {
        bool isDone = (await Fetch(name, new FriendSettingRequest { open_id = openId })).result.is_success;
        OpenSimplePopup(isDone ? done : refused);
        return isDone;
    }
}
