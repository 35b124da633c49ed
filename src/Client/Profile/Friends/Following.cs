namespace VEM.Profile;

/// <summary>Following and parting, with what the player reads of it. The server's no is an answer like its yes.</summary>
public sealed class Following(ActionPresenter owner) : ActionPart(owner)
{
    /// <summary>The server does not say why it refuses: that is told from what the caller knows.</summary>
    /// <returns>Whether the player has begun to follow.</returns>
    public Task<bool> Follow(string openId, bool isFollow, bool isOwnListFull)
    {
        string refused =
            isFollow ? "すでにフォローしています"
            : isOwnListFull ? "フォロー数が上限のためフォローできません"
            : "対象のフォロワー数が上限のためフォローできません";
        return Send(ApiName.FriendFollow, openId, "フォローしました。", refused);
    }

    /// <returns>False when the player has thought better of it.</returns>
    public async Task<bool> Unfollow(string openId)
    {
        if (!await CheckDialogPopup("確認", "本当にフォロー解除しますか？"))
            return false;
        await Send(ApiName.FriendUnFollow, openId, "フォロー解除しました", "すでにフォロー解除されています");
        return true;
    }

    /// <returns>False when the player has thought better of it.</returns>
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
