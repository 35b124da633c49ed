namespace VEM.Profile;

/// <summary>
/// The content of a profile: the favourite character, and two pages behind tabs. Both the player's own screen and the popup for other
/// players use it.
/// </summary>
[FromTemplate]
public sealed class ProfileSheetView : Component
{
    readonly TabModel tabs = TabModel.Of(["プロフィール", "詳細情報"], (int)ProfileType.Profile);

    TabView tabView = null!;
    ProfileDetailDataView profileDetailDataView = null!;
    ButtonWrapper trophyButton = null!;

    [FromTemplate]
    public ProfileContentProfileView profileContent { get; private set; } = null!;

    [FromTemplate]
    public ProfileCharaInfoView profileCharaInfoView { get; private set; } = null!;

    public Observable<ProfileType> OnClickTab => tabView.OnClick.Select(id => (ProfileType)id);
    public Observable<Unit> OnClickTrophyButton => trophyButton.OnClick;

    public void Initialize()
    {
        profileContent.Initialize();
        profileCharaInfoView.Initialize();
        ChangeProfile(ProfileType.Profile);
    }

    public void ChangeProfile(ProfileType page)
    {
        tabs.SetSelectedTabValue((int)page);
        tabView.Show(tabs);
        profileContent.Object.SetActive(page == ProfileType.Profile);
        profileDetailDataView.Object.SetActive(page == ProfileType.DetailData);
    }

    /// <summary>Shows a profile. The task ends when the pictures are loaded.</summary>
    public Task UpdateView(ProfileDataModel profile)
    {
        trophyButton.Object.SetActive(profile.TrophyCount > 0);
        profileDetailDataView.UpdateView(profile);
        return Task.WhenAll(profileContent.UpdateView(profile), profileCharaInfoView.UpdateView(profile));
    }
}
