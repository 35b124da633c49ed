namespace VEM.Profile;

/// <summary>The first page of a profile: the player's data, the comment, and the character whom the player lends.</summary>
[FromTemplate]
public sealed class ProfileContentProfileView : Component
{
    // The texts and the buttons are in the order of ProfileStatusButtons.

    VEMTextLabel[] statusTexts = [];
    ButtonWrapper[] statusButtons = [];
    VEMTextLabel comment = null!;

    /// <summary>Shown instead of an empty comment.</summary>
    VEMTextLabel noComment = null!;

    CommonIconView rentalChara = null!;
    SceneObject holdHint = null!;

    public Observable<ProfileStatusButtons> OnClickStatusButtons =>
        statusButtons.Select((button, row) => button.OnClick.Select(_ => (ProfileStatusButtons)row)).Merge();
    public Observable<CustomEventData> OnHoldRentalChara => rentalChara.OnHold_S;

    /// <summary>Whether to show the hint that the icon can be held to see the character's detail.</summary>
    public bool CanHoldRentalChara
    {
        set => holdHint.SetActive(value);
    }

    public void Initialize()
    {
        Array.ForEach(statusButtons, button => button.Initialize());
        rentalChara.Initialize(CustomeEventType.Hold_S);
    }

    public Task UpdateView(ProfileDataModel profile)
    {
        SetStatus(ProfileStatusButtons.Name, profile.UserName);
        SetStatus(ProfileStatusButtons.Birthday, profile.Birthday is "" ? "未設定" : profile.Birthday);
        SetStatus(ProfileStatusButtons.Rank, $"{profile.Rank}");
        SetStatus(ProfileStatusButtons.Power, $"{profile.TotalPower}");
        SetStatus(ProfileStatusButtons.PlayerId, ProfileUtility.PlayerIdText(profile.OpenId));
        SetStatus(ProfileStatusButtons.Clan, profile.ClanName is "" ? "未所属" : profile.ClanName);
        statusButtons[(int)ProfileStatusButtons.Birthday].Object.SetActive(profile.Birthday is "");
        comment.SetText(ProfileUtility.CommentMolding(profile.Comment));
        noComment.Object.SetActive(string.IsNullOrWhiteSpace(profile.Comment));
        return rentalChara.UpdatePlayer(new ProfilePreviewIconModel(profile.RentalUnit, IconFrameModel: null));
    }

    void SetStatus(ProfileStatusButtons row, string text) => statusTexts[(int)row].SetText(text);
}
